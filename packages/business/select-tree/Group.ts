/**
 * Tree node that sets its check mark on the whole subtree and gathers nodes with a given mark, a
 * parent before its descendants.
 */
export class Group<Value = unknown> {
  isChecked = false;
  pid = '';
  id = '';
  children?: Group<Value>[];

  constructor(
    public value: Value,
    public level: number,
  ) {}

  selectAll(checked: boolean) {
    this.isChecked = checked;
    for (const child of this.children ?? []) child.selectAll(checked);
  }

  getCheckedItems(checked: boolean): Group<Value>[] {
    const below = (this.children ?? []).flatMap(child => child.getCheckedItems(checked));
    return this.isChecked === checked ? [this, ...below] : below;
  }
}
