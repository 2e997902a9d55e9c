import type { ViewProps } from 'react-native';
import { Palette } from '../theme/palette';
import { Glyph } from './glyph';
import { glyphs } from './glyphs';

export type IconName = keyof typeof glyphs;

export type IconProps = ViewProps & {
  /** Names outside the set draw nothing. */
  name: IconName | (string & {});
  size?: number;
  color?: string;
};

const defaultColor = '#333333';
const ownColors: { [name in IconName]?: string } = {
  icgeneral_checkBox_selected: Palette.Theme.Primary,
  icgeneral_checkBox_Disable: Palette.Ribs.Disable,
  iccamera_checkBox_square_selected: Palette.Theme.Primary,
};
const ownViewBoxes: { [name in IconName]?: string } = {
  icimage: '16 38.4 224 179.2',
};

export function Icon({ name, size = 18, color, ...props }: IconProps) {
  if (!Object.hasOwn(glyphs, name)) return null;

  const known = name as IconName;
  return (
    <Glyph
      {...props}
      path={glyphs[known]}
      size={size}
      color={color || ownColors[known] || defaultColor}
      viewBox={ownViewBoxes[known]}
    />
  );
}
