/*
 * Presses rows of action sheets opened in both ways, through the global `ActionSheet.show` and
 * through the hook, and checks which handlers run and when the sheet goes away.
 */
import { act, fireEvent, render, screen } from '@testing-library/react';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';
import { OverlayHost } from '../overlay';
import { ActionSheet, useActionSheetModal } from '.';

const press = (label: string) => fireEvent.click(screen.getByText(label));

/**
 * Sheets from `ActionSheet.show` appear in the `OverlayHost`, and the sheet's view reads the
 * insets for its bottom padding.
 */
function App({ children }: { children?: React.ReactNode }) {
  return (
    <SafeAreaInsetsContext value={{ top: 0, bottom: 0, left: 0, right: 0 }}>
      {children}
      <OverlayHost />
    </SafeAreaInsetsContext>
  );
}

test('closes the sheet after an action, but not after a disabled one, whose handler still runs', () => {
  const calls: string[] = [];
  render(<App />);
  act(() =>
    ActionSheet.show({
      actions: [
        { children: '拍照', onPress: () => calls.push('拍照') },
        { children: '相册', onPress: () => calls.push('相册'), disabled: true },
      ],
      option: { onDismiss: () => calls.push('关闭'), cancelable: false },
    }),
  );

  press('相册');
  // With `cancelable: false` the overlay gets no close handler, so Escape must not add "关闭".
  fireEvent.keyUp(document.body, { key: 'Escape' });
  expect(calls).toEqual(['相册']);
  press('拍照');
  // The row's handler runs before the sheet is dismissed, and `onDismiss` comes last.
  expect(calls).toEqual(['相册', '拍照', '关闭']);
  expect(screen.queryByText('拍照')).toBeNull();
});

// `renderModal` spreads the hook's options after those of `show`, so "选择原因" replaces "别的", while
// the actions, which the hook doesn't set, still come from `show`.
test('prefers the options of the hook over those passed to show', () => {
  function Screen() {
    const { show, renderModal } = useActionSheetModal({ title: '选择原因' });
    return (
      <>
        <button type="button" onClick={() => show({ title: '别的', actions: [{ children: '价格过高' }] })}>
          打开
        </button>
        {renderModal()}
      </>
    );
  }
  render(
    <App>
      <Screen />
    </App>,
  );

  press('打开');
  screen.getByText('选择原因');
  // This row has no handler of its own. The press closes the sheet through the `onDismiss` that
  // the hook supplies.
  press('价格过高');
  expect(screen.queryByText('选择原因')).toBeNull();
});
