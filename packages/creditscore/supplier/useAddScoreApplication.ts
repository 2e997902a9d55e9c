import { useEmitter } from '@pelloq/ui-kit/emitter';
import { Toast } from '@pelloq/ui-kit/toast';
import { useState } from 'react';
import { useJudgementBody } from '../assess/judgementBody';
import { isChosen, isPerformance, replacesRules, ruleQuery, type Selection, selectionBody } from '../assess/selection';
import { useLeavingCards } from '../assess/useLeaveQuestion';
import { useSubmission } from '../assess/useSubmission';
import { useRuleCards } from '../rules/useRuleCards';
import { BusinessTypeEnum, BY_HAND, RuleSubtypeEnum } from '../service/codes';
import { KEY_REFRESH_ASSESS_LIST } from '../service/keys';
import type { OrganizationChoice, OrganizationEntity, ProjectRow, SupplierCategory } from '../service/masterData';
import { type DictItem, ruleType } from '../service/useDictionary';
import { evaluationUser } from '../service/useUser';

/** Rule types for bonus applications. For these, the service expects the codes as strings. */
export const bonusRuleTypes = [
  ruleType('履约', `${RuleSubtypeEnum.performance}`),
  ruleType('信用', `${RuleSubtypeEnum.credit}`),
];

/**
 * Form state of a supplier's application for bonus points. `onDone` has to close the form after the application has
 * been sent.
 */
export function useAddScoreApplication(initialOrganization: OrganizationChoice | undefined, onDone: () => void) {
  const user = evaluationUser.useValue();
  const [chosen, setChosen] = useState<Selection>({});
  const serializeRuleForm = useJudgementBody();
  const { emit } = useEmitter(KEY_REFRESH_ASSESS_LIST);

  const submitData: Selection = {
    ...chosen,
    organization: chosen.organization ?? (chosen.ruleType && initialOrganization),
    supplier: { supplierCode: user.supplierCode, supplierName: user.supplierName },
  };
  const { organization } = submitData;
  const cards = useRuleCards(ruleQuery(submitData));
  const { ticked } = cards;
  const leaveAfterWrite = useLeavingCards(cards, onDone);

  const { submit, isBusy } = useSubmission({
    files: ticked?.files ?? [],
    getRequest: type => ({
      url: '/supplier/wb/assessResult/extraPoints',
      data: {
        type,
        assessOrigin: BY_HAND,
        businessType: BusinessTypeEnum.supplierInput,
        ...selectionBody(submitData),
        ruleId: ticked?.rule.ruleId,
        ...(ticked && serializeRuleForm(ticked)),
      },
    }),
    onWritten(startNewRecord) {
      Toast.success('加分申请成功');
      emit();
      if (ticked) leaveAfterWrite(ticked.rule, startNewRecord);
    },
  });

  function change(changes: Selection) {
    const next = { ...chosen, ...changes };
    if (JSON.stringify(next) === JSON.stringify(chosen)) return;
    setChosen(next);
    if (replacesRules(submitData, changes)) cards.untick();
  }

  return {
    submitData,
    projectMust: isPerformance(submitData),
    cards,
    buttonDisable: !isChosen(submitData) || !cards.isComplete,
    setRuleType: (type: DictItem) => change({ ruleType: type }),
    onChangeOrganization(entity: OrganizationEntity) {
      const { organizationCode: value, organizationName: title } = entity;
      if (value === organization?.entity.organizationCode) return;
      setChosen({ organization: { isLeaf: false, value, title, entity } });
      cards.clear();
    },
    onChangeProject: (next: ProjectRow) => change({ project: { ...next, projectOrgCode: next.organizationCode } }),
    onChangeCategory: ({ categoryCode, categoryName }: SupplierCategory) =>
      change({ category: { entity: { categoryCode, categoryName } } }),
    submitSuppiler: submit,
    isBusy,
  };
}

export type AddScoreApplication = ReturnType<typeof useAddScoreApplication>;
