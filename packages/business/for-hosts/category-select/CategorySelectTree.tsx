/*
 * Loads the purchase categories as a flat list, turns them into a two-level tree and hands that to
 * the breadcrumb selector. The presence of permissionParam decides which endpoint is asked.
 * Loading, failure and retry come straight from the query.
 */
import { BreadcrumbsSelectTree, Group, type TreeSelectorProps, useMemoizedTree } from '@pelloq/choosers/select-tree';
import { getErrorUnlessSuccess, type ResponseEnvelope } from '@pelloq/http';
import { useHttpQueryWrap } from '../useHttpQueryWrap';
import { buildTwoLevelCategoryTree, type CategoryRecord } from './categoryTrees';

export type CategorySelectTreeProps = TreeSelectorProps<CategoryRecord> & {
  /** If set, shows only categories that the user has permission for. `resKey` defaults to "auto". */
  permissionParam?: { resKey?: string; orgCodeList?: string[] };
};

const service = '/ifs/varrick/web/client/v1/category';
/**
 * Starting path when the caller gives none or an empty one. Being created once, it stays the same
 * object across renders.
 */
const rootCrumb = new Group<CategoryRecord>({ name: '全部品类', id: 0 }, 0);

/** Tree with two levels for selecting purchase categories. */
export function CategorySelectTree({ permissionParam, inputPath, ...tree }: CategorySelectTreeProps) {
  // Even an empty permissionParam object selects the permission endpoint; only leaving it out
  // loads the full list. An empty resKey also becomes "auto".
  const categories = useHttpQueryWrap<ResponseEnvelope<CategoryRecord[]>>({
    name: 'agw',
    method: 'POST',
    ...(permissionParam
      ? {
          url: `${service}/getByResKey`,
          option: { data: { resKey: permissionParam.resKey || 'auto', orgCodeList: permissionParam.orgCodeList } },
        }
      : { url: `${service}/getAllList` }),
    translateRespError: getErrorUnlessSuccess,
  });

  // The caller's props are spread first, so they can't replace the data or query state set here.
  // useMemoizedTree is a hook, so an early return must not be placed above it.
  return (
    <BreadcrumbsSelectTree
      {...tree}
      data={useMemoizedTree(categories.data?.data, buildTwoLevelCategoryTree)}
      loading={categories.loading && !categories.data}
      failure={categories.error}
      onRetry={categories.refetch}
      inputPath={inputPath?.length ? inputPath : [rootCrumb]}
      textExtractor={({ name }) => name}
    />
  );
}
