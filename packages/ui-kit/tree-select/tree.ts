export enum SelectType {
  SINGLE = 'single',
  MULTIPLE = 'multiple',
}

export enum CheckedType {
  /**
   * Code of the "全部" ("all") entry in each category. Also used as the current category's code when no category is open.
   */
  ALL_CHECKED = 'all',
}

/** Category or entry of a two-level tree. Additional fields are preserved. */
export type TreeNode = {
  code: string;
  name: string;
  /** Whether the node is greyed out and can't be selected. */
  disable?: boolean;
  children?: readonly TreeNode[];
  /** Code of the entry's category. Set by `parseInitData`. */
  parentCode?: string;
};

/** Selected entries of a category, in the order of selection. */
export type CategorySelection = { code: string; name: string; selectArray: readonly TreeNode[] };

/** Selected entry, or a completely selected category with all its entries. */
export type SelectedEntry = {
  code: string;
  name: string;
  parentCode?: string;
  children?: { code: string; name: string }[];
};

export const isSelectAllEntry = ({ code }: { code: string }) => code === CheckedType.ALL_CHECKED;

/** Copies the tree and adds an "全部" ("all") entry to the top of each category that has several entries. */
export function parseInitData(data: readonly TreeNode[], _type?: `${SelectType}`): TreeNode[] {
  return data.map(category => {
    const { code: parentCode, children = [] } = category;
    const entries = deduplicateNodesByCode(children.map(entry => ({ ...entry, parentCode })));
    if (entries.length < 2) return { ...category, children: entries };

    const all = { code: CheckedType.ALL_CHECKED, name: '全部', parentCode, children: entries };
    return { ...category, children: deduplicateNodesByCode([all, ...entries]) };
  });
}

export function deduplicateNodesByCode<Node extends { code: string }>(nodes: readonly Node[]): Node[] {
  const codes = new Set<string>();
  return nodes.filter(({ code }) => !codes.has(code) && codes.add(code));
}
