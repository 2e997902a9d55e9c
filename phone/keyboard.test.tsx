/*
 * Plays the phone's keyboard by sending React Native's own events, and checks how forms, sheets,
 * text fields and dialogs make room for it. The helpers at the top send the events and read the
 * style of the rendered root. The last cases turn it round: what opens over the app has to dismiss
 * the keyboard, except a passing message.
 */
import { DropDownPanel } from '@pelloq/business/drop-down-panel';
import { ActionSheet } from '@pelloq/ui-kit/action-sheet';
import { Dialog, DialogModal } from '@pelloq/ui-kit/dialog';
import { TextArea } from '@pelloq/ui-kit/input';
import { KeyboardAwareScrollView } from '@pelloq/ui-kit/keyboard';
import { Modal } from '@pelloq/ui-kit/modal';
import { KeyboardSpacer, OverlayHost } from '@pelloq/ui-kit/overlay';
import { TextInput } from '@pelloq/ui-kit/text-input';
import { Toast } from '@pelloq/ui-kit/toast';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { DeviceEventEmitter, Keyboard, Platform, StyleSheet, View } from 'react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';

/**
 * `toJSON` gives one root, a list of them or null; wrapping and flattening turns all three into a
 * list, whose first root is read.
 */
const look = () => StyleSheet.flatten([screen.toJSON()].flat()[0]?.props.style);
/**
 * The keyboard's top at 500 and its height of 344 put the screen's end at 844. `act` lets the
 * state that follows from the event render before the next check.
 */
const showKeyboard = () =>
  act(() => void DeviceEventEmitter.emit('keyboardDidShow', { endCoordinates: { screenY: 500, height: 344 } }));
const hideKeyboard = () => act(() => void DeviceEventEmitter.emit('keyboardDidHide', {}));

test('below a header Android leaves nothing of a form under its keyboard', () => {
  // Android counts from below its status bar for the one, and from the edge of the screen for the other.
  jest.spyOn(View.prototype as View, 'measureInWindow').mockImplementation(tell => tell(0, 60, 390, 754));
  // The last number is the distance from the screen's edge: the form ends at 90 + 754 = 844, so
  // 844 - 500 = 344 is covered. Reckoned with the 60 from `measureInWindow` it would be 314, and
  // 30 would stay hidden.
  jest.spyOn(View.prototype as View, 'measure').mockImplementation(tell => tell(0, 0, 390, 754, 0, 90));
  render(<KeyboardAwareScrollView testID="form" />);

  showKeyboard();
  expect(look().paddingBottom).toBe(344);
  hideKeyboard();
  expect(look().paddingBottom).toBe(0);
});

// With a bottom inset of 34, iOS leaves 344 - 34 = 310 for the spacer, and Android the full 344.
test.each([
  // Only iOS counts the phone's own bar, which a sheet keeps clear of anyway, to the keyboard.
  { system: 'ios', height: 310 },
  { system: 'android', height: 344 },
] as const)(
  'a sheet stands right on the keyboard of $system, also on one that was open before',
  ({ system, height }) => {
    jest.replaceProperty(Platform, 'OS', system);
    // Comes before the render, so the spacer hears no event and has to ask for the keyboard that
    // is already open. The second `showKeyboard` below covers the way by event.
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

// The spelled-out letters make 3 + 9 = 12 characters against a limit of 4, yet they stay in the
// field and aren't reported. Once they have become signs, the text of 5 is cut to 4 and reported
// once.
test('letters near the limit of a text may still become a sign, which has to fit', () => {
  const change = jest.fn();
  render(<TextArea value="已核对" onChangeValue={change} maxLength={4} />);
  // Looked up anew on each use, by the beginning that all the texts share, since the value changes
  // between the steps.
  const field = () => screen.getByDisplayValue(/^已核对/);
  const type = (text: string) =>
    fireEvent(field(), 'change', { nativeEvent: { text, selection: { end: text.length } } });
  type('已核对zhong\u2006guo');
  expect(field().props.value).toBe('已核对zhong\u2006guo');
  expect(change).not.toHaveBeenCalled();
  type('已核对中国');
  expect(change.mock.calls).toEqual([['已核对中']]);
});

test('a dialog leaves the keyboard its room, whoever has opened it', () => {
  // Comparing the type with 'View' counts native views alone; components that pass the same style
  // down would otherwise be counted too.
  const spacers = () =>
    screen.UNSAFE_root.findAll(
      ({ type, props }) => String(type) === 'View' && StyleSheet.flatten(props.style)?.height === 344,
    );
  const message = () => <TextInput placeholder="原因" />;
  render(<OverlayHost />);
  act(() => void Dialog.show({ message }));
  showKeyboard();
  // A second spacer would lift the dialog by twice the keyboard's height.
  expect(spacers()).toHaveLength(1);
  hideKeyboard();
  // `screen` now stands for this new tree, so the dialog shown before isn't counted.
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
  // The spy may still be in place from an earlier case, so the calls counted until now are
  // dropped.
  const dismiss = jest.spyOn(Keyboard, 'dismiss').mockClear();
  // Functions open through the host that is already mounted; elements are rendered inside it,
  // without mounting it again.
  if (typeof opens === 'function') act(opens);
  else screen.rerender(<OverlayHost>{opens}</OverlayHost>);
  expect(dismiss).toHaveBeenCalledTimes(closes ? 1 : 0);
});
