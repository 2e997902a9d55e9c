/*
 * Checks that `ShareSheet` reports choices and close requests to its caller without closing
 * itself. `show` renders a visible sheet with one option, and each test adds its own props.
 */
import { fireEvent, render, screen } from '@testing-library/react';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';
import { ShareSheet, type ShareSheetProps } from './ShareSheet';

const friends = { name: '微信好友', scene: 0 };
/**
 * `useSafeAreaInsets` throws without a provider, so `show` supplies these insets.
 */
const insets = { top: 0, bottom: 0, left: 0, right: 0 };

function show(props: ShareSheetProps<typeof friends>) {
  render(
    <SafeAreaInsetsContext value={insets}>
      <ShareSheet visible options={[friends]} {...props} />
    </SafeAreaInsetsContext>,
  );
}

test('passes the selected option to onSelect and stays open', () => {
  const onSelect = jest.fn();
  show({ onSelect });
  fireEvent.click(screen.getByText('微信好友'));
  expect(onSelect).toHaveBeenCalledWith(friends);
  screen.getByText('微信好友');
});

// Each row turns off one flag. `closeOnPopstate` leaves the back key working, hence one call.
test.each([
  { flags: { closeOnClickOverlay: false }, backKey: 0 },
  { flags: { closeOnPopstate: false }, backKey: 1 },
])('calls onClose $backKey times after the back key with $flags', ({ flags, backKey }) => {
  const onClose = jest.fn();
  show({ ...flags, onClose });
  fireEvent.keyUp(document.body, { key: 'Escape' });
  expect(onClose).toHaveBeenCalledTimes(backKey);
});
