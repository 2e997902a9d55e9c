import { type ResponseEnvelope, useHttpQuery } from '@pelloq/http';
import { buildSupplierViewCategoryTree } from '../choosers/categoryTrees';
import type { SupplierCategoryNode } from '../service/masterData';
import { getMissingDataError } from '../service/requests';

/** Loads the purchase categories that all suppliers see, as a tree with two levels. */
export function useSupplierCategoryTree() {
  const queryResult = useHttpQuery<ResponseEnvelope<SupplierCategoryNode[]>>({
    name: 'agw',
    url: '/ifs/varrick/web/client/v1/category/getAllList',
    method: 'POST',
    translateRespError: getMissingDataError,
  });
  const nodes = queryResult.data?.data;
  return { queryResult, categoryList: Array.isArray(nodes) ? buildSupplierViewCategoryTree(nodes) : [] };
}
