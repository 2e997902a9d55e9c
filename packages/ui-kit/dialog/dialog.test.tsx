/*
 * Checks dialogs through the rendered DOM: what is on screen, in which order dialogs close, and
 * which callbacks run. An overlay host is mounted before each test; the early tests open dialogs
 * with the imperative `Dialog.show`, the later ones also render `DialogView` or the hook's dialog
 * themselves. Dialogs are found by the role `alertdialog` and modals by `dialog`, which keeps the
 * two apart where both are open. The tests press buttons by their visible label, so a label has to
 * be unique on the screen at that moment.
 */
import { act, fireEvent, render, screen } from '@testing-library/react';
import { useState } from 'react';
import { Text } from 'react-native';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { Modal } from '../modal';
import { OverlayHost } from '../overlay';
import { TextInput } from '../text-input';
import { Dialog, type DialogOptions, DialogView, useDialogModal } from '.';

/**
 * `SafeAreaProvider` renders its children once it knows the insets. Passing them up front makes
 * the modals appear at once, without waiting for a measurement.
 */
const metrics = { frame: { x: 0, y: 0, width: 390, height: 844 }, insets: { top: 0, bottom: 0, left: 0, right: 0 } };
const pressBackKey = () => fireEvent.keyUp(document.body, { key: 'Escape' });
const press = (label: string) => fireEvent.click(screen.getByText(label));
/**
 * `act` applies the state updates before it returns, so a test can query the dialog on its next
 * line.
 */
const show = (options: DialogOptions) => act(() => Dialog.show(options));

beforeEach(() => {
  render(<OverlayHost />);
});

// The second dialog opens while the press handler of the first is still running. Closing the first
// must therefore remove that very dialog, not whichever one is on top by then.
test('keeps a second dialog open that an action of the first one has opened', () => {
  const calls: string[] = [];
  const dialog = (message: string, onPress?: () => void) => ({
    message,
    actions: [{ children: `关闭${message}`, onPress }],
    option: { onDismiss: () => calls.push(message) },
  });
  show(dialog('第一', () => Dialog.show(dialog('第二'))));

  press('关闭第一');
  expect(screen.queryByText('第一')).toBeNull();
  screen.getByText('第二');
  press('关闭第二');
  expect(screen.queryByRole('alertdialog')).toBeNull();
  // Each dialog reports its dismissal once, in the order in which they were closed.
  expect(calls).toEqual(['第一', '第二']);
});

test('closes only the topmost dialog with the back key, and only if it is cancelable', () => {
  // Lists the open dialogs in document order. Message and button labels run together in the text,
  // so "必须选择" with the button "好" reads "必须选择好".
  const shown = () => screen.queryAllByRole('alertdialog').map(dialog => dialog.textContent);
  show({ message: '第一' });
  show({ message: '第二' });
  pressBackKey();
  expect(shown()).toEqual(['第一']);

  show({ message: '必须选择', actions: [{ children: '好' }], option: { cancelable: false } });
  // The topmost dialog ignores the key, and the key must not fall through to the cancelable dialog
  // below it. That one closes only after "好" has removed the dialog above.
  pressBackKey();
  expect(shown()).toEqual(['第一', '必须选择好']);
  press('好');
  pressBackKey();
  expect(shown()).toEqual([]);
});

test('runs an action once after two quick presses', () => {
  const submit = jest.fn();
  show({ message: '确定提交吗？', actions: [{ children: '确定', onPress: submit }] });
  const button = screen.getByText('确定');
  // Both clicks share one `act`, so the second arrives before React has rendered the result of the
  // first. Hiding the button on the next render would be too late to stop it.
  act(() => {
    button.click();
    button.click();
  });
  expect(submit).toHaveBeenCalledTimes(1);
});

// An empty title counts as no title, and an action alone isn't enough to show a dialog.
test('shows no dialog without a title and a message', () => {
  show({ title: '', actions: [{ children: '确定' }] });
  expect(screen.queryByRole('alertdialog')).toBeNull();
});

test('colors the last action as the confirm button', () => {
  render(<DialogView message="确定删除吗？" actions={[{ children: '取消' }, { children: '确定' }]} />);
  const colors = ['取消', '确定'].map(label => getComputedStyle(screen.getByText(label)).color);
  // These are `cancelColor` #9ca0a7 and `confirmColor` #166EFB of the light theme in the form that
  // computed styles use, for example 0x9c = 156.
  expect(colors).toEqual(['rgb(156, 160, 167)', 'rgb(22, 110, 251)']);
});

// The second button passes no title, and the expected text "新文好" lacks "标题": options given to
// `show` replace those of the hook as a whole and aren't merged with them.
test('shows the options of the hook or those passed to show, and closes after an action', () => {
  function Screen() {
    const { show, renderDialogModal } = useDialogModal({
      title: '标题',
      message: '原文',
      option: { cancelable: false },
    });
    return (
      <>
        <button type="button" onClick={() => show()}>
          原来的
        </button>
        <button type="button" onClick={() => show({ message: '新文', actions: [{ children: '好' }] })}>
          另外的
        </button>
        {renderDialogModal()}
      </>
    );
  }
  render(<Screen />);

  press('原来的');
  expect(screen.getByRole('alertdialog').textContent).toBe('标题原文');
  pressBackKey();
  press('另外的');
  expect(screen.getByRole('alertdialog').textContent).toBe('新文好');
  press('好');
  expect(screen.queryByRole('alertdialog')).toBeNull();
});

// Typing sets state in `Screen`, which creates a new `message` function on each render. If that
// function were used as a component type, React would see a new type each time and remount the
// input, losing focus. Comparing the DOM node itself detects this, which comparing the value
// wouldn't.
test('keeps an input in the message mounted while the user types', () => {
  function Screen() {
    const [reason, setReason] = useState('');
    const { show, renderDialogModal } = useDialogModal({
      message: () => <TextInput value={reason} onChangeText={setReason} />,
    });
    return (
      <>
        <Text onPress={() => show()}>退回</Text>
        {renderDialogModal()}
      </>
    );
  }
  render(<Screen />);

  press('退回');
  const input = screen.getByRole<HTMLInputElement>('textbox');
  for (const value of ['价', '价格']) fireEvent.change(input, { target: { value } });
  expect(screen.getByRole('textbox')).toBe(input);
  expect(input.value).toBe('价格');
});

// Covers both directions of nesting: a dialog opened while a modal is visible outlives it, whereas
// a modal rendered inside the message of a dialog disappears together with that dialog.
test('keeps a dialog open when the modal that opened it closes, and keeps its content when it opens a modal', () => {
  const modal = (visible: boolean) => (
    <SafeAreaProvider initialMetrics={metrics}>
      <Modal visible={visible} />
    </SafeAreaProvider>
  );
  const { rerender } = render(modal(true));
  show({ message: '已提交', actions: [{ children: '好' }] });
  rerender(modal(false));
  expect(screen.queryByRole('dialog')).toBeNull();
  press('好');
  expect(screen.queryByRole('alertdialog')).toBeNull();

  function Chooser() {
    const [isOpen, setIsOpen] = useState(false);
    return (
      <SafeAreaProvider initialMetrics={metrics}>
        <Text onPress={() => setIsOpen(true)}>选择日期</Text>
        <Modal visible={isOpen}>
          <Text>日历</Text>
        </Modal>
      </SafeAreaProvider>
    );
  }
  show({ message: <Chooser />, actions: [{ children: '完成' }] });
  press('选择日期');
  screen.getByText('日历');
  press('完成');
  expect(screen.queryByText('日历')).toBeNull();
});
