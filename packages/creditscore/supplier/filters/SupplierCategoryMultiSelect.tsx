/*
 * Loads the category tree and lists it in a grouped select, while the caller holds the selection
 * state. The wrapper gets the same query result that the list is built from.
 */
import { Query } from '@pelloq/ui-kit/query';
import type { ComponentProps } from 'react';
import { GroupedCategorySelect } from '../../choosers/GroupedCategorySelect';
import type { SupplierCategoryNode } from '../../service/masterData';
import { useSupplierCategoryTree } from '../useSupplierCategoryTree';

type SupplierCategoryMultiSelectProps = Pick<
  ComponentProps<typeof GroupedCategorySelect<SupplierCategoryNode>>,
  'indexValue' | 'nodeValue'
>;

/** Multi-select list of the second-level categories that suppliers see. */
export function SupplierCategoryMultiSelect(choices: SupplierCategoryMultiSelectProps) {
  // Until the response contains an array, `categoryList` is an empty array, so the select can be
  // created before the data has arrived.
  const { queryResult, categoryList } = useSupplierCategoryTree();
  return (
    <Query queryResult={queryResult}>
      <GroupedCategorySelect<SupplierCategoryNode>
        categories={categoryList}
        describe={category => category}
        getChildren={({ children = [] }) => children}
        {...choices}
      />
    </Query>
  );
}
