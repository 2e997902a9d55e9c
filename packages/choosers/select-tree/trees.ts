import { Group } from '@pelloq/ui-kit/multi-select-tree';
import { useMemo } from 'react';

export type AreaRecord = {
  areaCode: string;
  parentAreaCode?: string;
  name: string;
  level: number;
  hasChildren?: boolean;
};
export type OrganizationRecord = {
  id?: string | number;
  code?: string;
  name: string;
  shortName?: string;
  hasChildren?: boolean;
  /** Code of the organisation whose children were asked for. */
  parentOrgCode?: string;
};

/** How many children the record's parent has. */
type WithBrothers = { brotherCount?: number };

type Growth<Value> = {
  idOf: (record: Value, level: number) => string;
  childrenOf?: (record: Value, level: number) => Value[] | undefined;
};

export function growTree<Value>(records: readonly Value[], growth: Growth<Value>, level = 0, pid = ''): Group<Value>[] {
  return records.map(record => {
    const node = new Group(record, level);
    node.pid = pid;
    node.id = growth.idOf(record, level);
    node.children = growTree(growth.childrenOf?.(record, level) ?? [], growth, level + 1, node.id);
    return node;
  });
}

/** All areas side by side, each with those of its own that are among them. */
export function areaTree(records: (AreaRecord & WithBrothers)[]) {
  return growTree(records, {
    idOf: ({ areaCode = '' }, level) => `${areaCode}_${level}`,
    childrenOf: ({ areaCode }, level) =>
      level === 0 ? countBrothers(records.filter(item => item.parentAreaCode === areaCode)) : [],
  });
}

export function organizationTree(records: OrganizationRecord[]) {
  return growTree(records, { idOf: ({ code }) => code ?? 'organization_0' });
}

/** Each child with the number of its parent's children. */
export const countBrothers = <Value extends object>(children: Value[]) =>
  children.map(child => ({ ...child, brotherCount: children.length }));

/** The tree of a list, kept as long as the list is: the selector shows a new tree from its top. */
export function useTree<Value, Node>(records: Value[] | null | undefined, grow: (records: Value[]) => Node[]) {
  return useMemo(() => (Array.isArray(records) ? grow(records) : []), [records, grow]);
}
