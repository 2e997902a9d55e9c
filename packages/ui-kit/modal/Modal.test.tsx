/*
 * Renders the modal in a small app with an overlay host and fixed safe area insets, then drives it
 * by props, clicks, keys and a fake clock. Because the animations are real, a test has to let time
 * pass before it can see a modal disappear or a listener run. The cases cover animation timing,
 * ways of closing, keyboard focus, presses and toasts.
 */
import { VisibilityProvider } from '@pelloq/hooks';
import { act, fireEvent, render, screen } from '@testing-library/react';
import { Pressable, Text } from 'react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';
import { OverlayHost } from '../overlay';
import { Toast } from '../toast';
import { Modal, type ModalProps } from './Modal';

// Uses real animations, since the default mock finishes them immediately.
jest.mock('react-native-web/dist/vendor/react-native/Animated/AnimatedMock', () =>
  jest.requireActual('react-native-web/dist/vendor/react-native/Animated/AnimatedImplementation'),
);

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

/** Advances the clock in small steps, so that React can render in between. */
function pass(milliseconds: number) {
  // Each step has its own act, so 250 becomes five steps with renders and effects between them. A
  // time that isn't a multiple of 50 is rounded up.
  for (let rest = milliseconds; rest > 0; rest -= 50) act(() => jest.advanceTimersByTime(50));
}

/**
 * Releasing Escape stands for the back key in these tests.
 */
const pressBackKey = () => fireEvent.keyUp(document.body, { key: 'Escape' });

/**
 * The bottom inset of 34 is part of the sizes expected below. Without children, the modal contains
 * the text that most cases search for.
 */
function App({ children, ...modal }: ModalProps) {
  return (
    <SafeAreaInsetsContext value={{ top: 0, bottom: 34, left: 0, right: 0 }}>
      <Modal {...modal}>{children ?? <Text>面板</Text>}</Modal>
      <OverlayHost />
    </SafeAreaInsetsContext>
  );
}

test('opens, closes and calls each listener only after the animation', () => {
  const openListener = jest.fn();
  // Checks inside the callback that the panel has already gone when the listener runs. The call
  // count at the end proves that this check took place.
  const closeListener = jest.fn(() => expect(screen.queryByText('面板')).toBeNull());
  const listeners = { openListener, closeListener };
  const { rerender } = render(<App {...listeners} />);
  expect(screen.queryByText('面板')).toBeNull();

  rerender(<App {...listeners} visible />);
  screen.getByText('面板');
  // After 250 ms the animation must still be running, and after 350 ms it must be over, so a
  // changed duration has to stay between these limits.
  pass(250);
  expect(openListener).not.toHaveBeenCalled();
  pass(100);
  expect(openListener).toHaveBeenCalledTimes(1);

  rerender(<App {...listeners} visible={false} />);
  pass(250);
  // Throws if the panel is missing, so this asserts that it stays rendered while closing.
  screen.getByText('面板');
  pass(100);
  expect(closeListener).toHaveBeenCalledTimes(1);
});

test.each([
  { change: 'closed while opening', from: false, to: true },
  { change: 'opened while closing', from: true, to: false },
])('applies the latest value of visible when $change', ({ from, to }) => {
  const { rerender } = render(<App visible={from} />);
  rerender(<App visible={to} />);
  // 100 ms is well within the animation, so the next change interrupts it halfway.
  pass(100);
  rerender(<App visible={from} />);
  pass(1000);
  expect(screen.queryByText('面板') !== null).toBe(from);
});

test('shows a modal without animation if it is visible on mount', () => {
  const openListener = jest.fn();
  render(<App visible openListener={openListener} height={300} testIDs={{ contentView: 'panel' }} />);
  const panel = screen.getByTestId('panel');
  expect(panel.style.transform).toBe('translateY(0px)');
  // The inset is added to the requested height: 300 + 34 = 334, with the 34 as padding below the
  // content.
  expect(getComputedStyle(panel)).toMatchObject({ height: '334px', paddingBottom: '34px' });
  pass(1000);
  // No opening animation ran, so there is no end of one to report.
  expect(openListener).not.toHaveBeenCalled();
});

test('closes with the back key always, but with a press on the backdrop only if enabled', () => {
  const onRequestClose = jest.fn();
  const props = { visible: true, onRequestClose, testIDs: { closeBackground: 'backdrop' } };
  const { rerender } = render(<App {...props} onBackdropEnable={false} />);
  fireEvent.click(screen.getByTestId('backdrop'));
  expect(onRequestClose).toHaveBeenCalledTimes(0);
  pressBackKey();
  expect(onRequestClose).toHaveBeenCalledTimes(1);

  // Leaves out onBackdropEnable, which shows that the backdrop closes by default. The count goes
  // on from the 1 of the back key to 2.
  rerender(<App {...props} />);
  fireEvent.click(screen.getByTestId('backdrop'));
  expect(onRequestClose).toHaveBeenCalledTimes(2);
});

test('closes only the topmost modal with the back key', () => {
  const closeOuter = jest.fn();
  const closeInner = jest.fn();
  render(
    <App visible onRequestClose={closeOuter}>
      <Modal visible onRequestClose={closeInner} />
    </App>,
  );
  // Both modals are open, but a single key press may reach only the inner one.
  pressBackKey();
  expect([closeOuter, closeInner].map(close => close.mock.calls.length)).toEqual([0, 1]);
});

test('keeps the keyboard focus in the modal and returns it to the opener', () => {
  const page = (visible: boolean, isInSight = true) => (
    <>
      <Pressable role="button">
        <Text>打开</Text>
      </Pressable>
      <VisibilityProvider when={isInSight}>
        <App visible={visible} />
      </VisibilityProvider>
    </>
  );
  const { rerender } = render(page(false));
  const opener = screen.getByRole('button');
  opener.focus();
  rerender(page(true));
  expect(document.activeElement).toBe(screen.getByRole('dialog'));
  // Moving the focus out of the open dialog must bring it straight back.
  opener.focus();
  expect(document.activeElement).toBe(screen.getByRole('dialog'));

  // Another screen opens and closes.
  rerender(page(true, false));
  // Nothing on the page has the focus when the modal comes back into sight, so the modal must
  // still know its first opener to pass the last check.
  opener.blur();
  rerender(page(true));
  rerender(page(false));
  // Lets the closing animation finish before the focus is checked.
  pass(1000);
  expect(document.activeElement).toBe(opener);
});

test('stops a press inside the modal from reaching a pressable parent', () => {
  const onPress = jest.fn();
  render(
    <Pressable onPress={onPress}>
      <App visible />
    </Pressable>,
  );
  // React passes events up the component tree, wherever the elements are in the DOM, so the parent
  // would receive this click if the modal let it through.
  fireEvent.click(screen.getByText('面板'));
  expect(onPress).not.toHaveBeenCalled();
});

test('shows a toast above an open modal and keeps it after the modal closes', () => {
  const { rerender } = render(<App visible />);
  // Toast is called from outside React, so act is needed to render the result before the next
  // line.
  act(() => Toast.success('修改成功'));
  expect(screen.getByRole('dialog').contains(screen.getByText('修改成功'))).toBe(true);

  rerender(<App visible={false} />);
  // Long enough for the modal to close but not for the toast to expire, so the toast has to
  // outlive the dialog that contained it.
  pass(500);
  expect(screen.queryByRole('dialog')).toBeNull();
  screen.getByText('修改成功');
  pass(5000);
  expect(screen.queryByText('修改成功')).toBeNull();
});
