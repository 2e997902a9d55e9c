import { addSiblingCount, createTreeNodes } from '@pelloq/choosers/select-tree';
import { groupBy } from '@pelloq/records/group-by';

export type CategoryRecord = { id: string | number; parentId?: string | number | null; code?: string; name: string };

const getNodeId = ({ code = '' }: CategoryRecord, level: number) => `${code}_${level}`;

/**
 * Builds a category tree of any depth. Omits records that have no `parentId` field; top-level records have null there.
 */
export function buildProductCategoryTree(records: CategoryRecord[]) {
  const recordsWithParent = records.filter(record => 'parentId' in record);
  const byParent = groupBy(recordsWithParent, ({ parentId }) => parentId ?? undefined);
  return createTreeNodes(byParent.get(undefined) ?? [], { idOf: getNodeId, childrenOf: ({ id }) => byParent.get(id) });
}

/** Builds a category tree with two levels. */
export function buildTwoLevelCategoryTree(records: CategoryRecord[]) {
  return createTreeNodes(
    records.filter(({ parentId }) => !parentId),
    {
      idOf: getNodeId,
      childrenOf: ({ id }, level) => (level === 0 ? addSiblingCount(records.filter(item => item.parentId === id)) : []),
    },
  );
}
