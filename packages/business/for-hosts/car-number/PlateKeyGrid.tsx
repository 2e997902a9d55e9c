/*
 * Draws the keyboard for the current cell and passes the pressed key to onPress. The keys come
 * from getPlateKeys, so a change of inputIndex can swap the whole table or disable other keys. The
 * kind of a key selects both its style and its content. Nothing is stored here: the parent applies
 * the key and passes the new inputIndex and complete back.
 */
import { Colors } from '@pelloq/look';
import { Glyph } from '@pelloq/ui-kit/icon';
import { Text } from '@pelloq/ui-kit/text';
import { Touchable } from '@pelloq/ui-kit/touchable';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { getPlateKeys, type PlateKey } from './plate';
import { plateGlyphs } from './plateGlyphs';
import { useDesignScaling } from './useDesignScaling';

type PlateKeyGridProps = {
  /** Index of the current input cell. Determines which keys are enabled. */
  inputIndex: number;
  /**
   * Only changes the colors of the confirm key. The key can be pressed either way, so the parent
   * has to check completeness itself.
   */
  complete: boolean;
  primaryColor: string;
  /**
   * Receives keys of every kind, including confirm, so the handler must look at the kind.
   */
  onPress: (key: PlateKey) => void;
};

export function PlateKeyGrid({ inputIndex, complete, primaryColor, onPress }: PlateKeyGridProps) {
  const { autoWidth, autoHeight, scaleSize } = useDesignScaling();
  const { bottom } = useSafeAreaInsets();

  // The bottom inset is added after scaling, because it is already in screen units. It keeps the
  // last row of keys above the system's home indicator.
  const grid = {
    paddingLeft: autoWidth(10),
    paddingRight: autoWidth(20),
    paddingTop: autoHeight(30),
    paddingBottom: autoHeight(12) + bottom,
  };
  // On a 375 wide window the horizontal factor is 0.5, so a narrow key is 30 wide and a wide one
  // 50.
  const narrow = { width: autoWidth(60), height: autoHeight(70), marginBottom: autoHeight(18) };
  const wide = { ...narrow, width: autoWidth(100) };
  const spaced = { marginLeft: autoHeight(20) };
  // One entry for each key kind, looked up by key.kind below; a new kind needs an entry here.
  // Blank keys omit styles.key and so show the grid's background. Characters get a larger margin
  // for the first cell, whose table has fewer keys: 8 instead of 3 on a 375 wide window.
  const looks = {
    character: [styles.key, narrow, { marginLeft: autoWidth(inputIndex === 0 ? 15 : 5) }],
    blank: [narrow, spaced],
    delete: [styles.key, wide],
    confirm: [styles.key, wide, spaced, complete && { backgroundColor: primaryColor }],
  };

  // Keys without a character use their place as the React key. Places of such keys have two
  // digits, so they can't collide with the digit keys.
  return (
    <View style={[styles.grid, grid]}>
      {getPlateKeys(inputIndex).map((key, place) => (
        <Touchable
          key={key.character || place}
          action="type"
          accessible={key.kind !== 'blank'}
          aria-label={key.kind === 'delete' ? '删除' : undefined}
          disabled={key.disabled}
          onPress={() => onPress(key)}
          style={looks[key.kind]}
        >
          {key.kind === 'character' && (
            <Text style={[styles.character, key.disabled && styles.disabled]}>{key.character}</Text>
          )}
          {key.kind === 'delete' && <Glyph path={plateGlyphs.deleteKey} size={24} color={Colors.PrimaryFontColor} />}
          {key.kind === 'confirm' && (
            <Text style={{ fontSize: scaleSize(36), color: complete ? Colors.White : Colors.PrimaryFontColor }}>
              确定
            </Text>
          )}
        </Touchable>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  // Positioned absolutely, so that the card above doesn't move when the keyboard closes.
  grid: {
    position: 'absolute',
    right: 0,
    bottom: 0,
    left: 0,
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'space-between',
    backgroundColor: Colors.DisabledColor,
  },
  key: { alignItems: 'center', justifyContent: 'center', borderRadius: 5, backgroundColor: Colors.White },
  character: { fontSize: 18, color: Colors.PrimaryFontColor },
  disabled: { color: Colors.PlaceholderTextColor },
});
