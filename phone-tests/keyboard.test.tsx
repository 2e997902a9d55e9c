/*
 * Renders single UI components and checks how they make room for the keyboard, when they close it
 * and how a text area limits its text. No real keyboard opens: the helpers emit React Native's
 * keyboard events, and the tests then read styles, props or the calls of mocks. The simulated
 * keyboard starts at 500 and is 344 high, so the expected sizes assume a screen that ends at 844.
 */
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

/**
 * Takes the outermost host view, or the first one if several are rendered, so the tested component
 * must have its padding or height on that view.
 */
const getRootStyle = () => StyleSheet.flatten([screen.toJSON()].flat()[0]?.props.style);
const showKeyboard = () =>
  act(() => void DeviceEventEmitter.emit('keyboardDidShow', { endCoordinates: { screenY: 500, height: 344 } }));
const hideKeyboard = () => act(() => void DeviceEventEmitter.emit('keyboardDidHide', {}));

test('keeps a form below a header above the keyboard on Android', () => {
  // On Android, `measureInWindow` measures from below the status bar, `measure` from the top of the screen.
  jest.spyOn(View.prototype as View, 'measureInWindow').mockImplementation(callback => callback(0, 60, 390, 754));
  // The form ends at 90 + 754 = 844, which is 344 below the keyboard's top edge at 500.
  // Calculating with the 60 from `measureInWindow` would give 314 and leave 30 covered.
  jest.spyOn(View.prototype as View, 'measure').mockImplementation(callback => callback(0, 0, 390, 754, 0, 90));
  render(<KeyboardAwareScrollView testID="form" />);
  expect(screen.getByTestId('form').props.keyboardDismissMode).toBe('on-drag');

  showKeyboard();
  expect(getRootStyle().paddingBottom).toBe(344);
  hideKeyboard();
  expect(getRootStyle().paddingBottom).toBe(0);
});

test.each([
  // Only iOS includes the bottom safe area in the keyboard's height. Sheets already have a padding for that area.
  { system: 'ios', height: 310 },
  { system: 'android', height: 344 },
] as const)(
  'positions a sheet directly above the keyboard on $system, even if the keyboard was already open',
  ({ system, height }) => {
    jest.replaceProperty(Platform, 'OS', system);
    // Comes before `render`, so the spacer misses this event and has to find out by itself that
    // the keyboard is open. The later hide and show check that it also follows events.
    showKeyboard();
    render(
      <SafeAreaInsetsContext value={{ top: 47, bottom: 34, left: 0, right: 0 }}>
        <KeyboardSpacer />
      </SafeAreaInsetsContext>,
    );
    expect(getRootStyle().height).toBe(height);
    hideKeyboard();
    expect(getRootStyle().height).toBe(0);
    showKeyboard();
    expect(getRootStyle().height).toBe(height);
  },
);

function Remark() {
  const [remark, setRemark] = useState('已核对');
  return (
    <>
      <TextArea value={remark} onChangeValue={setRemark} maxLength={5} placeholder="备注" />
      <Text testID="value" onPress={() => setRemark('同意')}>
        {remark}
      </Text>
    </>
  );
}

// `value` is what the app receives and `shown` what the field displays, by default the same. The
// limit is 5, and "已核对，" already takes 4. A second digit is cut from both, but trailing letters
// may still become a character: after "ni" the value is "已核对，n" while the field keeps "已核对，ni",
// because cutting it would make "你" impossible to enter. Selecting a character, leaving the field
// or setting the value from outside makes both equal again.
test.each([
  { what: 'typed', texts: ['已核对，1', '已核对，12'], value: '已核对，1' },
  { what: 'pasted', texts: ['见附件 report.PDF'], value: '见附件 r' },
  { what: 'two letters at once', texts: ['已核对，', '已核对，OK'], value: '已核对，O', shown: '已核对，OK' },
  {
    what: 'letters that may be converted to a character',
    texts: ['已核对，n', '已核对，ni'],
    value: '已核对，n',
    shown: '已核对，ni',
  },
  {
    what: 'letters of several characters, separated by iOS',
    texts: ['已核对zh', '已核对zho', '已核对zho\u2006g'],
    value: '已核对zh',
    shown: '已核对zho\u2006g',
  },
  {
    what: 'a character selected from the suggestions',
    texts: ['已核对，n', '已核对，ni', '已核对，你'],
    value: '已核对，你',
  },
  { what: 'more characters than allowed', texts: ['已核对，n', '已核对，ni', '已核对，你好'], value: '已核对，你' },
  { what: 'deleted letters', texts: ['已核对，n', '已核对，ni', '已核对，'], value: '已核对，' },
  { what: 'an input that loses the focus', texts: ['已核对，n', '已核对，ni'], isBlurred: true, value: '已核对，n' },
  { what: 'a value set by the app', texts: ['已核对，n', '已核对，ni'], isSetByApp: true, value: '同意' },
])(
  'updates the value immediately and limits it to the maximum length: $what',
  ({ texts, isBlurred, isSetByApp, value, shown = value }) => {
    render(<Remark />);
    const field = () => screen.getByPlaceholderText('备注');
    for (const text of texts) {
      fireEvent(field(), 'change', { nativeEvent: { text, selection: { end: text.length } } });
    }
    if (isBlurred) fireEvent(field(), 'blur');
    if (isSetByApp) fireEvent.press(screen.getByTestId('value'));
    expect({ value: screen.getByTestId('value').props.children, shown: field().props.value }).toEqual({ value, shown });
  },
);

test('leaves space for the keyboard below a dialog', () => {
  // Matches the host type by its name, because component wrappers can carry the same style and
  // would be counted too.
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
  // `screen` refers to this second render from here on, so the dialog opened through the host
  // isn't counted again.
  render(<DialogModal visible message={message} />);
  showKeyboard();
  expect(spacers()).toHaveLength(1);
});

test.each<{ what: string; opens: ReactNode | (() => void); closes: boolean }>([
  { what: 'an action sheet', opens: () => ActionSheet.show({ actions: [{ children: '拍摄' }] }), closes: true },
  { what: 'a modal', opens: <Modal visible />, closes: true },
  { what: 'a drop-down panel', opens: <DropDownPanel isVisible render={() => null} hide={() => {}} />, closes: true },
  { what: 'a toast, which stays above the keyboard', opens: () => Toast.info('已保存'), closes: false },
])('closes the keyboard only for content that it would cover: $what', ({ opens, closes }) => {
  render(<OverlayHost />);
  // Cleared after the host is rendered, because `spyOn` returns an existing mock together with its
  // earlier calls.
  const dismiss = jest.spyOn(Keyboard, 'dismiss').mockClear();
  if (typeof opens === 'function') act(opens);
  else screen.rerender(<OverlayHost>{opens}</OverlayHost>);
  expect(dismiss).toHaveBeenCalledTimes(closes ? 1 : 0);
});

test('closes only the keyboard when the user presses outside a modal with a focused input', () => {
  const close = jest.fn();
  let hasFocus = false;
  jest.spyOn(Field.State, 'currentlyFocusedInput').mockImplementation(() => (hasFocus ? {} : null) as never);
  render(<Modal visible onRequestClose={close} testIDs={{ closeBackground: 'beside' }} />);
  // The focus starts after the modal has opened, as for an input inside it.
  hasFocus = true;
  // Drops the focus without emitting `keyboardDidHide`. A modal that relied on events alone would
  // still take the keyboard for open at the second press and wouldn't close.
  const dismiss = jest.spyOn(Keyboard, 'dismiss').mockImplementation(() => {
    hasFocus = false;
  });
  dismiss.mockClear();
  showKeyboard();
  fireEvent.press(screen.getByTestId('beside'));
  expect([dismiss.mock.calls.length, close.mock.calls.length]).toEqual([1, 0]);
  // The keyboard can close without an event, so the next press has to close the modal.
  fireEvent.press(screen.getByTestId('beside'));
  expect(close).toHaveBeenCalledTimes(1);
});
