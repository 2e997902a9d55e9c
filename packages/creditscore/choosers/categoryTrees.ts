import { addSiblingCount } from '@pelloq/choosers/select-tree';
import { groupBy } from '@pelloq/records/group-by';
import type { CategoryNode } from '../service/masterData';

/** Builds the purchaser's category tree from a flat list. Categories below the second level are left out. */
export function buildPurchaserCategoryTree(nodes: CategoryNode[]): CategoryNode[] {
  const byParent = groupBy(
    nodes.filter(({ entity }) => entity),
    'pId',
  );
  return (byParent.get('0') ?? []).map(node => ({
    ...node,
    entity: { ...node.entity, children: addSiblingCount(byParent.get(node.value) ?? []) },
  }));
}

/** Builds the category tree that suppliers see from a flat list, with two levels. */
export function buildSupplierViewCategoryTree<Category extends { id: string | number; parentId?: string | number }>(
  records: Category[],
) {
  const byParent = groupBy(records, ({ parentId }) => parentId || undefined);
  return (byParent.get(undefined) ?? []).map(record => ({
    ...record,
    children: addSiblingCount(byParent.get(record.id) ?? []),
  }));
}
