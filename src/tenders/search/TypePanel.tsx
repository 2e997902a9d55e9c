/*
 * Renders the tender types as a list box in which the chosen one is bold and ticked. The choice
 * belongs to the caller, which gets the pressed entry back.
 */
import { PictureIcon } from '@pelloq/business/icons';
import { Colors } from '@pelloq/business/look';
import { listBox } from '@pelloq/ui-kit/list-box';
import { Text } from '@pelloq/ui-kit/text';
import { Touchable } from '@pelloq/ui-kit/touchable';
import { StyleSheet, View } from 'react-native';
import { tenderKidArray } from '../codes';

type TenderKid = (typeof tenderKidArray)[number];

type TypePanelProps = { chosen?: TenderKid; onChoose: (type: TenderKid) => void };

/**
 * Entries are compared by identity, so chosen has to be an element of tenderKidArray itself: a
 * copy with the same fields would leave every row unmarked. Without a choice, no row is marked.
 * Names serve as keys and must therefore be unique.
 */
export const TypePanel = ({ chosen, onChoose }: TypePanelProps) => (
  <View {...listBox} aria-label="招标类型" style={styles.panel}>
    {tenderKidArray.map(type => (
      <Touchable
        key={type.name}
        role="option"
        aria-selected={type === chosen}
        onPress={() => onChoose(type)}
        style={styles.row}
      >
        <Text style={[styles.name, type === chosen && styles.chosen]}>{type.name}</Text>
        {type === chosen && <PictureIcon name="ic_picker_select" size={18} color={Colors.PrimaryColor} />}
      </Touchable>
    ))}
  </View>
);

const styles = StyleSheet.create({
  panel: { paddingVertical: 4, backgroundColor: Colors.White },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    height: 44,
    paddingHorizontal: 16,
  },
  name: { fontSize: 14, color: Colors.PrimaryFontColor },
  chosen: { fontWeight: 'bold', color: Colors.PrimaryColor },
});
