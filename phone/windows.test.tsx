/*
 * Checks how modal windows, dialogs and the overlay host behave together: who is shown first, who
 * gets the back key, what a screen reader is told, and what happens to touches and typed text.
 * Each test renders a small tree, opens a dialog or rerenders with changed props, and looks at
 * what can still be found on the screen. Timers are fake throughout, so a test moves time forward
 * itself instead of waiting.
 */
import { InSight } from '@pelloq/hooks';
import { Dialog } from '@pelloq/ui-kit/dialog';
import { ModalWindow } from '@pelloq/ui-kit/modal';
import { OverlayHost } from '@pelloq/ui-kit/overlay';
import { Text } from '@pelloq/ui-kit/text';
import { TextInput } from '@pelloq/ui-kit/text-input';
import { act, cleanup, fireEvent, render, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { AccessibilityInfo, Platform } from 'react-native';

beforeEach(() => jest.useFakeTimers());
afterEach(() => {
  // Unmounting comes first, while the clock is still fake, so the next line also runs the timers
  // that unmounting starts. Only then can real timers return without work left over on the fake
  // clock.
  cleanup();
  act(() => jest.runAllTimers());
  jest.useRealTimers();
});

test('on iOS windows side by side take turns, and one inside another opens at once', () => {
  jest.replaceProperty(Platform, 'OS', 'ios');
  const app = (isUpgrading: boolean) => (
    <>
      {isUpgrading && (
        <ModalWindow>
          <Text>发现新版本</Text>
          <ModalWindow>
            <Text>确认更新</Text>
          </ModalWindow>
        </ModalWindow>
      )}
      <ModalWindow>
        <Text>协议变更</Text>
      </ModalWindow>
    </>
  );
  render(app(true));
  screen.getByText('发现新版本');
  screen.getByText('确认更新');
  // The window beside the first one has to wait, although it is rendered from the start. It
  // appears below, once the rerender removes the window that was open.
  expect(screen.queryByText('协议变更')).toBeNull();

  screen.rerender(app(false));
  screen.getByText('协议变更');
});

test('the back key answers what stands above an open window, and then the window', () => {
  const onBackPress = jest.fn();
  render(
    <ModalWindow onBackPress={onBackPress} testID="window">
      <Text>筛选</Text>
    </ModalWindow>,
  );
  // React Native calls a modal's onRequestClose for the Android back key, so firing that event
  // stands in for the key.
  const pressBackKey = () => fireEvent(screen.getByTestId('window'), 'requestClose');
  act(() => Dialog.show({ title: '确定删除？', actions: [{ title: '确定' }] }));
  pressBackKey();
  expect(screen.queryByText('确定删除？')).toBeNull();
  // The first press is used up by the dialog. If it also reached the window, one key press would
  // close two layers.
  expect(onBackPress).not.toHaveBeenCalled();
  pressBackKey();
  expect(onBackPress).toHaveBeenCalledTimes(1);
});

test('a screen reader says what a window is called', () => {
  const say = jest.spyOn(AccessibilityInfo, 'announceForAccessibilityWithOptions');
  render(
    <ModalWindow aria-label="筛选">
      <Text>待确认</Text>
    </ModalWindow>,
  );
  // The text has no show handler itself. The event climbs from it to the nearest ancestor that has
  // one.
  fireEvent(screen.getByText('待确认'), 'show');
  expect(say).toHaveBeenCalledWith('筛选', expect.anything());
});

test('a screen reader finds nothing behind a dialog until that is answered', () => {
  render(
    <OverlayHost>
      <Text>订单列表</Text>
    </OverlayHost>,
  );
  act(() => Dialog.show({ title: '确定删除？', actions: [{ title: '确定' }] }));
  expect(screen.queryByText('订单列表')).toBeNull();
  fireEvent.press(screen.getByText('确定'));
  screen.getByText('订单列表');
});

test('a second tap on what opened a dialog reaches nothing', () => {
  render(
    <OverlayHost>
      <Text>订单列表</Text>
    </OverlayHost>,
  );
  // A capture handler that returns true claims a touch before the children see it. The root does
  // so right after a dialog opens and has stopped 300 ms later.
  const keepsPress = () => screen.root.props.onStartShouldSetResponderCapture();
  expect(keepsPress()).toBe(false);
  act(() => Dialog.show({ title: '确认收货', actions: [{ title: '确定' }] }));
  expect(keepsPress()).toBe(true);
  act(() => jest.advanceTimersByTime(300));
  expect(keepsPress()).toBe(false);
});

/**
 * Keeps its text in local state, so the text survives only while the component stays mounted. That
 * lets the next test tell hiding from unmounting.
 */
function Remark() {
  const [text, setText] = useState('');
  return <TextInput placeholder="备注" value={text} onChangeText={setText} />;
}

test.each(['ios', 'android'] as const)('on %s a window waits out of sight while another screen is in front', os => {
  jest.replaceProperty(Platform, 'OS', os);
  const contract = (isInSight: boolean) => (
    <InSight when={isInSight}>
      <ModalWindow>
        <Remark />
      </ModalWindow>
    </InSight>
  );
  render(contract(true));
  fireEvent.changeText(screen.getByPlaceholderText('备注'), '单价不一致');
  screen.rerender(contract(false));
  expect(screen.queryByPlaceholderText('备注')).toBeNull();
  screen.rerender(contract(true));
  screen.getByDisplayValue('单价不一致');
});
