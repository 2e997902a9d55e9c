import { Query } from '@pelloq/ui-kit/query';
import type { FilterCondition } from '../filterCondition';
import { CategorySections, type Choice } from './CategorySections';
import { useCategoryTree } from './useCategoryTree';

type CategoryMultiSelectProps = {
  dataPermissionAuthKey?: string;
  /** Index of the top-level category that the user last scrolled to. */
  indexValue: Choice<FilterCondition['headerIndex']>;
  /** Selected categories, grouped by the code of their parent category. */
  nodeValue: Choice<FilterCondition['nodeMap']>;
};

/** Multi-select list of the purchaser's second-level categories. */
export function CategoryMultiSelect({ dataPermissionAuthKey, indexValue, nodeValue }: CategoryMultiSelectProps) {
  const { queryResult, categoryList } = useCategoryTree({ dataPermissionAuthKey });

  return (
    <Query queryResult={queryResult}>
      <CategorySections
        categories={categoryList}
        describe={({ title, entity }) => ({ code: entity.categoryCode, name: title ?? entity.categoryName })}
        getChildren={({ entity }) => entity.children ?? []}
        indexValue={indexValue}
        nodeValue={nodeValue}
      />
    </Query>
  );
}
