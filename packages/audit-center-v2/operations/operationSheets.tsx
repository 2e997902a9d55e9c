import { useSkipFirst, useStable } from '@pelloq/hooks';
import { PrimaryLoading } from '@pelloq/look/loading';
import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { FooterOperate } from '../controls/FooterOperate';
import { emitDeviceEvent } from '../deviceEvents';
import { APPROVAL_REJECT_EVENT_NAME } from '../keys';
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
  /** Called after a success. */
  onComplete?: () => void;
};
type TaskSheetOptions = SheetOptions & { taskId: string };

export const useForwardSheet = (options: TaskSheetOptions) => useOperationSheet(forward, options);
export const useCountersignSheet = (options: TaskSheetOptions) => useOperationSheet(countersign, options);
export const useRollbackSheet = (options: TaskSheetOptions) => useOperationSheet(rollback, options);

/** A copy takes no task. */
export const useCarbonCopySheet = (options: SheetOptions) => useOperationSheet(carbonCopy, { ...options, taskId: '' });

/** Its `submit` also decides without the sheet being shown. */
export function useAgreeSheet({ isAgree, ...options }: TaskSheetOptions & { isAgree: boolean }) {
  const event = isAgree ? decision.event : APPROVAL_REJECT_EVENT_NAME;
  return useOperationSheet({ ...decision, event }, options, '审批意见');
}

/**
 * What is entered stays while the sheet is hidden, until the operation has succeeded. The sheet goes with its task: the next
 * one may be about a corrected bill, which its user has to see first.
 */
function useOperationSheet(operation: Operation, { onComplete, ...instance }: SheetOptions, remarkTitle?: string) {
  const [visible, setVisible] = useState(false);
  const navigation = useNavigation();
  const form = useOperationForm(operation, instance);
  useSkipFirst(() => setVisible(false), [instance.taskId]);

  function close() {
    setVisible(false);
    // Once the user has gone on, the event would mean the sheet of another instance.
    if (navigation.isFocused()) emitDeviceEvent(operation.event);
  }

  const submit = useStable(async (agree?: boolean) => {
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
