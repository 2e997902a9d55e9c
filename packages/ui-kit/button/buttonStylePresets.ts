/*
 * Builds plain objects with `style` and `textStyle` that can be spread onto a button. Each preset
 * puts its own defaults first and the caller's extras after them, so the extras win. Spreading two
 * presets would let the second replace the first one's whole `style`; `compose` merges them
 * property by property instead.
 */
import type { TextStyle, ViewStyle } from 'react-native';
import { Palette } from '../theme/palette';

type ButtonPreset = { style?: ViewStyle; textStyle?: TextStyle };

/**
 * Presets may lack either part, since `Object.assign` skips undefined sources; `compose` still
 * returns both, empty if need be.
 */
export const buttonStylePresets = {
  /** Merges presets from left to right. */
  compose: (...presets: ButtonPreset[]): ButtonPreset => ({
    style: Object.assign({}, ...presets.map(preset => preset.style)),
    textStyle: Object.assign({}, ...presets.map(preset => preset.textStyle)),
  }),
  small: (extra?: ButtonPreset) => sized(80, extra),
  medium: (extra?: ButtonPreset) => sized(110, extra),
  large: (extra?: ButtonPreset) => sized(168, extra),
  bgColor: (color = 'transparent'): ButtonPreset => ({ style: { backgroundColor: color } }),
  font: (textStyle?: TextStyle): ButtonPreset => ({ textStyle: { color: Palette.Text.Normal, ...textStyle } }),
  bordered: (style?: ViewStyle): ButtonPreset => ({
    style: { borderColor: Palette.Ribs.Divider, borderWidth: 1, ...style },
  }),
};

function sized(width: number, extra?: ButtonPreset): ButtonPreset {
  return {
    style: { width, height: 40, ...extra?.style },
    textStyle: { fontSize: 15, ...extra?.textStyle },
  };
}
