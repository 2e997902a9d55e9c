import { groupBy } from '@pelloq/business/records';
import type { CategoryNode, SupplierCategory } from '../masterData';

/** The top categories with their own; what lies deeper isn't judged. */
export function purchaserTree(nodes: CategoryNode[]): CategoryNode[] {
  const byParent = groupBy(nodes, 'pId');
  return (byParent.get('0') ?? []).map(node => ({
    ...node,
    entity: { ...node.entity, children: countBrothers(byParent.get(node.value)) },
  }));
}

/** The same of the categories that an organisation keeps for its suppliers. */
export function supplierTree(records: SupplierCategory[]): SupplierCategory[] {
  const byParent = groupBy(records, ({ parentId }) => parentId || undefined);
  return (byParent.get(undefined) ?? []).map(record => ({
    ...record,
    children: countBrothers(byParent.get(record.id)),
  }));
}

const countBrothers = <Category extends object>(children: Category[] = []) =>
  children.map(child => ({ ...child, brotherCount: children.length }));
