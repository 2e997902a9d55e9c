/*
 * Links the selection rows of an assessment entry to the choosers that fill them. The entry owns
 * the data: rows and choosers read `submitData`, and a choice returns through `choose`, which
 * makes the new value appear in its row.
 */
import { ActionSheet } from '@pelloq/ui-kit/action-sheet';
import { FormItemList } from '../rules/FormItemList';
import { selectRow } from '../rules/rows';
import { useDictionary } from '../service/useDictionary';
import type { AssessEntry } from './useAssessEntry';
import { useSubjectChoosers } from './useSubjectChoosers';

/** Form rows to select what a new assessment is about: rule type, organisation, project, category and supplier. */
export function SelectionRows({ entry: { submitData, projectMust, choose } }: { entry: AssessEntry }) {
  const { RuleSubtypeEnum: ruleTypes } = useDictionary();
  const { ruleType, organization, project, category, supplier } = submitData;
  // Maps each chooser callback to a field key of the entry. The choosers get the whole
  // `submitData`, so one chooser can take the other choices into account.
  const choosers = useSubjectChoosers(submitData, {
    onChangeOrganization: choice => choose('organization', choice),
    onChangeProject: choice => choose('project', choice),
    onChangeCategory: choice => choose('category', choice),
    onChangeSupplier: choice => choose('supplier', choice),
  });
  // Rule types come from the dictionary, so they need no chooser. The action passes on the
  // complete item, because the row takes its label from it. An empty dictionary list gives a sheet
  // without actions.
  const chooseRuleType = () =>
    ActionSheet.show({
      title: '请选择规则类型',
      actions: ruleTypes.map(type => ({ children: type.label, onPress: () => choose('ruleType', type) })),
    });

  return (
    <FormItemList
      items={[
        selectRow('规则类型', true, ruleType?.label, chooseRuleType),
        selectRow('所属组织', true, organization?.entity.organizationName, choosers.chooseOrganization),
        selectRow('项目', projectMust, project?.projectName, choosers.chooseProject),
        selectRow('品类', true, category?.entity.categoryName, choosers.chooseCategory),
        selectRow('考核分供方', true, supplier?.supplierName, choosers.chooseSupplier),
      ]}
    />
  );
}
