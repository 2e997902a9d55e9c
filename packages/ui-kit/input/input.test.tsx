/*
 * Drives the input components through DOM events and checks both what the field shows and what the
 * caller receives. The two can differ, so the length tests wrap `TextArea` in a small component
 * that passes the value back as a real form would.
 */
import { fireEvent, render, screen } from '@testing-library/react';
import { useState } from 'react';
import { PriceInput, SearchBar, TextArea, TextInput } from '.';

/**
 * Replaces the whole text in one event. `getByRole` throws unless exactly one text box is
 * rendered.
 */
const type = (text: string) => fireEvent.change(screen.getByRole('textbox'), { target: { value: text } });

test('shows the clear button only if there is text, clears the input and notifies the caller', () => {
  const onRequestClear = jest.fn();
  const onChangeText = jest.fn();
  const view = render(<TextInput value="" onChangeText={onChangeText} />);
  expect(screen.queryByRole('button')).toBeNull();

  view.rerender(<TextInput value="abc" onChangeText={onChangeText} onRequestClear={onRequestClear} />);
  fireEvent.click(screen.getByRole('button', { name: '清除' }));
  // The field is empty although the caller still passes 'abc', so the input clears itself without
  // waiting for a new value.
  expect(screen.getByRole<HTMLInputElement>('textbox').value).toBe('');
  expect(onRequestClear).toHaveBeenCalledTimes(1);
  expect(onChangeText).not.toHaveBeenCalled();
});

test('submits a search with the return key and, if enabled, after clearing the input', () => {
  // Both callbacks write to one list, so their order is checked too.
  const calls: string[] = [];
  render(
    <SearchBar
      emptySubmitEditing
      onChangeText={text => calls.push(`change ${text}`)}
      onSubmitEditing={text => calls.push(`submit ${text}`)}
    />,
  );
  type('桥梁');
  fireEvent.keyDown(screen.getByRole('textbox'), { key: 'Enter' });
  type('');
  expect(calls).toEqual(['change 桥梁', 'submit 桥梁', 'change ', 'submit ']);
});

test('renders a search bar that opens another screen as a button', () => {
  const open = jest.fn();
  render(<SearchBar placeholder="搜索项目" onPressByDisableEditor={open} />);
  expect(screen.queryByRole('textbox')).toBeNull();
  fireEvent.click(screen.getByText('搜索项目'));
  expect(open).toHaveBeenCalledTimes(1);
});

test('truncates a long text, but never splits an emoji', () => {
  function Remark() {
    const [remark, setRemark] = useState('');
    return <TextArea value={remark} onChangeValue={setRemark} maxLength={5} />;
  }
  render(<Remark />);
  type('12345678');
  expect(screen.getByText('5/5')).toBeTruthy();
  // The emoji takes two code units, which makes 6 in total. A cut at 5 would leave half of it, so
  // that half is dropped as well and 4 remain.
  type('1234😀');
  expect(screen.getByRole<HTMLTextAreaElement>('textbox').value).toBe('1234');
});

test('lets letters of an unfinished character exceed the limit in the input, but not in the value', () => {
  // Mirrors the state of the component, so the test can compare the form's value with the
  // displayed text.
  let formValue = '已核对';
  function Remark() {
    const [remark, setRemark] = useState(formValue);
    formValue = remark;
    return <TextArea value={remark} onChangeValue={setRemark} maxLength={5} />;
  }
  render(<Remark />);
  const field = screen.getByRole<HTMLTextAreaElement>('textbox');
  // Marks the input event as part of a composition. Without the flag, the surplus letters would be
  // cut at once.
  const compose = (text: string) => fireEvent.input(field, { target: { value: text }, isComposing: true });
  // Has 8 characters: the field keeps them all, while the form gets the first 5.
  compose('已核对zhong');
  expect([field.value, formValue]).toEqual(['已核对zhong', '已核对zh']);
  compose('已核对中');
  fireEvent.compositionEnd(field);
  expect([field.value, formValue]).toEqual(['已核对中', '已核对中']);
  compose('已核对中国人');
  expect([field.value, formValue]).toEqual(['已核对中国人', '已核对中国']);
  // Ending the composition removes the surplus, so the field falls back to the form's value.
  fireEvent.compositionEnd(field);
  expect(field.value).toBe('已核对中国');
});

test('rejects a delimiter that could be part of a number', () => {
  // React logs errors thrown while rendering, which would clutter the test output.
  jest.spyOn(console, 'error').mockImplementation(() => undefined);
  expect(() => render(<PriceInput delimiter="a" />)).toThrow("分隔符不能包含数字、字母、'.'");
});
