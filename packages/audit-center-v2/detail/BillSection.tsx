import { isHttpRequestError } from '@pelloq/http/core';
import { Text } from '@pelloq/ui-kit/text';
import { Touchable } from '@pelloq/ui-kit/touchable';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { ApprovalBillDetail } from '../bill/ApprovalBillDetail';
import { ApprovalListSearchType } from '../codes';
import { Colors } from '../colors';
import { ApprovalIcon } from '../icons';
import type { useApprovalOperations } from '../instance/useApprovalOperations';
import type { ApprovalInstanceRecord } from '../records';

type Task = ReturnType<typeof useApprovalOperations>['hasTask'];

type BillSectionProps = {
  record: ApprovalInstanceRecord;
  formCode: string;
  tab?: ApprovalListSearchType;
  task: Task;
};

/**
 * Collapsible section with the document (bill) that has to be approved. Loads the document when the section is first
 * expanded, and keeps the values entered in it while the section is collapsed.
 */
export function BillSection({ record: { bizId, source, orgCode }, formCode, tab, task }: BillSectionProps) {
  /** Undefined until the section has been expanded once. */
  const [isOpen, setOpen] = useState<boolean>();
  const taskCount = useTaskCount(task);
  const isAudit = tab === ApprovalListSearchType.TO_BE_HAND || tab === ApprovalListSearchType.HANDED;

  return (
    <>
      <Touchable
        aria-expanded={isOpen ?? false}
        onPress={() => setOpen(!isOpen)}
        style={[styles.bar, isOpen && styles.open]}
      >
        <Text style={styles.title}>审批单据详情</Text>
        <Text style={styles.label}>{isOpen ? '收起' : '展开'}</Text>
        <View style={isOpen && styles.turned}>
          <ApprovalIcon name="approval-arrow-down" size={14} color={Colors.Label} />
        </View>
      </Touchable>
      {isOpen !== undefined && (
        <View collapsable={false} style={!isOpen && styles.folded}>
          <ApprovalBillDetail
            key={taskCount}
            formCode={formCode}
            orgCode={orgCode}
            customProps={JSON.stringify({ bizId, source, isAudit })}
          />
        </View>
      )}
    </>
  );
}

/**
 * Returns a number that changes when the user gets another task for the approval. The document is then loaded again,
 * because it may have been corrected since the previous task.
 */
function useTaskCount({ loading, taskId, error }: Task) {
  const [current, setCurrent] = useState<{ taskId?: string; taskCount: number }>();
  // If the request for the task failed, it is unknown whether the user has another task.
  const isKnown = !loading && !isHttpRequestError(error);
  const hasChanged = !current || (taskId && taskId !== current.taskId);
  if (isKnown && hasChanged) setCurrent({ taskId, taskCount: current ? current.taskCount + 1 : 0 });
  return current?.taskCount ?? 0;
}

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    marginTop: 12,
    marginHorizontal: 12,
    padding: 16,
    borderRadius: 4,
    backgroundColor: Colors.White,
  },
  open: { borderBottomLeftRadius: 0, borderBottomRightRadius: 0 },
  folded: { display: 'none' },
  title: { flex: 1, fontSize: 16, fontWeight: 'bold', color: Colors.Text },
  label: { fontSize: 14, color: Colors.Label },
  turned: { transform: [{ rotate: '180deg' }] },
});
