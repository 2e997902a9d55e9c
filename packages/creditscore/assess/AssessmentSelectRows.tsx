/*
 * Connects the selection rows of a single assessment entry to its form state. Values come down
 * from `submitData`, and each choice goes back through `choose` under the key of its field, so the
 * rows store nothing themselves.
 */
import { ActionSheet } from '@pelloq/ui-kit/action-sheet';
import { FormItemList } from '../rules/FormItemList';
import { createSelectFormItem } from '../rules/rows';
import { useDictionary } from '../service/useDictionary';
import type { AssessEntryFormState } from './useAssessEntry';
import { useAssessmentFieldChoosers } from './useAssessmentFieldChoosers';

/** Form rows to select what a new assessment is about: rule type, organisation, project, category and supplier. */
export function AssessmentSelectRows({ entry: { submitData, projectMust, choose } }: { entry: AssessEntryFormState }) {
  const { RuleSubtypeEnum: ruleTypes } = useDictionary();
  const { ruleType, organization, project, category, supplier } = submitData;
  // Adapts the separate callbacks of the choosers to the one `choose(field, value)` function of
  // the entry. The keys must match the fields read from `submitData` above, or a choice wouldn't
  // appear in its row.
  const choosers = useAssessmentFieldChoosers(submitData, {
    onChangeOrganization: choice => choose('organization', choice),
    onChangeProject: choice => choose('project', choice),
    onChangeCategory: choice => choose('category', choice),
    onChangeSupplier: choice => choose('supplier', choice),
  });
  // Stores the whole dictionary item and not only its label, because the row reads
  // `ruleType?.label`.
  const chooseRuleType = () =>
    ActionSheet.show({
      title: '请选择规则类型',
      actions: ruleTypes.map(type => ({ children: type.label, onPress: () => choose('ruleType', type) })),
    });

  return (
    <FormItemList
      items={[
        createSelectFormItem('规则类型', true, ruleType?.label, chooseRuleType),
        createSelectFormItem('所属组织', true, organization?.entity.organizationName, choosers.chooseOrganization),
        createSelectFormItem('项目', projectMust, project?.projectName, choosers.chooseProject),
        createSelectFormItem('品类', true, category?.entity.categoryName, choosers.chooseCategory),
        createSelectFormItem('考核分供方', true, supplier?.supplierName, choosers.chooseSupplier),
      ]}
    />
  );
}
