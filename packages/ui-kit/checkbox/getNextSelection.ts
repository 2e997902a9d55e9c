/**
 * Returns the selected indexes after a press on the checkbox at `index`, in the order of selection. Returns the same
 * array if nothing changes. A `max` of 0 means no limit.
 */
export function getNextSelection(selected: number[], index: number, single: boolean, max = 0): number[] {
  if (single) return selected.includes(index) ? selected : [index];
  if (selected.includes(index)) return selected.filter(other => other !== index);
  return max > 0 && selected.length >= max ? selected : [...selected, index];
}
