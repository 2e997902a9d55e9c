import { type ResponseEnvelope, useHttpQuery } from '@pelloq/http';
import { PermissionKeys } from '../service/keys';
import type { CategoryNode, SupplierCategory } from '../service/masterData';
import { getMissingDataError } from '../service/requests';
import { buildPurchaserCategoryTree, buildSupplierViewCategoryTree } from './categoryTrees';

type CategoryTreeQuery = {
  dataPermissionAuthKey?: string;
  /** Whether to load all categories, regardless of the user's permissions. */
  isNotPrams?: boolean;
};

/** Loads the purchaser's categories as a tree with two levels. */
export function useCategoryTree({ dataPermissionAuthKey = PermissionKeys.list, isNotPrams }: CategoryTreeQuery = {}) {
  const queryResult = useHttpQuery<ResponseEnvelope<CategoryNode[]>>({
    name: 'creditscore',
    url: '/mdm/v1/category/tree',
    method: 'POST',
    option: { data: isNotPrams ? {} : { dataPermissionAuthKey } },
    translateRespError: getMissingDataError,
  });
  return { queryResult, categoryList: toTree(queryResult.data, buildPurchaserCategoryTree) };
}

/** Loads the categories that an organisation defines for its suppliers, as a tree with two levels. */
export function useSupplierCategoryTree(organizationCode: string) {
  const queryResult = useHttpQuery<ResponseEnvelope<SupplierCategory[]>>({
    name: 'creditscore',
    url: '/supplier/wb/mdm/category',
    method: 'POST',
    option: { data: { organizationCode } },
    translateRespError: getMissingDataError,
  });
  return { queryResult, categoryList: toTree(queryResult.data, buildSupplierViewCategoryTree) };
}

const toTree = <Category>(
  response: ResponseEnvelope<Category[]> | undefined,
  buildTree: (list: Category[]) => Category[],
) => (Array.isArray(response?.data) ? buildTree(response.data) : []);
