/*
 * Holds the choices of a bonus application, offers the matching rule cards and sends the ticked
 * one. The user's choices live in `chosen`; `submitData` is derived from them on each render and
 * feeds the rule list, the completeness check and the request. After a successful write, the
 * assessment list is told to refresh before the form is left.
 */
import { useEmitter } from '@pelloq/ui-kit/emitter';
import { Toast } from '@pelloq/ui-kit/toast';
import { useState } from 'react';
import {
  type AssessSelection,
  isPerformanceAssessment,
  isSelectionComplete,
  toRuleListParams,
  toSelectionRequestFields,
  wouldReplaceRuleFilter,
} from '../assess/selection';
import { useAssessSubmission } from '../assess/useAssessSubmission';
import { useLeaveAfterSubmit } from '../assess/useConfirmLeave';
import { useRuleFormSerializer } from '../assess/useRuleFormSerializer';
import { useRuleCardForms } from '../rules/useRuleCardForms';
import { ASSESS_ORIGIN_MANUAL, BusinessTypeEnum, RuleSubtypeEnum } from '../service/codes';
import { KEY_REFRESH_ASSESS_LIST } from '../service/keys';
import type { OrganizationChoice, OrganizationEntity, ProjectRow, SupplierCategory } from '../service/masterData';
import { createRuleTypeOption, type DictItem } from '../service/useDictionary';
import { evaluationServiceUserData } from '../service/useUser';

/** Rule types for bonus applications. For these, the service expects the codes as strings. */
export const bonusRuleTypeOptions = [
  createRuleTypeOption('履约', `${RuleSubtypeEnum.performance}`),
  createRuleTypeOption('信用', `${RuleSubtypeEnum.credit}`),
];

/**
 * Form state of a supplier's application for bonus points. `onDone` has to close the form after the application has
 * been sent.
 */
export function useAddScoreApplication(initialOrganization: OrganizationChoice | undefined, onDone: () => void) {
  const user = evaluationServiceUserData.useValue();
  // Contains only what the user has picked. The supplier and the default organisation are added in
  // `submitData`, so they never have to be kept in step with the state.
  const [chosen, setChosen] = useState<AssessSelection>({});
  const serializeRuleForm = useRuleFormSerializer();
  const { emit } = useEmitter(KEY_REFRESH_ASSESS_LIST);

  // The initial organisation counts only once a rule type is chosen and as long as the user hasn't
  // picked another. Before that, `organization` stays undefined. The supplier is always the
  // signed-in user's.
  const submitData: AssessSelection = {
    ...chosen,
    organization: chosen.organization ?? (chosen.ruleType && initialOrganization),
    supplier: { supplierCode: user.supplierCode, supplierName: user.supplierName },
  };
  const { organization } = submitData;
  const cards = useRuleCardForms(toRuleListParams(submitData));
  const { ticked } = cards;
  const leaveAfterWrite = useLeaveAfterSubmit(cards, onDone);

  const { submit, isBusy } = useAssessSubmission({
    files: ticked?.files ?? [],
    // The fields of the rule form are spread last and so win over earlier fields of the same name.
    // Without a ticked card they add nothing, and `ruleId` is undefined.
    getRequest: type => ({
      url: '/supplier/wb/assessResult/extraPoints',
      data: {
        type,
        assessOrigin: ASSESS_ORIGIN_MANUAL,
        businessType: BusinessTypeEnum.supplierInput,
        ...toSelectionRequestFields(submitData),
        ruleId: ticked?.rule.ruleId,
        ...(ticked && serializeRuleForm(ticked)),
      },
    }),
    // `startNewRecord` is passed on together with the rule that was sent, because leaving the form
    // depends on both.
    onWritten(startNewRecord) {
      Toast.success('加分申请成功');
      emit();
      if (ticked) leaveAfterWrite(ticked.rule, startNewRecord);
    },
  });

  // Merges a choice into the earlier ones. Picking the same value again changes nothing, so the
  // ticked card survives. The text comparison works because the spread keeps existing keys in
  // their order.
  function change(changes: AssessSelection) {
    const next = { ...chosen, ...changes };
    if (JSON.stringify(next) === JSON.stringify(chosen)) return;
    setChosen(next);
    // `submitData` still describes the state before this change, since the new state only arrives
    // with the next render. The check needs that old state to tell whether the rules would differ.
    if (wouldReplaceRuleFilter(submitData, changes)) cards.untick();
  }

  return {
    submitData,
    projectMust: isPerformanceAssessment(submitData),
    cards,
    buttonDisable: !isSelectionComplete(submitData) || !cards.isComplete,
    setRuleType: (type: DictItem) => change({ ruleType: type }),
    // Replaces the whole selection instead of merging: after a switch from A to B, only
    // organisation B is left, and rule type, project and category have to be chosen again. Picking
    // the current organisation returns early, so nothing is lost.
    onChangeOrganization(entity: OrganizationEntity) {
      const { organizationCode: value, organizationName: title } = entity;
      if (value === organization?.entity.organizationCode) return;
      setChosen({ organization: { isLeaf: false, value, title, entity } });
      cards.clear();
    },
    // Copies the project's organisation code to `projectOrgCode`, the name under which the
    // selection expects it.
    onChangeProject: (next: ProjectRow) => change({ project: { ...next, projectOrgCode: next.organizationCode } }),
    onChangeCategory: ({ categoryCode, categoryName }: SupplierCategory) =>
      change({ category: { entity: { categoryCode, categoryName } } }),
    submitSuppiler: submit,
    isBusy,
  };
}

export type AddScoreApplication = ReturnType<typeof useAddScoreApplication>;
