/*
 * Renders the action buttons of an assessment card and carries out the deletion. Visibility and
 * navigation come from hooks, while deleting goes through a confirmation dialog and then a tracked
 * write. The state of that write controls the row: a spinner replaces the buttons while it runs,
 * and no buttons remain once the record is removed.
 */
import { useWrite } from '@pelloq/records/write';
import { Dialog } from '@pelloq/ui-kit/dialog';
import { ActivityIndicator } from '@pelloq/ui-kit/loading';
import { StyleSheet, View } from 'react-native';
import { Colors } from '../look';
import { CardActionButton } from '../look/CardActionButton';
import type { AssessSimpleDetail } from '../service/assessments';
import { useAssessActions } from './useAssessActions';
import { useAssessButtonVisibility } from './useAssessButtonVisibility';
import { useAssessRouting } from './useAssessRouting';

export type AssessCardProps = { data: AssessSimpleDetail };

export function AssessCardButtons({ data }: AssessCardProps) {
  const visible = useAssessButtonVisibility(data);
  const routing = useAssessRouting(data);
  const { deleteAccess } = useAssessActions();

  const {
    run: remove,
    running: isRemoving,
    isOutdated: isRemoved,
  } = useWrite(
    async () => {
      const response = await deleteAccess(data.id);
      // A response without code 200, or no response at all, must reject the write. Otherwise it
      // would count as done and the buttons would disappear although the record still exists.
      if (response?.code !== 200) throw new Error('删除失败');
    },
    { done: '删除成功', subject: `deletion ${data.id}`, record: data },
  );

  const askToRemove = () =>
    Dialog.show({
      title: '提示',
      message: '删除后该条草稿记录将无法找回，请确认是否删除。',
      actions: [{ title: '取消' }, { title: '删除', onPress: () => void remove() }],
    });

  // Array order is display order. The explicit comparison with false lets TypeScript narrow the
  // element type, which `filter(Boolean)` would not do. Titles also serve as React keys, so they
  // must stay unique.
  const buttons = [
    visible.editVisible && { title: '编辑', onPress: routing.editPressed },
    visible.deleteVisible && { title: '删除', onPress: askToRemove },
    visible.toConfirmVisible && { title: '去确认', onPress: routing.confirmPressed },
    visible.detailVisible && { title: '详情', onPress: routing.detailPressed },
    visible.historyVisible && { title: '历史数据', onPress: routing.historyPressed },
  ].filter(button => button !== false);

  return (
    <View style={styles.row}>
      {isRemoving ? (
        <ActivityIndicator color={Colors.PrimaryColor} style={styles.spinner} />
      ) : (
        !isRemoved &&
        buttons.map(({ title, onPress }) => <CardActionButton key={title} title={title} onPress={onPress} />)
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'flex-end', gap: 8, width: '100%' },
  // Gives the spinner the same height as the buttons.
  spinner: { marginVertical: 5 },
});
