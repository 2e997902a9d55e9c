/** A node of a tree to choose from. Its owner builds it and names it; `id` is unique within the tree. */
export class Group<Value = unknown> {
  isChecked = false;
  /** The `id` of the parent, empty at the top. */
  pid = '';
  id = '';
  children?: Group<Value>[];

  constructor(
    public value: Value,
    public level: number,
  ) {}

  /** Checks or unchecks the node and all below it. */
  selectAll(checked: boolean) {
    this.isChecked = checked;
    for (const child of this.children ?? []) child.selectAll(checked);
  }

  /** The node and those below it that are checked, or unchecked, parents first. */
  getCheckedItems(checked: boolean): Group<Value>[] {
    const below = (this.children ?? []).flatMap(child => child.getCheckedItems(checked));
    return this.isChecked === checked ? [this, ...below] : below;
  }
}
