/*
 * Checks how `Switch` behaves while its knob is still moving, by running the real animation on a
 * fake clock and reading the knob's offset from the rendered markup. Time only passes through
 * `advanceTime`.
 */
import { act, fireEvent, render, screen } from '@testing-library/react';
import { Switch } from './Switch';

// Uses real animations, since the mock would finish them immediately.
jest.mock('react-native-web/dist/vendor/react-native/Animated/AnimatedMock', () =>
  jest.requireActual('react-native-web/dist/vendor/react-native/Animated/AnimatedImplementation'),
);
jest.useFakeTimers();

const knobOffset = () => {
  // Without a `translateX` in the markup the result is NaN, which fails the comparisons below.
  const [transform] = screen.getByTestId('Switch').innerHTML.match(/translateX\([\d.]+px\)/) ?? [];
  return Number.parseFloat(transform?.slice('translateX('.length) ?? '');
};
/** Advances the clock in small steps, so that React can render in between. */
function advanceTime(milliseconds: number) {
  for (let rest = milliseconds; rest > 0; rest -= 20) act(() => jest.advanceTimersByTime(20));
}

test('moves the knob to the current value if it changes during the animation', () => {
  const { rerender } = render(<Switch value />);
  // Half of the 160 ms animation, so the new value arrives while the knob is moving.
  advanceTime(80);
  rerender(<Switch value={false} />);
  advanceTime(500);
  expect(knobOffset()).toBe(0);
});

test('ignores presses during the animation', () => {
  const onChange = jest.fn();
  render(<Switch onChange={onChange} />);
  advanceTime(300);
  // The track of 38 minus paddings of 4 on both sides and the knob of 12 leaves 18.
  expect(knobOffset()).toBe(18);
  fireEvent.click(screen.getByTestId('Switch'));
  // The first click has started the animation, so this one must not reach `onChange`.
  fireEvent.click(screen.getByTestId('Switch'));
  advanceTime(300);
  expect(onChange.mock.calls).toEqual([[false]]);
  expect(knobOffset()).toBe(0);
  screen.getByRole('switch', { checked: false });
});
