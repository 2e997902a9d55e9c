/** Node of a tree with checkboxes. The caller creates the nodes and sets an `id` that is unique within the tree. */
export class Group<Value = unknown> {
  isChecked = false;
  /** `id` of the parent node. Empty at the top level. */
  pid = '';
  id = '';
  children?: Group<Value>[];

  constructor(
    public value: Value,
    public level: number,
  ) {}

  /** Checks or unchecks the node and all its descendants. */
  selectAll(checked: boolean) {
    this.isChecked = checked;
    for (const child of this.children ?? []) child.selectAll(checked);
  }

  /** Returns the checked or unchecked nodes among this node and its descendants, parents first. */
  getCheckedItems(checked: boolean): Group<Value>[] {
    const below = (this.children ?? []).flatMap(child => child.getCheckedItems(checked));
    return this.isChecked === checked ? [this, ...below] : below;
  }
}
