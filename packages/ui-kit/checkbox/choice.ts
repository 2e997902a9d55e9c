/**
 * The chosen positions after a press on the box at `position`, in the order of picking; the same list when the press
 * changes nothing. `max` 0 sets no limit.
 */
export function choose(chosen: number[], position: number, single: boolean, max = 0): number[] {
  if (single) return chosen.includes(position) ? chosen : [position];
  if (chosen.includes(position)) return chosen.filter(other => other !== position);
  return max > 0 && chosen.length >= max ? chosen : [...chosen, position];
}
