/*
 * Lays out the plate's cells in one row and reports the index of a tapped cell through onPress. It
 * keeps no state: the parent passes the plate in, and a tap changes nothing here until a new
 * inputIndex comes back. Cell width is fixed while heights and top margins scale with the screen,
 * so the spacing is computed from the window width.
 */
import { Colors } from '@pelloq/look';
import { Text } from '@pelloq/ui-kit/text';
import { Touchable } from '@pelloq/ui-kit/touchable';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import type { LicensePlate } from './plate';
import { useDesignScaling } from './useDesignScaling';

type PlateInputRowProps = { plate: LicensePlate; primaryColor: string; onPress: (index: number) => void };

const cellWidth = 24;
/** Total width of the card's margin and padding on both sides. */
const horizontalSpacing = 2 * (40 + 20);

/** Input cells for the eight characters of a license plate, with a dot after the second one. */
export function PlateInputRow({ plate: { inputs, inputIndex }, primaryColor, onPress }: PlateInputRowProps) {
  const { autoHeight } = useDesignScaling();
  const { width } = useWindowDimensions();
  // The space left between cells once the card's spacing and the cells are taken off. For a 375
  // wide window and eight cells this is (375 - 120 - 192) / 7 = 9. The row's space-between layout
  // yields the same gap only while horizontalSpacing matches the real card. The dot depends on it:
  // 48 + 13.5 - 2 = 59.5 centers its 4 wide circle in the gap after the second cell.
  const gap = (width - horizontalSpacing - inputs.length * cellWidth) / (inputs.length - 1);

  return (
    <View style={[styles.row, { height: autoHeight(100) }]}>
      {inputs.map((input, index) => {
        // Only the optional last cell shows a hint while empty. The hint is longer than one
        // character, which is what selects the small font below.
        const text = input || (index === 7 ? '新能源' : '');
        return (
          <Touchable
            key={index}
            aria-label={`第${index + 1}位 ${text}`.trim()}
            aria-pressed={index === inputIndex}
            onPress={() => onPress(index)}
            style={[
              styles.cell,
              { marginTop: autoHeight(20), borderColor: index === inputIndex ? primaryColor : Colors.DisabledColor },
              index === 7 && styles.optional,
            ]}
          >
            <Text style={text.length > 1 ? styles.hint : styles.character}>{text}</Text>
          </Touchable>
        );
      })}
      <View style={[styles.dot, { left: 2 * cellWidth + 1.5 * gap - 2, marginTop: autoHeight(20) }]} />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', backgroundColor: Colors.White },
  cell: {
    alignItems: 'center',
    justifyContent: 'center',
    width: cellWidth,
    height: 30,
    borderWidth: 1,
    borderRadius: 5,
    backgroundColor: Colors.White,
  },
  optional: { borderStyle: 'dashed' },
  character: { fontSize: 18, color: Colors.PrimaryFontColor },
  hint: { fontSize: 7, color: Colors.PrimaryFontColor },
  dot: { position: 'absolute', width: 4, height: 4, borderRadius: 2, backgroundColor: Colors.PrimaryFontColor },
});
