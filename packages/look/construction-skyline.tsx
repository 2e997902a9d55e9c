/*
 * Builds two SVG paths from rectangles and a few custom shapes, and stacks them as a pale city
 * behind a darker building site. All shapes share a coordinate system that is 390 units wide, with
 * the ground at y = 160.
 */
import { Glyph } from '@pelloq/ui-kit/icon';
import { StyleSheet, useWindowDimensions, View } from 'react-native';

/** Decorative picture of a construction site for the bottom of a screen. */
export function ConstructionSkyline() {
  const { width } = useWindowDimensions();
  // Wider windows get a picture of 480 that is centered by `ground`.
  const size = Math.min(width, 480);

  // The square view box ends at the ground line, y = 160, and the layers are aligned to the
  // bottom, so their empty upper part extends beyond the container. The city comes first, so the
  // site is painted over it.
  return (
    <View aria-hidden style={[styles.ground, { width: size, height: size * 0.4 }]}>
      {[city, site].map(({ color, path }) => (
        <Glyph key={color} path={path} color={color} size={size} viewBox="0 -230 390 390" style={styles.layer} />
      ))}
    </View>
  );
}

type Box = [x: number, y: number, width: number, height: number];

const block = ([x, y, width, height]: Box) => `M${x} ${y}h${width}v${height}h${-width}z`;
// In an SVG path, a rectangle drawn in the opposite direction cuts out a hole.
const hole = ([x, y, width, height]: Box) => `M${x} ${y}v${height}h${width}v${-height}z`;

/**
 * Measures the height up from the ground: a height of 84 starts at y = 76.
 */
const tower = (x: number, width: number, height: number) => block([x, 160 - height, width, height]);

/**
 * A window grid with a spacing of 10 by 12 units determines the size. `house(14, 4, 6)` is 47 wide
 * and 80 high, so it starts at y = 80 and has 24 windows.
 */
function house(x: number, columns: number, rows: number) {
  const top = 160 - rows * 12 - 8;
  const windows = Array.from({ length: columns * rows }, (_, index) =>
    hole([x + 6 + (index % columns) * 10, top + 8 + Math.floor(index / columns) * 12, 5, 6]),
  );
  return tower(x, columns * 10 + 7, 160 - top) + windows.join('');
}

const city = {
  color: '#F0F7FC',
  path: [
    tower(0, 34, 84),
    tower(40, 30, 118),
    tower(92, 40, 74),
    'M138 160V44l30-16v132z',
    tower(176, 30, 92),
    tower(212, 24, 126),
    tower(286, 30, 112),
    tower(322, 36, 78),
    tower(362, 28, 104),
  ].join(''),
};

const crane = [
  block([246, 34, 5, 126]),
  block([212, 34, 128, 3]),
  block([212, 37, 14, 9]),
  'M247 34l1.500-16 1.500 16z',
  'M248 18l-34 16h4l31-15zM249 18l78 16h-6l-72-14.500z',
  block([318, 37, 1, 30]),
  block([308, 67, 21, 5]),
].join('');

/**
 * Four horizontal slabs crossed by four columns that reach the ground: 91 + 69 = 160.
 */
const frame = [
  ...[88, 106, 124, 142].map(y => block([270, y, 84, 3])),
  ...[272, 298, 324, 349].map(x => block([x, 91, 3, 69])),
].join('');

const site = {
  color: '#DCECF8',
  path: [
    house(14, 4, 6),
    house(66, 3, 4),
    house(128, 3, 8),
    house(170, 4, 5),
    crane,
    frame,
    block([0, 157, 390, 3]),
  ].join(''),
};

const styles = StyleSheet.create({
  ground: { alignSelf: 'center', marginTop: 'auto', pointerEvents: 'none' },
  layer: { position: 'absolute', bottom: 0 },
});
