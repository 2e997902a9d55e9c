/*
 * Shows which application is displayed and opens an action sheet with all of them when pressed.
 * The selection isn't stored here: `onSelect` reports the chosen item, and the field changes once
 * the parent passes another `detailProcessInstanceId`. `Summary` draws an application both in the
 * field and in the sheet.
 */
import { formatServerDate } from '@pelloq/look/date';
import { useActionSheetModal } from '@pelloq/ui-kit/action-sheet';
import { Text } from '@pelloq/ui-kit/text';
import { Touchable } from '@pelloq/ui-kit/touchable';
import { StyleSheet, View } from 'react-native';
import { Colors } from '../colors';
import { ApprovalIcon } from '../icons';
import type { InstanceHistoryItem } from './useInstanceHistory';

type HistoryApplyRecordProps = {
  /**
   * The order matters, because an application's number is its position in this list.
   */
  data: InstanceHistoryItem[];
  detailProcessInstanceId: string;
  onSelect: (application: InstanceHistoryItem) => void;
};

/** Field for switching between the approvals of a business record that was submitted several times. */
export function HistoryApplyRecord({ data, detailProcessInstanceId, onSelect }: HistoryApplyRecordProps) {
  const { show, renderModal } = useActionSheetModal();
  // Is -1 if the list is empty or doesn't contain the displayed approval. `data[-1]` is undefined,
  // so the field then shows just its label and the arrow.
  const position = data.findIndex(({ processInstanceId }) => processInstanceId === detailProcessInstanceId);

  // The actions are created on each press, from the list of the latest render.
  const openSheet = () =>
    show({
      actions: data.map((application, index) => ({
        children: <Summary application={application} position={index} style={styles.option} />,
        style: styles.row,
        onPress: () => onSelect(application),
      })),
    });

  return (
    <View style={styles.record}>
      <Text style={styles.label}>历史申请记录</Text>
      <Touchable onPress={openSheet} style={styles.box}>
        {data[position] && <Summary application={data[position]} position={position} style={styles.shown} />}
        <ApprovalIcon name="approval-arrow-down" size={14} color={Colors.Label} />
      </Touchable>
      {renderModal()}
    </View>
  );
}

type SummaryProps = { application: InstanceHistoryItem; position: number; style: object };

/**
 * `position` counts from 0, so the first item is titled 第1次申请. `fromDate` may arrive as a string
 * of milliseconds, hence the conversion with `Number`.
 */
const Summary = ({ application: { fromUserName, fromDate }, position, style }: SummaryProps) => (
  <View style={style}>
    <Text style={styles.title}>第{position + 1}次申请</Text>
    <Text numberOfLines={1} style={styles.text}>
      发起人：{fromUserName}，时间：{formatServerDate(Number(fromDate), 'YYYY/MM/DD HH:mm')}
    </Text>
  </View>
);

/**
 * `minHeight` keeps the box at 44 even without a summary. `shown` takes the remaining width, which
 * pushes the arrow to the right edge.
 */
const styles = StyleSheet.create({
  record: { gap: 8, marginBottom: 20 },
  label: { fontSize: 14, color: Colors.Label },
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    minHeight: 44,
    paddingHorizontal: 12,
    paddingVertical: 10,
    borderWidth: 1,
    borderColor: Colors.Border,
    borderRadius: 4,
  },
  shown: { flex: 1, gap: 4 },
  row: { height: 64 },
  option: { alignItems: 'center', gap: 4 },
  title: { fontSize: 16, fontWeight: 'bold', color: Colors.Text },
  text: { fontSize: 12, color: Colors.Label },
});
