/*
 * Lets a buyer select what to assess, pick a rule, score it and submit the result, either from
 * scratch or from a stored draft. `useAssessEntry` holds the input and `useAttachmentUpload` the
 * files; both go into the edit request that `useAssessSubmission` gets. The buttons receive that
 * submission with the approval requirement, and call `launch` on submit. A newly picked rule
 * doesn't replace the old one at once: it is kept as `proposedRule` while `hasAssessed` checks for
 * a repeated assessment.
 */
import { useStableCallback } from '@pelloq/hooks';
import { withSharedData } from '@pelloq/records/with-shared-data';
import { Dialog } from '@pelloq/ui-kit/dialog';
import { KeyboardAwareScrollView } from '@pelloq/ui-kit/keyboard';
import { Toast } from '@pelloq/ui-kit/toast';
import { useEffect, useEffectEvent } from 'react';
import { StyleSheet, View } from 'react-native';
import { Colors } from '../look';
import { isUploading, useAttachmentUpload } from '../rules/attachments';
import { FormItemList } from '../rules/FormItemList';
import { RuleForm } from '../rules/RuleForm';
import { RuleNameWithTip, SectionTitle } from '../rules/rows';
import type { RuleFormState } from '../rules/useRuleScoring';
import type { AssessDetail } from '../service/assessments';
import { BusinessTypeEnum } from '../service/codes';
import { evaluationApprovalCodes } from '../service/keys';
import type { RuleRow } from '../service/ruleRecords';
import { evaluationServiceUserData } from '../service/useUser';
import { useCreditNavigation } from '../useCreditNavigation';
import { AssessInfoRows } from './AssessInfoRows';
import { AssessmentSelectRows } from './AssessmentSelectRows';
import { SubmissionButtons } from './SubmissionButtons';
import { toSelectionRequestFields } from './selection';
import type { useAssessBackfill } from './useAssessBackfill';
import { useAssessEntry } from './useAssessEntry';
import { useAssessSubmission } from './useAssessSubmission';
import { useConfirmLeave } from './useConfirmLeave';
import { useHasAssessed } from './useHasAssessed';
import { useRuleFormSerializer } from './useRuleFormSerializer';
import { useApprovalRequirement, useSubmitAssessmentForApproval } from './useSubmitAssessmentForApproval';

type Backfill = Awaited<ReturnType<ReturnType<typeof useAssessBackfill>['getBackfillData']>>;

type AssessEntryFormProps = {
  /** Draft to continue: the stored record, and the form data that was created from it. */
  draft?: { detail: AssessDetail; backfill: Backfill };
};

const { center, flow } = evaluationApprovalCodes.assessment;

export const AssessEntryForm = withSharedData(evaluationServiceUserData, EntryForm);

function EntryForm({ draft }: AssessEntryFormProps) {
  const navigation = useCreditNavigation();
  const entry = useAssessEntry(draft?.backfill.submitData);
  const { submitData } = entry;
  const { id, project, supplier, rule, ruleDetail, explain } = submitData;
  const selectionFields = toSelectionRequestFields(submitData);
  const uploads = useAttachmentUpload();
  const files = uploads.dataSource;
  const serializeRuleForm = useRuleFormSerializer();
  // Leaving needs a confirmation once a rule type is set, which is from the start if the draft
  // contains one.
  useConfirmLeave(submitData.ruleType !== undefined);

  // Puts the stored files of the draft into the upload list on mount. The effect event lets the
  // effect read `draft` and `uploads` without listing them as dependencies; if they were listed, a
  // change to them would add the files again.
  const addStoredFiles = useEffectEvent(() => draft?.backfill.imagelist.forEach(uploads.onAdd));
  useEffect(() => addStoredFiles(), []);

  const submission = useAssessSubmission({
    recordId: id,
    files,
    // Uses the `recordId` that the submission passes in, not the `id` of this form. The serialized
    // rule form is spread last, so its fields win over earlier ones with the same name.
    getRequest: (type, recordId) => ({
      url: '/assess/v1/assessResult/edit',
      data: {
        type,
        id: recordId,
        businessType: BusinessTypeEnum.buyerInput,
        ...selectionFields,
        ruleId: rule?.ruleId,
        ...serializeRuleForm({ ...submitData, files }),
      },
    }),
    onWritten: () => navigation.goBack(),
  });
  const approval = useApprovalRequirement({
    isRequired: Boolean(ruleDetail?.rateApproveFlag),
    nodeCode: flow,
    organizationCode: selectionFields.organizationCode,
  });
  // `businessSysNo` is undefined for a new record and otherwise the ID as a string, so 12 becomes
  // `'12'`. Missing names leave gaps in the title: rule X without a supplier gives `评价结果审批：X-`.
  const { launch } = useSubmitAssessmentForApproval({
    submission,
    center: {
      orgCode: project?.projectOrgCode,
      nodeCode: center,
      businessSysNo: id === undefined ? undefined : String(id),
    },
    flow: {
      nodeCode: flow,
      headerTitle: '评价审批',
      title: `评价结果审批：${ruleDetail?.ruleName ?? ''}-${supplier?.supplierName ?? ''}`,
      organizationCode: selectionFields.organizationCode,
      ruleCode: ruleDetail?.ruleCode,
      includesRuleCode: true,
    },
  });

  const hasAssessed = useHasAssessed();
  // Runs when the user picks a rule on the chooser screen. A failed check counts as not repeated,
  // so an error in it doesn't keep the user from using the rule.
  async function checkRule(chosen: RuleRow) {
    // Selecting the same rule again keeps its input.
    if (chosen.ruleId === ruleDetail?.id) return entry.proposeRule();
    // Set before the check starts, because `handleCheckResult` compares against it and the form
    // derives its loading state from it.
    entry.proposeRule(chosen);
    handleCheckResult(chosen, await hasAssessed(chosen, submitData).catch(() => false));
  }
  // Called after an `await`, during which the form has rendered again. A plain closure would still
  // see the `submitData` from before the proposal and drop the result. If the user picks A and
  // then B while A is being checked, `proposedRule` is B, so the result for A is ignored.
  const handleCheckResult = useStableCallback((chosen: RuleRow, isRepeated: boolean) => {
    // Ignores the result if the selection has changed during the check.
    if (submitData.proposedRule !== chosen) return;
    // Clears the proposal before the dialog opens, so the previous rule is shown again behind it
    // and cancelling needs no further step.
    entry.proposeRule();
    if (isRepeated) confirmRepeat(chosen, () => entry.onChangeRule(chosen));
    else entry.onChangeRule(chosen);
  });

  function chooseRule() {
    if (!supplier) return Toast.warning('请先选择考核分供方');
    navigation.push('ChooseRuleScreen', {
      organizationCode: selectionFields.organizationCode,
      projectOrgCode: project?.projectOrgCode,
      projectCode: selectionFields.projectCode,
      categoryCode: selectionFields.categoryCode,
      ruleType: Number(selectionFields.ruleType),
      callback: checkRule,
    });
  }

  // Shows a loading state while the new rule is checked. The previous rule stays selected if the user cancels.
  const formState: RuleFormState = submitData.proposedRule ? { isScoring: true } : submitData;
  // Undefined while a proposed rule is checked, which hides the name and dimension rows of the
  // previous rule.
  const displayedRule = formState.ruleDetail;

  return (
    <View style={styles.page}>
      <KeyboardAwareScrollView contentContainerStyle={styles.content}>
        <View style={styles.card}>
          <SectionTitle title={draft ? '评价信息' : '评价信息选择'} />
          {draft ? <AssessInfoRows assessDetail={draft.detail} /> : <AssessmentSelectRows entry={entry} />}
        </View>
        <View style={styles.card}>
          <SectionTitle title="评价数据录入" rightText={rule ? '替换' : '新增'} rightOnPress={chooseRule} />
          {displayedRule && (
            <FormItemList
              items={[
                {
                  title: '规则名称',
                  value: <RuleNameWithTip ruleName={displayedRule.ruleName} ruleComment={displayedRule.comment} />,
                },
                { title: '评价维度', value: displayedRule.rateDimensionName },
              ]}
            />
          )}
          <RuleForm
            formState={formState}
            explain={explain}
            uploads={uploads}
            onChangeRuleDetail={entry.onChangeRuleDetail}
            onChangeRuleScore={entry.onChangeRuleScore}
            onChangeExplain={entry.onChangeExplain}
          />
        </View>
      </KeyboardAwareScrollView>
      <SubmissionButtons
        submission={submission}
        disabled={entry.buttonDisable || isUploading(files)}
        approval={approval}
        onSubmit={launch}
      />
    </View>
  );
}

/**
 * The cancel button has no handler, because the caller has already cleared the proposal;
 * `onConfirm` is what applies the new rule.
 */
const confirmRepeat = ({ ruleName }: RuleRow, onConfirm: () => void) =>
  Dialog.show({
    title: '提示',
    message: `当前供应商在本考核周期已完成“${ruleName}”考核，继续将新增一条记录，请确认是否继续。`,
    actions: [{ title: '取消' }, { title: '确定', onPress: onConfirm }],
  });

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.PrimaryBgColor },
  content: { gap: 10, paddingBottom: 32 },
  card: { backgroundColor: Colors.White },
});
