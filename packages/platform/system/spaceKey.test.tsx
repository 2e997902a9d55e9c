/*
 * Sends key events to a checkbox that contains a text field. `fireEvent` returns false if a
 * handler prevented the default action, such as scrolling or typing.
 */
import { fireEvent, render, screen } from '@testing-library/react';
import { Pressable, TextInput } from 'react-native';
import '.';

test('toggles a checkbox by the space bar, which still types spaces in fields', () => {
  const onPress = jest.fn();
  render(
    <Pressable role="checkbox" onPress={onPress}>
      <TextInput />
    </Pressable>,
  );
  const box = screen.getByRole('checkbox');
  expect(fireEvent.keyDown(box, { key: ' ' })).toBe(false);
  // A held key repeats `keydown`, which must not toggle the checkbox again.
  fireEvent.keyDown(box, { key: ' ', repeat: true });
  fireEvent.keyUp(box, { key: ' ' });
  expect(onPress).toHaveBeenCalledTimes(1);

  expect(fireEvent.keyDown(screen.getByRole('textbox'), { key: ' ' })).toBe(true);
  expect(onPress).toHaveBeenCalledTimes(1);
});
