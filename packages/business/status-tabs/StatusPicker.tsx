/*
 * Draws a scrolling list of statuses and reports the one that is pressed. The choice is held by
 * the parent: a press goes out through onChoose, and the mark moves when a new chosen comes in.
 * StatusTabs shows it in a panel below its bar.
 */
import { useApplicationContext } from '@pelloq/application';
import { listBox } from '@pelloq/ui-kit/list-box';
import { Text } from '@pelloq/ui-kit/text';
import { Touchable } from '@pelloq/ui-kit/touchable';
import { ScrollView, StyleSheet, useWindowDimensions } from 'react-native';
import { PictureIcon } from '../icons';
import { Colors } from '../look';
import { type Status, statusText } from './status';

type StatusPickerProps<Value> = {
  /** What a screen reader calls the list. */
  title?: string;
  statuses: Status<Value>[];
  /**
   * Found by identity, so it must be the very object from statuses; a copy with the same value
   * marks no row.
   */
  chosen?: Status<Value>;
  onChoose: (status: Status<Value>) => void;
};

export function StatusPicker<Value extends string | number>({
  title = '状态',
  statuses,
  chosen,
  onChoose,
}: StatusPickerProps<Value>) {
  const { primaryColor } = useApplicationContext();
  // Limits the list to two thirds of the window: a height of 900 allows 600. Since the list has
  // flexGrow 0, a shorter one isn't stretched to that limit.
  const { height } = useWindowDimensions();
  return (
    <ScrollView
      {...listBox}
      aria-label={title}
      showsVerticalScrollIndicator={false}
      style={[styles.list, { maxHeight: height / 1.5 }]}
      contentContainerStyle={styles.content}
    >
      {statuses.map(status => {
        // False for each row when chosen is undefined, or is the copy with count 0 that StatusTabs
        // makes for a status that has left the list.
        const isChosen = status === chosen;
        return (
          <Touchable
            key={status.value}
            role="option"
            aria-selected={isChosen}
            onPress={() => onChoose(status)}
            style={styles.row}
          >
            <Text style={[styles.label, isChosen && [styles.chosen, { color: primaryColor }]]}>
              {statusText(status)}
            </Text>
            {isChosen && <PictureIcon name="ic_picker_select" size={20} color={primaryColor} />}
          </Touchable>
        );
      })}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  list: { flexGrow: 0, borderBottomLeftRadius: 10, borderBottomRightRadius: 10, backgroundColor: Colors.White },
  content: { paddingTop: 6, paddingBottom: 14, paddingHorizontal: 16 },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', height: 44 },
  label: { fontSize: 14, color: Colors.PrimaryFontColor },
  chosen: { fontWeight: 'bold' },
});
