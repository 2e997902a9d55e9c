/*
 * Tests how modals, dialogs, overlays and tabs behave together: which one is displayed, which one
 * receives a press or the back key, and what screen readers can reach. Timers are fake, so a test
 * moves through animations and delays by advancing the clock. Queries with `getBy` throw if
 * nothing matches, so such a call is an assertion even without `expect`. Native behavior that the
 * renderer lacks, such as hiding a modal together with its screen, is derived from the props of
 * the rendered views.
 */
import { VisibilityProvider } from '@pelloq/hooks';
import { Dialog, DialogView } from '@pelloq/ui-kit/dialog';
import { LoadingBoundary, useBlockScreenWhile } from '@pelloq/ui-kit/loading';
import { ModalWindow } from '@pelloq/ui-kit/modal';
import { Overlay, OverlayHost } from '@pelloq/ui-kit/overlay';
import { setOpenScreensGetter } from '@pelloq/ui-kit/overlay-host';
import { SwipeTabs } from '@pelloq/ui-kit/swipe-tabs';
import { Text } from '@pelloq/ui-kit/text';
import { TextInput } from '@pelloq/ui-kit/text-input';
import { Touchable } from '@pelloq/ui-kit/touchable';
import { act, cleanup, fireEvent, render, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { AccessibilityInfo, Platform, StyleSheet } from 'react-native';
import type { ReactTestInstance } from 'react-test-renderer';

beforeEach(() => jest.useFakeTimers());
// The order matters: unmounting comes first, then the timers that are still pending run inside
// `act`, and only then do real timers return. Switching earlier would leave those callbacks on the
// fake clock.
afterEach(() => {
  cleanup();
  act(() => jest.runAllTimers());
  jest.useRealTimers();
});

test('opens sibling modals one after another on iOS, but nested modals immediately', () => {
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
      <ModalWindow animationType="fade" testID="agreement">
        <Text>协议变更</Text>
      </ModalWindow>
    </>
  );
  // The agreement is a sibling of the upgrade window and has to wait, whereas the confirmation is
  // nested in that window and opens with it.
  render(app(true));
  screen.getByText('发现新版本');
  screen.getByText('确认更新');
  expect(screen.queryByText('协议变更')).toBeNull();

  // Removing the first window lets the agreement open within the same update, without any timer
  // being advanced. It asked for "fade", but must get "none".
  screen.rerender(app(false));
  screen.getByText('协议变更');
  // Without an animation. iOS doesn't open the next modal while the previous one is still fading out.
  expect(screen.getByTestId('agreement').props.animationType).toBe('none');
});

test('closes the dialog above a modal with the back key before the modal itself', () => {
  const onBackPress = jest.fn();
  render(
    <ModalWindow onBackPress={onBackPress} testID="window">
      <Text>筛选</Text>
    </ModalWindow>,
  );
  expect(screen.getByTestId('window').props).toMatchObject({ transparent: true, statusBarTranslucent: true });
  // React Native reports Android's back key to a modal as `onRequestClose`. Both presses go to the
  // same window, which has to pass the first one on to the dialog.
  const pressBackKey = () => fireEvent(screen.getByTestId('window'), 'requestClose');
  act(() => Dialog.show({ title: '确定删除？', actions: [{ title: '确定' }] }));
  pressBackKey();
  expect(screen.queryByText('确定删除？')).toBeNull();
  expect(onBackPress).not.toHaveBeenCalled();
  pressBackKey();
  expect(onBackPress).toHaveBeenCalledTimes(1);
});

test('renders no empty line for a missing dialog title', () => {
  render(<DialogView message="确定删除？" actions={[{ title: '确定' }]} />);
  // Counts only host elements, whose type is a string. The `Text` components around them would
  // otherwise list the same text again.
  const texts = screen.UNSAFE_root.findAll(({ type }) => String(type) === 'Text').map(({ children }) => children);
  expect(texts).toEqual([['确定删除？'], ['确定']]);
});

test('ignores presses in a closing modal', () => {
  const onPress = jest.fn();
  const window = (active: boolean) => (
    <ModalWindow active={active}>
      <Touchable testID="button" onPress={onPress} />
    </ModalWindow>
  );
  render(window(true));
  fireEvent.press(screen.getByTestId('button'));
  screen.rerender(window(false));
  // The query would throw if the modal had already removed its content, so this press does reach a
  // button that is still rendered. The count stays at 1 from the press before.
  fireEvent.press(screen.getByTestId('button'));
  expect(onPress).toHaveBeenCalledTimes(1);
});

test('announces a modal’s label to screen readers', () => {
  const say = jest.spyOn(AccessibilityInfo, 'announceForAccessibilityWithOptions');
  render(
    <ModalWindow aria-label="筛选">
      <Text>待确认</Text>
    </ModalWindow>,
  );
  // `fireEvent` looks for an `onShow` handler from the text upwards, so the event reaches the
  // modal without a test ID.
  fireEvent(screen.getByText('待确认'), 'show');
  expect(say).toHaveBeenCalledWith('筛选', expect.anything());
});

test('hides the content behind a dialog from screen readers until it closes', () => {
  render(
    <OverlayHost>
      <Text>订单列表</Text>
    </OverlayHost>,
  );
  act(() => Dialog.show({ title: '确定删除？', actions: [{ title: '确定' }] }));
  // The query skips elements that are hidden from screen readers, so the list may still be
  // rendered behind the dialog.
  expect(screen.queryByText('订单列表')).toBeNull();
  fireEvent.press(screen.getByText('确定'));
  screen.getByText('订单列表');
});

test('ignores the second tap of a double tap that has opened a dialog', () => {
  const onConfirm = jest.fn();
  const ask = () => Dialog.show({ title: '确认收货', actions: [{ title: '确定', onPress: onConfirm }] });
  render(
    <OverlayHost>
      <Touchable testID="row" hitSlop={12} onPress={ask} />
    </OverlayHost>,
  );
  const row = screen.getByTestId('row');
  expect(row.props.hitSlop).toBe(12);
  // Starts a touch without ending it, to check that the row dims while it is held.
  fireEvent(row, 'responderGrant', { persist() {}, nativeEvent: {} });
  act(() => jest.advanceTimersByTime(200));
  expect(StyleSheet.flatten(row.props.style)).toEqual({ opacity: 0.55 });

  // The clock advances along with the timestamps. The tap at 5250 comes 250 ms after the one that
  // opened the dialog and must be ignored, while the tap at 6000 comes 1000 ms after it and must
  // count.
  const tapAt = (timestamp: number) => ({ nativeEvent: { pageX: 200, pageY: 400, timestamp } });
  fireEvent.press(row, tapAt(5000));
  act(() => jest.advanceTimersByTime(250));
  fireEvent.press(screen.getByText('确定'), tapAt(5250));
  expect(onConfirm).not.toHaveBeenCalled();
  act(() => jest.advanceTimersByTime(750));
  fireEvent.press(screen.getByText('确定'), tapAt(6000));
  expect(onConfirm).toHaveBeenCalledTimes(1);
});

/**
 * Stands for a screen whose request never ends, so the block stays for the whole test.
 */
function Answer() {
  useBlockScreenWhile(true);
  return <Text>已提交</Text>;
}

test('blocks presses on a screen while a request is pending', () => {
  // `toJSON` returns an array only if there are several root views, hence `flat`. The last root is
  // drawn above the others, so it has to be the view that catches the presses.
  render(
    <LoadingBoundary>
      <Answer />
    </LoadingBoundary>,
  );
  // With `collapsable`, React Native would remove this view, and presses would reach the views below it.
  expect([screen.toJSON()].flat().at(-1)?.props).toMatchObject({
    collapsable: false,
    style: [{ position: 'absolute' }, {}],
  });
});

/**
 * Keeps the typed text in its own state, which would be lost if hiding the modal unmounted it.
 */
function Remark() {
  const [text, setText] = useState('');
  return <TextInput placeholder="备注" value={text} onChangeText={setText} />;
}

/**
 * Whether a phone displays the modal around a view. On Android, a modal inside a hidden view stays visible unless
 * that view has `removeClippedSubviews`.
 */
function isModalShown(view: ReactTestInstance) {
  const around: ReactTestInstance[] = [];
  // Collects only host views, as a style on a component needn't reach the phone. `unshift` puts
  // the outermost view first, so `find` returns the outermost hidden one.
  for (let at = view.parent; at; at = at.parent) if (typeof at.type === 'string') around.unshift(at);
  // The children of a hidden view have no layout, so only the outermost hidden view matters.
  const hidden = around.find(({ props }) => StyleSheet.flatten(props.style)?.display === 'none');
  return !hidden || (Platform.OS === 'android' && !hidden.props.removeClippedSubviews);
}

/**
 * Needed to find views while their screen is hidden, as `getBy` queries would otherwise throw.
 */
const hidden = { includeHiddenElements: true };

test.each(['ios', 'android'] as const)('on %s hides a modal while another screen is in front', os => {
  jest.replaceProperty(Platform, 'OS', os);
  const contract = (isInSight: boolean) => (
    <VisibilityProvider when={isInSight}>
      <ModalWindow>
        <Remark />
      </ModalWindow>
    </VisibilityProvider>
  );
  render(contract(true));
  fireEvent.changeText(screen.getByPlaceholderText('备注'), '单价不一致');
  expect(isModalShown(screen.getByPlaceholderText('备注'))).toBe(true);
  screen.rerender(contract(false));
  expect(isModalShown(screen.getByPlaceholderText('备注', hidden))).toBe(false);
  screen.rerender(contract(true));
  // Finding the field by its text also proves that the input survived being hidden.
  expect(isModalShown(screen.getByDisplayValue('单价不一致'))).toBe(true);
});

test.each(['ios', 'android'] as const)(
  'on %s hides a modal opened through Overlay while another screen is in front',
  os => {
    jest.replaceProperty(Platform, 'OS', os);
    const show = (...front: string[]) => act(() => setOpenScreensGetter(() => ({ front, all: ['tender', 'notice'] })));
    // The tender screen must be in front before the overlay opens, because the modal is expected
    // to disappear and return with that screen.
    show('tender');
    render(<OverlayHost />);
    const picture = (
      <ModalWindow>
        <Text>平面图</Text>
      </ModalWindow>
    );
    let key = 0;
    act(() => {
      // The key is assigned to an outer variable because `act` doesn't hand it over directly. It
      // is needed to close the overlay at the end, so that it isn't left open for the next test.
      key = Overlay.show(picture);
    });
    show('notice');
    expect(isModalShown(screen.getByText('平面图', hidden))).toBe(false);
    show('tender');
    expect(isModalShown(screen.getByText('平面图'))).toBe(true);
    act(() => Overlay.hide(key));
  },
);

test('hides inactive tab pages from screen readers', () => {
  const tabs = [
    { key: 'open', title: '待确认' },
    { key: 'done', title: '已确认' },
  ];
  const pages = (index: number) => (
    <SwipeTabs tabs={tabs} index={index} renderScene={({ key }) => <Text>{`${key} orders`}</Text>} />
  );
  render(pages(0));
  screen.getByText('open orders');
  screen.rerender(pages(1));
  // Lets the change of tabs finish, so that the checks see its final state.
  act(() => jest.runAllTimers());
  screen.getByText('done orders');
  expect(screen.queryByText('open orders')).toBeNull();
});
