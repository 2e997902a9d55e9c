import { Query } from '@pelloq/ui-kit/query';
import type { FilterCondition } from '../filterCondition';
import { CategorySections, type Choice } from './CategorySections';
import { useCategoryTree } from './useCategoryTree';

type CategoryMultiSelectProps = {
  dataPermissionAuthKey?: string;
  /** Position of the top category that was jumped to last. */
  indexValue: Choice<FilterCondition['headerIndex']>;
  /** The chosen categories by the code of the one above them. */
  nodeValue: Choice<FilterCondition['nodeMap']>;
};

/** The purchaser's categories, to choose any number of the second level. */
export function CategoryMultiSelect({ dataPermissionAuthKey, indexValue, nodeValue }: CategoryMultiSelectProps) {
  const { queryResult, categoryList } = useCategoryTree({ dataPermissionAuthKey });

  return (
    <Query queryResult={queryResult}>
      <CategorySections
        categories={categoryList}
        describe={({ title, entity }) => ({ code: entity.categoryCode, name: title ?? entity.categoryName })}
        childrenOf={({ entity }) => entity.children ?? []}
        indexValue={indexValue}
        nodeValue={nodeValue}
      />
    </Query>
  );
}
