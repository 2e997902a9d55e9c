/*
 * Requests the material and product categories with default parameters that the caller can
 * override, and shows them as a tree of any depth in the breadcrumb selector. The selected path
 * stays with the caller, while the request state drives the loading and error display.
 */
import { BreadcrumbsSelectTree, Group, type TreeSelectorProps, useMemoizedTree } from '@pelloq/choosers/select-tree';
import { getErrorUnlessSuccess, type ResponseEnvelope } from '@pelloq/http';
import { useHttpQueryWrap } from '../useHttpQueryWrap';
import { buildProductCategoryTree, type CategoryRecord } from './categoryTrees';

export type MaterialProductCategorySelectProps = TreeSelectorProps<CategoryRecord> & {
  /** Additional request parameters. They override the defaults. */
  param?: { organizationCode?: string; businessLine?: string; onlyStandard?: boolean } & Record<string, unknown>;
};

const rootCrumb = new Group<CategoryRecord>({ name: '商品类别', id: 0 }, 0);

/** Tree for selecting standard categories of materials and products. */
export function MaterialProductCategorySelect({ param, inputPath, ...tree }: MaterialProductCategorySelectProps) {
  // Since param is spread last, { onlyStandard: false } changes that one value and keeps the other
  // defaults. A key explicitly set to undefined replaces its default as well.
  const categories = useHttpQueryWrap<ResponseEnvelope<{ categoryList?: CategoryRecord[] }>>({
    name: 'agw',
    method: 'POST',
    url: '/ifs/sorvel/api/v1/category/queryTileCategoryTree',
    option: { data: { organizationCode: '00100100', businessLine: 'palvex', onlyStandard: true, ...param } },
    translateRespError: getErrorUnlessSuccess,
  });

  // The list sits one level deeper than the envelope's data, under categoryList, which may be
  // absent. The loading state shows only while there is no data, so a refetch that keeps the
  // earlier answer leaves the tree visible.
  return (
    <BreadcrumbsSelectTree
      {...tree}
      data={useMemoizedTree(categories.data?.data?.categoryList, buildProductCategoryTree)}
      loading={categories.loading && !categories.data}
      failure={categories.error}
      onRetry={categories.refetch}
      inputPath={inputPath?.length ? inputPath : [rootCrumb]}
      textExtractor={({ name }) => name}
    />
  );
}
