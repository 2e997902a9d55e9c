/**
 * Describes the lines of a table and resolves them to one width per side.
 */
export type BorderStyle = {
  borderWidth?: number;
  borderHorizontalWidth?: number;
  borderVerticalWidth?: number;
  borderColor?: string;
};

export const firstNumber = (...values: unknown[]) => values.find((value): value is number => typeof value === 'number');

/** Returns the border width on each side of a cell. */
export function parseBorderStyle(border: BorderStyle = {}) {
  // Only a missing width falls back to `borderWidth`, 0 doesn't. `{ borderWidth: 1,
  // borderVerticalWidth: 0 }` gives 0 left and right, and 1 at the top and bottom.
  const vertical = firstNumber(border.borderVerticalWidth, border.borderWidth) ?? 0;
  const horizontal = firstNumber(border.borderHorizontalWidth, border.borderWidth) ?? 0;
  return { left: vertical, right: vertical, top: horizontal, bottom: horizontal };
}
