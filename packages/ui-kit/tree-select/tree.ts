export enum SelectType {
  SINGLE = 'single',
  MULTIPLE = 'multiple',
}

export enum CheckedType {
  /** The code of every "全部" entry, and of no category: nothing is open yet. */
  ALL_CHECKED = 'all',
}

/** A category or an entry; only these two levels are used. Further fields stay with the node. */
export type TreeNode = {
  code: string;
  name: string;
  /** Greyed; it can't be chosen. */
  disable?: boolean;
  children?: readonly TreeNode[];
  /** The code of an entry's category, added on preparation. */
  parentCode?: string;
};

/** The chosen entries of a category, in the order of choosing. */
export type CategorySelection = { code: string; name: string; selectArray: readonly TreeNode[] };

/** A chosen entry, or a category that is chosen whole and then lists its entries. */
export type SelectedEntry = {
  code: string;
  name: string;
  parentCode?: string;
  children?: { code: string; name: string }[];
};

export const isAll = ({ code }: { code: string }) => code === CheckedType.ALL_CHECKED;

/** Copies the owner's tree and puts a "全部" entry first in each category of several entries. */
export function parseInitData(data: readonly TreeNode[], _type?: `${SelectType}`): TreeNode[] {
  return data.map(category => {
    const { code: parentCode, children = [] } = category;
    const entries = uniqueByCode(children.map(entry => ({ ...entry, parentCode })));
    if (entries.length < 2) return { ...category, children: entries };

    const all = { code: CheckedType.ALL_CHECKED, name: '全部', parentCode, children: entries };
    return { ...category, children: uniqueByCode([all, ...entries]) };
  });
}

export function uniqueByCode<Node extends { code: string }>(nodes: readonly Node[]): Node[] {
  const codes = new Set<string>();
  return nodes.filter(({ code }) => !codes.has(code) && codes.add(code));
}
