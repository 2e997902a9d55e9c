/*
 * Turns statuses into the items of a `FilterLine` and turns a pressed item back into its status.
 * Items and statuses have the same order, so the index of the press is enough to find the status.
 */
import { useApplicationContext } from '@pelloq/application';
import { Colors } from '@pelloq/look';
import { StyleSheet, useWindowDimensions } from 'react-native';
import { FilterLine } from '../filter-line';
import { formatStatusWithCount, type Status } from './status';

type StatusPickerProps<Value> = {
  /** Name of the list for screen readers. */
  title?: string;
  statuses: Status<Value>[];
  /**
   * Has to be the same object as an entry of `statuses`, since it is compared with `===`. An equal
   * copy would leave every item unmarked.
   */
  chosen?: Status<Value>;
  onChoose: (status: Status<Value>) => void;
};

/** List of statuses with their counts, of which one can be selected. */
export function StatusPicker<Value extends string | number>({
  title = '状态',
  statuses,
  chosen,
  onChoose,
}: StatusPickerProps<Value>) {
  const { primaryColor } = useApplicationContext();
  // Limits the list to two thirds of the window: 600 for a height of 900.
  const { height } = useWindowDimensions();
  const items = statuses.map(status => ({ key: status.value, label: formatStatusWithCount(status), value: status }));
  return (
    <FilterLine
      withMark
      title={title}
      dataSource={items}
      selectedItems={items.filter(({ value }) => value === chosen)}
      selectColor={primaryColor}
      onPress={(_item, _hide, index) => onChoose(statuses[index])}
      style={[styles.list, { maxHeight: height / 1.5 }]}
      contentContainerStyle={styles.content}
    />
  );
}

const styles = StyleSheet.create({
  list: { borderBottomLeftRadius: 10, borderBottomRightRadius: 10, backgroundColor: Colors.White },
  content: { paddingTop: 6, paddingBottom: 14 },
});
