import { Query } from '@pelloq/ui-kit/query';
import type { ComponentProps } from 'react';
import { CategorySections } from '../../choosers/CategorySections';
import type { SupplierCategoryNode } from '../../service/masterData';
import { useSupplierCategoryTree } from '../useSupplierCategoryTree';

type SupplierCategoryMultiSelectProps = Pick<
  ComponentProps<typeof CategorySections<SupplierCategoryNode>>,
  'indexValue' | 'nodeValue'
>;

/** The categories that suppliers see, to choose any number of the second level. */
export function SupplierCategoryMultiSelect(choices: SupplierCategoryMultiSelectProps) {
  const { queryResult, categoryList } = useSupplierCategoryTree();
  return (
    <Query queryResult={queryResult}>
      <CategorySections<SupplierCategoryNode>
        categories={categoryList}
        describe={category => category}
        childrenOf={({ children = [] }) => children}
        {...choices}
      />
    </Query>
  );
}
