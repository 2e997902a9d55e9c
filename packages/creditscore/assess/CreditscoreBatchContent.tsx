/*
 * Combines the choice of a supplier with the list of rules to score it by, and writes the ticked
 * card. `useBatchAssess` holds the selection and the cards, and the selection feeds both the rule
 * query and the request body. Direct writes and the approval flow share one submission, so they
 * build their requests in the same way.
 */
import { ScrollView } from '@pelloq/ui-kit/scroll-view';
import { Text } from '@pelloq/ui-kit/text';
import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { Colors, CommonStyles } from '../look';
import { RuleCardList } from '../rules/RuleCardList';
import { SectionTitle } from '../rules/rows';
import type { AssessableSupplier } from '../service/assessments';
import { ASSESS_ORIGIN_MANUAL, BusinessTypeEnum } from '../service/codes';
import { evaluationApprovalCodes } from '../service/keys';
import type { OrganizationChoice } from '../service/masterData';
import type { DictItem } from '../service/useDictionary';
import { AssessInfoSelectCard } from './AssessInfoSelectCard';
import { SubmissionButtons } from './SubmissionButtons';
import { toRuleListParams, toSelectionRequestFields } from './selection';
import { useAssessSubmission } from './useAssessSubmission';
import { useBatchAssess } from './useBatchAssess';
import { useLeaveAfterSubmit } from './useConfirmLeave';
import { useRuleFormSerializer } from './useRuleFormSerializer';
import { useSubmitAssessmentForApproval } from './useSubmitAssessmentForApproval';

type CreditscoreBatchContentProps = {
  ruleTypeObj: DictItem;
  initialOrganization?: OrganizationChoice;
  supplierDetail?: AssessableSupplier;
};

/** Assessment form that lists all rules for a supplier. The user selects one rule and fills in its card. */
export function CreditscoreBatchContent({
  ruleTypeObj,
  initialOrganization,
  supplierDetail,
}: CreditscoreBatchContentProps) {
  const navigation = useNavigation();
  const assess = useBatchAssess({ ruleType: ruleTypeObj, initialOrganization, supplierDetail });
  const { selection, cards } = assess;
  const { ticked } = cards;
  const selectionFields = toSelectionRequestFields(selection);
  // Its JSON text is the key of the rule list below. It must therefore depend on nothing but the
  // selection: a value that changed with each render would remount the list each time.
  const query = { ...toRuleListParams(selection), addScoreFlag: false };
  const { organizationCode, projectOrgCode } = query;
  const serializeRuleForm = useRuleFormSerializer();
  const leaveAfterWrite = useLeaveAfterSubmit(cards, navigation.goBack);
  // Does nothing while no card is ticked, because `leaveAfterWrite` needs the rule that was
  // written.
  const leave = (startNewRecord: () => void) => ticked && leaveAfterWrite(ticked.rule, startNewRecord);

  const submission = useAssessSubmission({
    files: ticked?.files ?? [],
    // An undefined `id` means a new record. With rule 7 ticked, a new record nests `ruleId: 7` in
    // the single entry of `subVos`, while an edit of record 42 puts `ruleId: 7` next to `id: 42`
    // at the top level. Without a ticked card, `subVos` is empty and an edit carries no rule
    // fields.
    getRequest(type, id) {
      const shared = { type, businessType: BusinessTypeEnum.buyerInput, ...selectionFields };
      const ruleFields = ticked && { ruleId: ticked.rule.ruleId, ...serializeRuleForm(ticked) };
      // `insertBatch` can only create records. Existing ones are updated with `edit`.
      return id === undefined
        ? {
            url: '/assess/v1/assessResult/insertBatch',
            data: {
              assessOrigin: ASSESS_ORIGIN_MANUAL,
              ...shared,
              subVos: ruleFields ? [{ assessOrigin: ASSESS_ORIGIN_MANUAL, ...ruleFields }] : [],
            },
          }
        : { url: '/assess/v1/assessResult/edit', data: { id, ...shared, ...ruleFields } };
    },
    // Stores the selection first, because `leave` can take the user away from this form.
    onWritten(startNewRecord) {
      assess.saveAssessInfoToLocal();
      leave(startNewRecord);
    },
  });
  // The center takes the organisation code of the project, while the flow takes that of the
  // selected organisation. Missing names become empty strings in the title: rule 'A' without a
  // supplier ends in 'A-'.
  const { launch } = useSubmitAssessmentForApproval({
    submission,
    center: { orgCode: projectOrgCode, nodeCode: evaluationApprovalCodes.assessment.center },
    flow: {
      nodeCode: evaluationApprovalCodes.assessment.flow,
      headerTitle: '评价审批',
      title: `评价结果审批：${ticked?.rule.ruleName ?? ''}-${selection.supplier?.supplierName ?? ''}`,
      organizationCode,
      ruleCode: ticked?.ruleDetail?.ruleCode,
    },
    // Staying on the form takes the submitted card out of `cards`, whereas leaving follows the
    // same path as a direct write.
    onStay: () => ticked && cards.remove(ticked.rule),
    onLeave: () => leave(submission.startNewRecord),
  });

  const header = <AssessInfoSelectCard assess={assess} preset={supplierDetail} />;

  // The rule list needs both organisation codes. Until they are known, the same header appears
  // above a hint, so the user can complete the selection. A different selection changes the key
  // and mounts a new list. `Boolean` turns a missing approval flag into `false`, because
  // `SubmissionButtons` disables its right button while `isNeeded` is undefined.
  return (
    <View style={CommonStyles.container}>
      {organizationCode && projectOrgCode ? (
        <RuleCardList key={JSON.stringify(query)} title="评价数据录入" query={query} cards={cards} header={header} />
      ) : (
        <ScrollView style={CommonStyles.flex1}>
          {header}
          <SectionTitle title="评价数据录入" />
          <Text style={styles.hint}>选择项目后，这里列出适用的评价规则</Text>
        </ScrollView>
      )}
      <SubmissionButtons
        submission={submission}
        disabled={assess.buttonDisable}
        approval={{ isNeeded: Boolean(ticked?.ruleDetail?.rateApproveFlag) }}
        onSubmit={launch}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  hint: {
    paddingHorizontal: 15,
    paddingVertical: 24,
    fontSize: 14,
    textAlign: 'center',
    color: Colors.PlaceholderTextColor,
  },
});
