/*
 * Tests both buttons through rendered output and the style functions through their return values.
 * The rendered tests cover press limiting, the inactive state and function children. The remaining
 * ones check colors, width and preset merging without rendering anything.
 */
import { act, fireEvent, render, screen } from '@testing-library/react';
import { Text } from '../text';
import { BaseButton, Button } from '.';
import { getButtonStylesFromProps } from './getButtonStylesFromProps';

// The first press runs at once. The next two fall within the 1000 ms window and merge into one
// delayed call, which reaches the handler of the latest render, hence "second" just once. The
// fourth press is again held back, and unmounting cancels it.
test('calls the latest handler of a throttled button, and cancels a delayed press on unmount', () => {
  // Fake timers let the test step over the throttle window without waiting; they are switched back
  // at the end so that later tests run on real time.
  jest.useFakeTimers();
  const presses: string[] = [];
  const renderButton = (name: string) => (
    <BaseButton text="提交" throttleTime={1000} onPress={() => presses.push(name)} />
  );
  const press = () => fireEvent.click(screen.getByText('提交'));

  const view = render(renderButton('first'));
  press();
  view.rerender(renderButton('second'));
  press();
  press();
  act(() => jest.advanceTimersByTime(1000));
  expect(presses).toEqual(['first', 'second']);

  press();
  view.unmount();
  jest.runAllTimers();
  expect(presses).toEqual(['first', 'second']);
  jest.useRealTimers();
});

test.each([
  ['disabled', { disabled: true }],
  ['loading', { loading: true }],
])('ignores presses on a %s button and marks it as disabled', (_, state) => {
  const onPress = jest.fn();
  render(<Button {...state} title="登录" onPress={onPress} />);
  const button = screen.getByRole('button', { name: '登录' });
  fireEvent.click(button);
  expect(onPress).not.toHaveBeenCalled();
  expect(button.getAttribute('aria-disabled')).toBe('true');
});

// Passing `loading` shows that the function receives the button's state, not just that it is
// called.
test('renders the whole content of a button with a function', () => {
  render(<Button loading>{({ loading }) => <Text>{loading ? '提交中' : '提交'}</Text>}</Button>);
  expect(screen.getByRole('button').textContent).toBe('提交中');
});

/**
 * The theme color differs from the palette's primary color, so the expected values reveal which of
 * the two was used.
 */
const getContainer = (look: Parameters<typeof getButtonStylesFromProps>[0], pressed = false) =>
  getButtonStylesFromProps(look, { themeColor: '#FF9500', windowWidth: 360, pressed }).container;

// Each row holds the style props, the pressed state, and the expected background and border. The
// second row shows that a disabled primary button uses the translucent palette color rather than
// the theme color; the fourth, that a white button turns gray when pressed.
test.each([
  [{ type: 'primary' }, false, '#FF9500', '#FF9500'],
  [{ type: 'primary', disable: true }, false, '#1A72FF50', '#1A72FF50'],
  [{ type: 'success', feedback: true }, true, '#25A77150', '#25A77150'],
  [{ feedback: true }, true, '#D7D8D9', '#D7D8D9'],
  [{ enableBgColor: '#101010', feedback: true }, true, '#10101050', '#10101050'],
  [{ enableBgColor: '#101010', plain: true }, false, '#fff', '#101010'],
  [{ enableBgColor: '#101010', disable: true }, false, '#DCDEE1', '#fff'],
  [{ disableBgColor: '#202020', disable: true }, false, '#202020', '#fff'],
] as const)(
  'gives a button with %j and pressed %p the background %s',
  (look, pressed, backgroundColor, borderColor) => {
    expect(getContainer(look, pressed)).toMatchObject({ backgroundColor, borderColor });
  },
);

// The large size takes 0.9 of the window, and 0.9 × 360 is 324.
test('sets the width relative to the window', () => {
  expect(getContainer({ size: 'large' })).toMatchObject({ width: 324, height: 44, margin: 5 });
});

// The width goes from 80 in `small` to 90 in the last preset, while height, border and font size
// survive from the earlier ones.
test('merges presets, with later ones taking precedence', () => {
  const { compose, small, bordered } = Button.styles;
  expect(compose(small(), bordered(), { style: { width: 90 } })).toEqual({
    style: { width: 90, height: 40, borderColor: '#E6E9EE', borderWidth: 1 },
    textStyle: { fontSize: 15 },
  });
});
