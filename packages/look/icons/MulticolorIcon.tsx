/*
 * Draws an icon by stacking its layers, one absolutely positioned glyph each, in a square box. The
 * icon's name selects the layers from a table of paths and colors.
 */
import { Glyph } from '@pelloq/ui-kit/icon';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { multicolorIconGlyphs } from './multicolorIconGlyphs';

/**
 * Colors must differ within an icon, because they serve as the React keys of its layers.
 */
type Layer = { path: string; color: string };

export type MulticolorIconProps = {
  name: keyof typeof pictures;
  size?: number;
  /** Replaces all colors of the icon. */
  color?: string;
  style?: StyleProp<ViewStyle>;
};

/** Multicolored icon. Its colors are predefined. */
export function MulticolorIcon({ name, size = 18, color, style }: MulticolorIconProps) {
  // The down icons use the same paths as the up icons, so the whole box is turned. A `transform`
  // in `style` replaces this rotation.
  const turned = name.startsWith('order_down') && styles.turned;
  return (
    <View style={[{ width: size, height: size }, turned, style]}>
      {pictures[name].map(layer => (
        <Glyph key={layer.color} path={layer.path} size={size} color={color ?? layer.color} style={styles.layer} />
      ))}
    </View>
  );
}

const { refresh, wechat, save, share, phone, triangle, triangleFull, check, filter } = multicolorIconGlyphs;

const shutterColors = ['#FC6B4F', '#7838F2', '#5698F3', '#20E9F4', '#00FD60', '#ABFB5B', '#F0E254', '#F6B351'];

/**
 * Built while the module loads, so `shutterColors` has to be declared above it.
 */
const pictures = {
  ic_refresh: [{ path: refresh, color: '#979797' }],
  ic_wx: [{ path: wechat, color: '#00C800' }],
  ic_wxpyq: shutterColors.map((color, index): Layer => ({ path: shutterBlade(index), color })),
  ic_save: [{ path: save, color: '#ff7700' }],
  ic_share: [{ path: share, color: '#65686F' }],
  ic_phone: [{ path: phone, color: '#FF9000' }],
  ic_filter: [{ path: filter, color: '#36383B' }],
  order_up: [{ path: triangle, color: '#000000' }],
  order_up_full: [{ path: triangleFull, color: '#9CA0A7' }],
  order_up_full_active: [{ path: triangleFull, color: '#ff7500' }],
  order_down: [{ path: triangle, color: '#000000' }],
  order_down_full: [{ path: triangleFull, color: '#9CA0A7' }],
  order_down_full_active: [{ path: triangleFull, color: '#ff7500' }],
  ic_picker_select: [{ path: check, color: '#333333' }],
} satisfies Record<string, Layer[]>;

/** Returns the SVG path of one of the eight blades of a camera shutter, the logo of WeChat Moments. */
function shutterBlade(index: number) {
  // Returns a point on a circle around (128, 128). `eighth` counts steps of 45 degrees from the
  // start of the blade: for index 2, point(44, 0) lies at 90 degrees and gives "128.0 172.0".
  const point = (radius: number, eighth: number) => {
    const angle = ((index + eighth) * Math.PI) / 4;
    return `${(128 + radius * Math.cos(angle)).toFixed(1)} ${(128 + radius * Math.sin(angle)).toFixed(1)}`;
  };
  // The outer arc spans 0.95 of a step, which leaves a narrow gap before the next blade. The last
  // corner is the point where the next blade starts.
  return `M${point(44, 0)}L${point(104, 0.75)}A104 104 0 0 1 ${point(104, 1.7)}L${point(44, 1)}Z`;
}

const styles = StyleSheet.create({
  layer: { position: 'absolute' },
  turned: { transform: [{ rotate: '180deg' }] },
});
