import { act, fireEvent, render, screen } from '@testing-library/react';
import { Switch } from './Switch';

// The mock would end every movement at once.
jest.mock('react-native-web/dist/vendor/react-native/Animated/AnimatedMock', () =>
  jest.requireActual('react-native-web/dist/vendor/react-native/Animated/AnimatedImplementation'),
);
jest.useFakeTimers();

const knobOffset = () => {
  const [transform] = screen.getByTestId('Switch').innerHTML.match(/translateX\([\d.]+px\)/) ?? [];
  return Number.parseFloat(transform?.slice('translateX('.length) ?? '');
};
/** In steps, as React draws between them. */
function pass(milliseconds: number) {
  for (let rest = milliseconds; rest > 0; rest -= 20) act(() => jest.advanceTimersByTime(20));
}

test('the knob ends where the value is, though it changed on the way', () => {
  const { rerender } = render(<Switch value />);
  pass(80);
  rerender(<Switch value={false} />);
  pass(500);
  expect(knobOffset()).toBe(0);
});

test('a press counts once for each movement', () => {
  const onChange = jest.fn();
  render(<Switch onChange={onChange} />);
  pass(300);
  expect(knobOffset()).toBe(18);
  fireEvent.click(screen.getByTestId('Switch'));
  fireEvent.click(screen.getByTestId('Switch'));
  pass(300);
  expect(onChange.mock.calls).toEqual([[false]]);
  expect(knobOffset()).toBe(0);
  screen.getByRole('switch', { checked: false });
});
