import { PrimaryLoading } from '@pelloq/look/loading';
import { TwoBottomActionBtn } from '../look/bottom-buttons';
import { RetryMessage } from '../look/RetryMessage';
import { AssessOperateEnum } from '../service/codes';
import type { AssessSubmission } from './useAssessSubmission';
import type { ApprovalRequirement } from './useSubmitAssessmentForApproval';

type SubmissionButtonsProps = {
  submission: AssessSubmission;
  disabled: boolean;
  approval: ApprovalRequirement;
  saveTitle?: string;
  onPublish?: () => void;
  onSubmit: () => void;
};

/** Buttons at the bottom of an assessment form: save the draft, and either publish it or submit it for approval. */
export function SubmissionButtons({
  submission: { loading, isBusy, save, publish },
  disabled,
  approval: { isNeeded, retry },
  saveTitle = '保存草稿',
  onPublish = publish,
  onSubmit,
}: SubmissionButtonsProps) {
  const isSaving = loading === AssessOperateEnum.save;
  const isPublishing = loading === AssessOperateEnum.publish;

  return (
    <>
      {retry && <RetryMessage text="未能确认是否需要审批" onRetry={retry} />}
      <TwoBottomActionBtn
        leftBtn={{ title: saveTitle, disabled: disabled || isBusy, loading: isSaving, onPress: save }}
        rightBtn={{
          title: isNeeded ? '提交审批' : '发布',
          disabled: disabled || isBusy || isNeeded === undefined,
          loading: isPublishing,
          onPress: isNeeded ? onSubmit : onPublish,
        }}
      />
      {/* Covers the form while the approval screen submits it, because the user can return to the form before that has
          finished. */}
      {isBusy && !isSaving && !isPublishing && <PrimaryLoading text="提交中" />}
    </>
  );
}
