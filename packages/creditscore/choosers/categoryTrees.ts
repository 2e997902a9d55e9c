import { countBrothers } from '@pelloq/choosers/select-tree';
import { groupBy } from '@pelloq/records/group-by';
import type { CategoryNode } from '../service/masterData';

/** The top categories with their own; what lies deeper isn't judged. */
export function purchaserTree(nodes: CategoryNode[]): CategoryNode[] {
  const byParent = groupBy(
    nodes.filter(({ entity }) => entity),
    'pId',
  );
  return (byParent.get('0') ?? []).map(node => ({
    ...node,
    entity: { ...node.entity, children: countBrothers(byParent.get(node.value) ?? []) },
  }));
}

/** The same of categories as suppliers see them. */
export function supplierTree<Category extends { id: string | number; parentId?: string | number }>(
  records: Category[],
) {
  const byParent = groupBy(records, ({ parentId }) => parentId || undefined);
  return (byParent.get(undefined) ?? []).map(record => ({
    ...record,
    children: countBrothers(byParent.get(record.id) ?? []),
  }));
}
