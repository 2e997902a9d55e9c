import { KeyboardAwareScrollView } from '@pelloq/ui-kit/keyboard';
import { act, render, screen } from '@testing-library/react-native';
import { DeviceEventEmitter, StyleSheet, View } from 'react-native';

test('below a header Android leaves nothing of a form under its keyboard', () => {
  jest.spyOn(View.prototype as View, 'measureInWindow').mockImplementation(report => report(0, 90, 390, 754));
  render(<KeyboardAwareScrollView testID="form" />);
  const room = () => StyleSheet.flatten([screen.toJSON()].flat()[0]?.props.style).paddingBottom;

  act(() => void DeviceEventEmitter.emit('keyboardDidShow', { endCoordinates: { screenY: 500, height: 344 } }));
  expect(room()).toBe(344);
  act(() => void DeviceEventEmitter.emit('keyboardDidHide', {}));
  expect(room()).toBe(0);
});
