import { useSkipFirst, useStableCallback } from '@pelloq/hooks';
import { PrimaryLoading } from '@pelloq/look/loading';
import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { FooterOperate } from '../controls/FooterOperate';
import { APPROVAL_REJECT_EVENT_NAME } from '../keys';
import { emitSheetEvent } from '../sheetEvents';
import { ApprovalBottomSheet } from './ApprovalBottomSheet';
import { OperationFields } from './OperationFields';
import {
  carbonCopy,
  countersign,
  decision,
  forward,
  type OperatedInstance,
  type Operation,
  rollback,
} from './operations';
import { useOperationForm } from './useOperationForm';

type SheetOptions = OperatedInstance & {
  /** Called after the operation has succeeded. */
  onComplete?: () => void;
};
type TaskSheetOptions = SheetOptions & { taskId: string };

export const useForwardSheet = (options: TaskSheetOptions) => useOperationSheet(forward, options);
export const useCountersignSheet = (options: TaskSheetOptions) => useOperationSheet(countersign, options);
export const useRollbackSheet = (options: TaskSheetOptions) => useOperationSheet(rollback, options);

/**
 * Bottom sheet for sending copies of the approval. Unlike the other operations, this is possible when it isn't the
 * user's turn.
 */
export const useCarbonCopySheet = (options: SheetOptions) => useOperationSheet(carbonCopy, { ...options, taskId: '' });

/** Bottom sheet for approving or rejecting with a comment. `submit` also works while the sheet is closed. */
export function useAgreeSheet({ isAgree, ...options }: TaskSheetOptions & { isAgree: boolean }) {
  const event = isAgree ? decision.event : APPROVAL_REJECT_EVENT_NAME;
  return useOperationSheet({ ...decision, event }, options, '审批意见');
}

/**
 * Returns the bottom sheet with the form of an operation. The entered values are kept while the sheet is closed, until
 * the operation has succeeded.
 *
 * The sheet closes when the user gets another task, because the document may have been corrected and the user has to
 * see it first.
 */
function useOperationSheet(operation: Operation, { onComplete, ...instance }: SheetOptions, remarkTitle?: string) {
  const [visible, setVisible] = useState(false);
  const navigation = useNavigation();
  const form = useOperationForm(operation, instance);
  useSkipFirst(() => setVisible(false), [instance.taskId]);

  function close() {
    setVisible(false);
    // Only emits the event if this screen is focused. Otherwise, the event would close the sheet of another approval.
    if (navigation.isFocused()) emitSheetEvent(operation.event);
  }

  const submit = useStableCallback(async (agree?: boolean) => {
    if (!(await form.submit(agree))) return;
    close();
    form.clear();
    onComplete?.();
  });

  const footer = (
    <FooterOperate
      primaryTitle={operation.confirm}
      onPrimaryPress={() => submit()}
      secondTitle={operation.refuse ?? '取消'}
      onSecondPress={operation.refuse ? () => submit(false) : close}
    />
  );

  return {
    visible,
    show: () => setVisible(true),
    submit,
    renderModal: () => (
      <ApprovalBottomSheet
        title={operation.title}
        visibleEventKey={operation.event}
        visible={visible}
        setVisible={setVisible}
      >
        <OperationFields form={form} place="sheet" remarkTitle={remarkTitle} footer={footer} />
        {form.running && <PrimaryLoading />}
      </ApprovalBottomSheet>
    ),
  };
}
