import { DropDownPanel } from '@pelloq/records/drop-down-panel';
import { ActionSheet } from '@pelloq/ui-kit/action-sheet';
import { Dialog, DialogModal } from '@pelloq/ui-kit/dialog';
import { TextArea } from '@pelloq/ui-kit/input';
import { KeyboardAwareScrollView } from '@pelloq/ui-kit/keyboard';
import { Modal } from '@pelloq/ui-kit/modal';
import { KeyboardSpacer, OverlayHost } from '@pelloq/ui-kit/overlay';
import { TextInput } from '@pelloq/ui-kit/text-input';
import { Toast } from '@pelloq/ui-kit/toast';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { type ReactNode, useState } from 'react';
import { DeviceEventEmitter, TextInput as Field, Keyboard, Platform, StyleSheet, Text, View } from 'react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';

const look = () => StyleSheet.flatten([screen.toJSON()].flat()[0]?.props.style);
const showKeyboard = () =>
  act(() => void DeviceEventEmitter.emit('keyboardDidShow', { endCoordinates: { screenY: 500, height: 344 } }));
const hideKeyboard = () => act(() => void DeviceEventEmitter.emit('keyboardDidHide', {}));

test('below a header Android leaves nothing of a form under its keyboard', () => {
  // Android counts from below its status bar for the one, and from the edge of the screen for the other.
  jest.spyOn(View.prototype as View, 'measureInWindow').mockImplementation(tell => tell(0, 60, 390, 754));
  jest.spyOn(View.prototype as View, 'measure').mockImplementation(tell => tell(0, 0, 390, 754, 0, 90));
  render(<KeyboardAwareScrollView testID="form" />);
  expect(screen.getByTestId('form').props.keyboardDismissMode).toBe('on-drag');

  showKeyboard();
  expect(look().paddingBottom).toBe(344);
  hideKeyboard();
  expect(look().paddingBottom).toBe(0);
});

test.each([
  // Only iOS counts the phone's own bar, which a sheet keeps clear of anyway, to the keyboard.
  { system: 'ios', height: 310 },
  { system: 'android', height: 344 },
] as const)(
  'a sheet stands right on the keyboard of $system, also on one that was open before',
  ({ system, height }) => {
    jest.replaceProperty(Platform, 'OS', system);
    showKeyboard();
    render(
      <SafeAreaInsetsContext value={{ top: 47, bottom: 34, left: 0, right: 0 }}>
        <KeyboardSpacer />
      </SafeAreaInsetsContext>,
    );
    expect(look().height).toBe(height);
    hideKeyboard();
    expect(look().height).toBe(0);
    showKeyboard();
    expect(look().height).toBe(height);
  },
);

function Remark() {
  const [remark, setRemark] = useState('已核对');
  return (
    <>
      <TextArea value={remark} onChangeValue={setRemark} maxLength={5} placeholder="备注" />
      <Text testID="held" onPress={() => setRemark('同意')}>
        {remark}
      </Text>
    </>
  );
}

test.each([
  { what: 'typed', texts: ['已核对，1', '已核对，12'], held: '已核对，1' },
  { what: 'pasted', texts: ['见附件 report.PDF'], held: '见附件 r' },
  { what: 'two letters at once', texts: ['已核对，', '已核对，OK'], held: '已核对，O', shown: '已核对，OK' },
  {
    what: 'letters that may become a sign',
    texts: ['已核对，n', '已核对，ni'],
    held: '已核对，n',
    shown: '已核对，ni',
  },
  {
    what: 'letters of several signs, which iOS parts',
    texts: ['已核对zh', '已核对zho', '已核对zho\u2006g'],
    held: '已核对zh',
    shown: '已核对zho\u2006g',
  },
  { what: 'the sign that was meant', texts: ['已核对，n', '已核对，ni', '已核对，你'], held: '已核对，你' },
  { what: 'more signs than fit', texts: ['已核对，n', '已核对，ni', '已核对，你好'], held: '已核对，你' },
  { what: 'letters taken back', texts: ['已核对，n', '已核对，ni', '已核对，'], held: '已核对，' },
  { what: 'a field that is left', texts: ['已核对，n', '已核对，ni'], left: true, held: '已核对，n' },
  { what: 'a text set from outside', texts: ['已核对，n', '已核对，ni'], set: true, held: '同意' },
])('a form holds what fits of a text at once: $what', ({ texts, left, set, held, shown = held }) => {
  render(<Remark />);
  const field = () => screen.getByPlaceholderText('备注');
  for (const text of texts) {
    fireEvent(field(), 'change', { nativeEvent: { text, selection: { end: text.length } } });
  }
  if (left) fireEvent(field(), 'blur');
  if (set) fireEvent.press(screen.getByTestId('held'));
  expect({ held: screen.getByTestId('held').props.children, shown: field().props.value }).toEqual({ held, shown });
});

test('a dialog leaves the keyboard its room, whoever has opened it', () => {
  const spacers = () =>
    screen.UNSAFE_root.findAll(
      ({ type, props }) => String(type) === 'View' && StyleSheet.flatten(props.style)?.height === 344,
    );
  const message = () => <TextInput placeholder="原因" />;
  render(<OverlayHost />);
  act(() => void Dialog.show({ message }));
  showKeyboard();
  expect(spacers()).toHaveLength(1);
  hideKeyboard();
  render(<DialogModal visible message={message} />);
  showKeyboard();
  expect(spacers()).toHaveLength(1);
});

test.each<{ what: string; opens: ReactNode | (() => void); closes: boolean }>([
  { what: 'a sheet of choices', opens: () => ActionSheet.show({ actions: [{ children: '拍摄' }] }), closes: true },
  { what: 'a window', opens: <Modal visible />, closes: true },
  { what: 'a panel', opens: <DropDownPanel isVisible render={() => null} hide={() => {}} />, closes: true },
  { what: 'a message', opens: () => Toast.info('已保存'), closes: false },
])('the keyboard covers nothing that opens: $what', ({ opens, closes }) => {
  render(<OverlayHost />);
  const dismiss = jest.spyOn(Keyboard, 'dismiss').mockClear();
  if (typeof opens === 'function') act(opens);
  else screen.rerender(<OverlayHost>{opens}</OverlayHost>);
  expect(dismiss).toHaveBeenCalledTimes(closes ? 1 : 0);
});

test('a press beside a window in which one types closes the keyboard alone', () => {
  const close = jest.fn();
  let hasFocus = false;
  jest.spyOn(Field.State, 'currentlyFocusedInput').mockImplementation(() => (hasFocus ? {} : null) as never);
  render(<Modal visible onRequestClose={close} testIDs={{ closeBackground: 'beside' }} />);
  hasFocus = true;
  const dismiss = jest.spyOn(Keyboard, 'dismiss').mockImplementation(() => {
    hasFocus = false;
  });
  dismiss.mockClear();
  showKeyboard();
  fireEvent.press(screen.getByTestId('beside'));
  expect([dismiss.mock.calls.length, close.mock.calls.length]).toEqual([1, 0]);
  // Nothing may have told that it has gone.
  fireEvent.press(screen.getByTestId('beside'));
  expect(close).toHaveBeenCalledTimes(1);
});
