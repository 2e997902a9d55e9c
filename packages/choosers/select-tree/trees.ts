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
  parentOrgCode?: string;
};

/** `brotherCount` is the number of children that the record's parent has. */
type WithBrothers = { brotherCount?: number };

type TreeOptions<Value> = {
  idOf: (record: Value, level: number) => string;
  childrenOf?: (record: Value, level: number) => Value[] | undefined;
};

export function createTreeNodes<Value>(
  records: readonly Value[],
  options: TreeOptions<Value>,
  level = 0,
  pid = '',
): Group<Value>[] {
  return records.map(record => {
    const node = new Group(record, level);
    node.pid = pid;
    node.id = options.idOf(record, level);
    node.children = createTreeNodes(options.childrenOf?.(record, level) ?? [], options, level + 1, node.id);
    return node;
  });
}

/**
 * Converts a list of areas to tree nodes. Each area becomes a top-level node, and also a child of its parent if the
 * list contains the parent.
 */
export function createAreaTreeNodes(records: (AreaRecord & WithBrothers)[]) {
  return createTreeNodes(records, {
    idOf: ({ areaCode = '' }, level) => `${areaCode}_${level}`,
    childrenOf: ({ areaCode }, level) =>
      level === 0 ? addSiblingCount(records.filter(item => item.parentAreaCode === areaCode)) : [],
  });
}

export function createOrganizationTreeNodes(records: OrganizationRecord[]) {
  return createTreeNodes(records, { idOf: ({ code }) => code ?? 'organization_0' });
}

/** Adds `brotherCount` to each record: the length of the whole list. */
export const addSiblingCount = <Value extends object>(children: Value[]) =>
  children.map(child => ({ ...child, brotherCount: children.length }));

/**
 * Converts records to a tree. Memoized, because the selection tree returns to its first level when the tree changes.
 */
export function useMemoizedTree<Value, Node>(records: Value[] | null | undefined, grow: (records: Value[]) => Node[]) {
  return useMemo(() => (Array.isArray(records) ? grow(records) : []), [records, grow]);
}
