/*
 * Renders a badge for each set of props and compares its text and computed styles, covering the
 * number cap, zero, the dot and the corner offsets.
 */
import { render } from '@testing-library/react';
import { Badge, type BadgeProps } from './Badge';

const capsule = { height: '16px', minWidth: '16px' };
const dot = { width: '6px', height: '6px' };

// Numeric strings are capped like numbers, so "120" gives "99+", while 99 itself still fits.
// `showZero: false` turns the number 0 into a dot but leaves the string "0" visible. Two digits
// get 3px of side padding, one digit none.
test.each<[BadgeProps, string, Record<string, string>]>([
  [{ content: 5 }, '5', { ...capsule, paddingLeft: '0px' }],
  [{ content: 12 }, '12', { ...capsule, paddingLeft: '3px' }],
  [{ content: 99 }, '99', capsule],
  [{ content: 120 }, '99+', capsule],
  [{ content: '120' }, '99+', capsule],
  [{ content: 10, maxCount: 9 }, '9+', capsule],
  [{ content: '新' }, '新', capsule],
  [{ content: 0 }, '0', capsule],
  [{ content: 0, showZero: false }, '', dot],
  [{ content: '0', showZero: false }, '0', capsule],
  [{ content: 8, type: 'dot' }, '', dot],
  [{ content: 3, position: 'top-right' }, '3', { top: '-7px', right: '-7px' }],
  [{ type: 'dot', position: 'bottom-left' }, '', { bottom: '-2px', left: '-2px' }],
])('%j shows "%s"', (props, text, style) => {
  const { container } = render(<Badge {...props} />);
  expect(container.textContent).toBe(text);
  const shown = getComputedStyle(container.firstElementChild as Element);
  // Comparing pairs puts the property's name into the failure message.
  for (const [name, value] of Object.entries(style)) expect([name, shown[name as 'top']]).toEqual([name, value]);
});
