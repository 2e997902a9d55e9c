import { PrimaryLoading } from '@pelloq/business/loading';
import { TwoBottomActionBtn } from '../look/bottom-buttons';
import { AssessOperateEnum } from '../service/codes';
import type { Submission } from './useSubmission';

type SubmissionButtonsProps = {
  submission: Submission;
  disabled: boolean;
  /** Nothing while it isn't known. */
  needsApproval: boolean | undefined;
  saveTitle?: string;
  onPublish?: () => void;
  onSubmit: () => void;
};

/** The foot of a form that can be kept, and published or sent into approval. */
export function SubmissionButtons({
  submission: { loading, isBusy, save, publish },
  disabled,
  needsApproval,
  saveTitle = '保存草稿',
  onPublish = publish,
  onSubmit,
}: SubmissionButtonsProps) {
  const isSaving = loading === AssessOperateEnum.save;
  const isPublishing = loading === AssessOperateEnum.publish;

  return (
    <>
      <TwoBottomActionBtn
        leftBtn={{ title: saveTitle, disabled: disabled || isBusy, loading: isSaving, onPress: save }}
        rightBtn={{
          title: needsApproval ? '提交审批' : '发布',
          disabled: disabled || isBusy || needsApproval === undefined,
          loading: isPublishing,
          onPress: needsApproval ? onSubmit : onPublish,
        }}
      />
      {/* Covers the form, to which the user may have come back from the approval's own screen. */}
      {isBusy && !isSaving && !isPublishing && <PrimaryLoading text="提交中" />}
    </>
  );
}
