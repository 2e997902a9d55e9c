/*
 * Lets the user enter a new score for a stored assessment, either as an ordinary rerating or in
 * response to an appeal. `isAppeal` selects a config that supplies the URL, the request body, the
 * approval rule and the titles. `useAssessEdit` holds the edits, and one submission turns them
 * into a request, whether the user saves, publishes or submits for approval.
 */
import { withSharedData } from '@pelloq/records/with-shared-data';
import { VoviClickEvent } from '@pelloq/tracking/events';
import { Dialog } from '@pelloq/ui-kit/dialog';
import { KeyboardAwareScrollView } from '@pelloq/ui-kit/keyboard';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Colors } from '../look';
import { ApprovalHistory } from '../records/ApprovalHistory';
import { AssessmentSections } from '../records/AssessmentSections';
import { BasicInfoSection } from '../records/BasicInfoSection';
import { CollapsibleCard } from '../records/CollapsibleCard';
import { CreditBehaviourSection } from '../records/CreditBehaviourSection';
import { isUploading } from '../rules/attachments';
import { FormItemList } from '../rules/FormItemList';
import { RuleForm } from '../rules/RuleForm';
import { RuleNameWithTip } from '../rules/rows';
import type { AssessDetail } from '../service/assessments';
import { evaluationServiceUserData } from '../service/useUser';
import { useCreditNavigation } from '../useCreditNavigation';
import { reratingConfigs } from './reratingConfigs';
import { SubmissionButtons } from './SubmissionButtons';
import { useAssessEdit } from './useAssessEdit';
import { useAssessSubmission } from './useAssessSubmission';
import { useConfirmLeave } from './useConfirmLeave';
import { useRuleFormSerializer } from './useRuleFormSerializer';
import { useApprovalRequirement, useSubmitAssessmentForApproval } from './useSubmitAssessmentForApproval';

type ReratingFormProps = {
  detail: AssessDetail;
  /** Whether the user enters the new score in response to an appeal. */
  isAppeal?: boolean;
};

/** Form to change the score of an existing assessment. The rule stays the same. */
export const ReratingForm = withSharedData(evaluationServiceUserData, Rerating);

function Rerating({ detail, isAppeal = false }: ReratingFormProps) {
  const navigation = useCreditNavigation();
  // Supplies the organisation for the approval center of an ordinary rerating. `palvexOld` also
  // decides whether the initiator section appears and which value `isInCenter` gets for the
  // approval history.
  const user = evaluationServiceUserData.useValue();
  // Keeps the details that were loaded first. The response to an appeal has to state whether the score differs from
  // this original, even if a new score has been saved in the meantime.
  const [initialDetail] = useState(detail);
  // Gets the details loaded first, so its argument stays the same object when `detail` changes.
  const edit = useAssessEdit(initialDetail);
  const { submitData, uploads } = edit;
  const { ruleDetail, ruleScore, explain } = submitData;
  const files = uploads.dataSource;
  const serializeRuleForm = useRuleFormSerializer();
  useConfirmLeave(edit.isEdited);
  // The request differs between the two modes only through this config. Later checks of `isAppeal`
  // cover the center fields, the tracking event, the visible sections and the history.
  const { nodes, ...rerating } = reratingConfigs[isAppeal ? 'appeal' : 'assessment'];

  // `recordId` is set from the start, because this form changes an existing record and doesn't
  // create one.
  const submission = useAssessSubmission({
    recordId: detail.id,
    files,
    // `files` comes last in the spread, so the current uploads replace a `files` value in
    // `submitData`. The body also receives the original details, which the config can compare with
    // the new score.
    getRequest: type => ({
      url: rerating.url,
      data: rerating.getBody(type, initialDetail, serializeRuleForm({ ...submitData, files })),
    }),
    onWritten: () => navigation.goBack(),
  });
  // Approval isn't required as long as there is no rule detail. The check uses the edited rule
  // detail but the current `detail`, not the original one.
  const approval = useApprovalRequirement({
    isRequired: ruleDetail !== undefined && rerating.requiresApproval(ruleDetail, detail),
    nodeCode: nodes.flow,
    organizationCode: detail.organizationCode,
  });
  // An appeal addresses the center by the organisation of the assessment. An ordinary rerating
  // uses the organisation of the user and adds the record id as a string. The flow uses the
  // organisation of the assessment in both modes. Rule 'A' and supplier 'B' make the title end in
  // 'A-B', and a missing name leaves its side of the hyphen empty.
  const { launch } = useSubmitAssessmentForApproval({
    submission,
    center: isAppeal
      ? { nodeCode: nodes.center, orgCode: detail.organizationCode }
      : { nodeCode: nodes.center, orgCode: user.organizationCode, businessSysNo: String(detail.id) },
    flow: {
      nodeCode: nodes.flow,
      headerTitle: rerating.approvalTitle,
      title: `${rerating.approvalSubject}${ruleDetail?.ruleName ?? ''}-${detail.supplierName ?? ''}`,
      organizationCode: detail.organizationCode,
      ruleCode: ruleDetail?.ruleCode,
      includesRuleCode: true,
    },
  });

  /** Wraps a press handler, so that publishing and submitting send the same tracking event. */
  const withTracking = (press: () => void) => () => {
    // Goes out before `press` runs, so for publishing it precedes the confirmation dialog.
    // Responses to appeals send no event.
    if (!isAppeal) new VoviClickEvent('ev_palvexapp_rate_submitfinish', '提交评价统计').send();
    press();
  };

  // Entries of `show` are falsy for sections that don't apply; 'bonusDecision' is the one without
  // a condition. Running uploads disable both buttons, so no request is built from unfinished
  // files. Saving skips the confirmation dialog, which only guards publishing.
  return (
    <View style={styles.page}>
      <KeyboardAwareScrollView contentContainerStyle={styles.content}>
        <BasicInfoSection assessDetail={detail} />
        <CollapsibleCard title="评分详情">
          {ruleDetail && (
            <FormItemList
              items={[
                {
                  title: '规则名称',
                  value: <RuleNameWithTip ruleName={ruleDetail.ruleName} ruleComment={ruleDetail.comment} />,
                },
              ]}
            />
          )}
          <RuleForm
            formState={submitData}
            explain={explain}
            uploads={uploads}
            onChangeRuleDetail={edit.onChangeRuleDetail}
            onChangeRuleScore={edit.onChangeRuleScore}
            onChangeExplain={edit.onChangeExplain}
          />
        </CollapsibleCard>
        <CreditBehaviourSection editing assessDetail={detail} ruleScore={ruleScore} />
        <AssessmentSections
          assessDetail={detail}
          show={[user.palvexOld && 'initiator', 'bonusDecision', isAppeal && 'appeal', isAppeal && 'appealDecision']}
        />
        <ApprovalHistory isWhole isAppeal={isAppeal} id={detail.id} isInCenter={!user.palvexOld} />
      </KeyboardAwareScrollView>
      <SubmissionButtons
        submission={submission}
        saveTitle="保存"
        disabled={edit.buttonDisable || isUploading(files)}
        approval={approval}
        onPublish={withTracking(() => PublishConfirmDialog.show({ onConfirm: submission.publish }))}
        onSubmit={withTracking(launch)}
      />
    </View>
  );
}

/**
 * The cancel action has no handler, so `onConfirm` runs only from the second action.
 */
const PublishConfirmDialog = {
  show: ({ onConfirm }: { onConfirm: () => void }) =>
    Dialog.show({
      title: '请确认',
      message: '确认后将发布数据，并生效',
      actions: [{ title: '取消' }, { title: '确定', onPress: onConfirm }],
    }),
};

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.PrimaryBgColor },
  content: { paddingBottom: 32 },
});
