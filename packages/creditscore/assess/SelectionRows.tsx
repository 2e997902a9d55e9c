import { ActionSheet } from '@pelloq/ui-kit/action-sheet';
import { FormItemList } from '../rules/FormItemList';
import { SelectValueRow } from '../rules/rows';
import { useDictionary } from '../service/useDictionary';
import type { AssessEntry } from './useAssessEntry';
import { useSubjectChoosers } from './useSubjectChoosers';

/** What a new assessment is about, chosen from top to bottom. */
export function SelectionRows({ entry: { submitData, projectMust, choose } }: { entry: AssessEntry }) {
  const { RuleSubtypeEnum: ruleTypes } = useDictionary();
  const { ruleType, organization, project, category, supplier } = submitData;
  const choosers = useSubjectChoosers(submitData, {
    onChangeOrganization: choice => choose('organization', choice),
    onChangeProject: choice => choose('project', choice),
    onChangeCategory: choice => choose('category', choice),
    onChangeSupplier: choice => choose('supplier', choice),
  });
  const chooseRuleType = () =>
    ActionSheet.show({
      title: '请选择规则类型',
      actions: ruleTypes.map(type => ({ children: type.label, onPress: () => choose('ruleType', type) })),
    });

  const row = (title: string, must: boolean, value: string | undefined, onPress: () => void) => ({
    title,
    must,
    value: <SelectValueRow label={title} value={value} onPress={onPress} />,
  });

  return (
    <FormItemList
      items={[
        row('规则类型', true, ruleType?.label, chooseRuleType),
        row('所属组织', true, organization?.entity.organizationName, choosers.chooseOrganization),
        row('项目', projectMust, project?.projectName, choosers.chooseProject),
        row('品类', true, category?.entity.categoryName, choosers.chooseCategory),
        row('考核分供方', true, supplier?.supplierName, choosers.chooseSupplier),
      ]}
    />
  );
}
