import { Query } from '@pelloq/ui-kit/query';
import type { FilterCondition } from '../filterCondition';
import { type ControlledValue, GroupedCategorySelect } from './GroupedCategorySelect';
import { useCategoryTree } from './useCategoryTree';

type CategoryMultiSelectProps = {
  dataPermissionAuthKey?: string;
  /** Index of the top-level category that the user last scrolled to. */
  indexValue: ControlledValue<FilterCondition['headerIndex']>;
  /** Selected categories, grouped by the code of their parent category. */
  nodeValue: ControlledValue<FilterCondition['nodeMap']>;
};

/** Multi-select list of the purchaser's second-level categories. */
export function CategoryMultiSelect({ dataPermissionAuthKey, indexValue, nodeValue }: CategoryMultiSelectProps) {
  const { queryResult, categoryList } = useCategoryTree({ dataPermissionAuthKey });

  return (
    <Query queryResult={queryResult}>
      <GroupedCategorySelect
        categories={categoryList}
        describe={({ title, entity }) => ({ code: entity.categoryCode, name: title ?? entity.categoryName })}
        getChildren={({ entity }) => entity.children ?? []}
        indexValue={indexValue}
        nodeValue={nodeValue}
      />
    </Query>
  );
}
