import { type ResponseEnvelope, useHttpQuery } from '@pelloq/http';
import { FunctionKeys } from '../service/keys';
import type { CategoryNode, SupplierCategory } from '../service/masterData';
import { missingOf } from '../service/requests';
import { purchaserTree, supplierTree } from './categoryTrees';

type CategoryTreeQuery = {
  dataPermissionAuthKey?: string;
  /** Whether all categories are wanted, whatever the user may see. */
  isNotPrams?: boolean;
};

/** The purchaser's categories on two levels. */
export function useCategoryTree({ dataPermissionAuthKey = FunctionKeys.list, isNotPrams }: CategoryTreeQuery = {}) {
  const queryResult = useHttpQuery<ResponseEnvelope<CategoryNode[]>>({
    name: 'creditscore',
    url: '/mdm/v1/category/tree',
    method: 'POST',
    option: { data: isNotPrams ? {} : { dataPermissionAuthKey } },
    translateRespError: missingOf,
  });
  return { queryResult, categoryList: treeOf(queryResult.data, purchaserTree) };
}

/** The categories that an organisation keeps for its suppliers, on two levels. */
export function useSupplierCategoryTree(organizationCode: string) {
  const queryResult = useHttpQuery<ResponseEnvelope<SupplierCategory[]>>({
    name: 'creditscore',
    url: '/supplier/wb/mdm/category',
    method: 'POST',
    option: { data: { organizationCode } },
    translateRespError: missingOf,
  });
  return { queryResult, categoryList: treeOf(queryResult.data, supplierTree) };
}

const treeOf = <Category>(answer: ResponseEnvelope<Category[]> | undefined, grow: (list: Category[]) => Category[]) =>
  Array.isArray(answer?.data) ? grow(answer.data) : [];
