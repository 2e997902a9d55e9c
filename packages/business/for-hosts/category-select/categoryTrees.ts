import { countBrothers, growTree } from '@pelloq/choosers/select-tree';
import { groupBy } from '@pelloq/records/group-by';

export type CategoryRecord = { id: string | number; parentId?: string | number | null; code?: string; name: string };

const codeAtLevel = ({ code = '' }: CategoryRecord, level: number) => `${code}_${level}`;

/** Every depth; a record without any `parentId`, not even an empty one, belongs nowhere. */
export function productCategoryTree(records: CategoryRecord[]) {
  const placed = records.filter(record => 'parentId' in record);
  const byParent = groupBy(placed, ({ parentId }) => parentId ?? undefined);
  return growTree(byParent.get(undefined) ?? [], { idOf: codeAtLevel, childrenOf: ({ id }) => byParent.get(id) });
}

/** Two levels. */
export function categoryTree(records: CategoryRecord[]) {
  return growTree(
    records.filter(({ parentId }) => !parentId),
    {
      idOf: codeAtLevel,
      childrenOf: ({ id }, level) => (level === 0 ? countBrothers(records.filter(item => item.parentId === id)) : []),
    },
  );
}
