import { fireEvent, render, screen } from '@testing-library/react';
import { useState } from 'react';
import { PriceInput, SearchBar, TextArea, TextInput } from '.';

const type = (text: string) => fireEvent.change(screen.getByRole('textbox'), { target: { value: text } });

test('the clear control shows for a text only, empties the field and tells the caller', () => {
  const onRequestClear = jest.fn();
  const onChangeText = jest.fn();
  const view = render(<TextInput value="" onChangeText={onChangeText} />);
  expect(screen.queryByRole('button')).toBeNull();

  view.rerender(<TextInput value="abc" onChangeText={onChangeText} onRequestClear={onRequestClear} />);
  fireEvent.click(screen.getByRole('button', { name: '清除' }));
  expect(screen.getByRole<HTMLInputElement>('textbox').value).toBe('');
  expect(onRequestClear).toHaveBeenCalledTimes(1);
  expect(onChangeText).not.toHaveBeenCalled();
});

test('a search bar submits the return key, and an emptied field when asked to', () => {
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

test('a search bar that opens a search elsewhere takes no text', () => {
  const open = jest.fn();
  render(<SearchBar placeholder="搜索项目" onPressByDisableEditor={open} />);
  expect(screen.queryByRole('textbox')).toBeNull();
  fireEvent.click(screen.getByText('搜索项目'));
  expect(open).toHaveBeenCalledTimes(1);
});

test('a text area cuts what is too long, but no emoji in two', () => {
  function Remark() {
    const [remark, setRemark] = useState('');
    return <TextArea value={remark} onChangeValue={setRemark} maxLength={5} />;
  }
  render(<Remark />);
  type('12345678');
  expect(screen.getByText('5/5')).toBeTruthy();
  type('1234😀');
  expect(screen.getByRole<HTMLTextAreaElement>('textbox').value).toBe('1234');
});

test('letters that a sign is composed of may pass the limit in the field, what the form holds may not', () => {
  let held = '已核对';
  function Remark() {
    const [remark, setRemark] = useState(held);
    held = remark;
    return <TextArea value={remark} onChangeValue={setRemark} maxLength={5} />;
  }
  render(<Remark />);
  const field = screen.getByRole<HTMLTextAreaElement>('textbox');
  const compose = (text: string) => fireEvent.input(field, { target: { value: text }, isComposing: true });
  compose('已核对zhong');
  expect([field.value, held]).toEqual(['已核对zhong', '已核对zh']);
  compose('已核对中');
  fireEvent.compositionEnd(field);
  expect([field.value, held]).toEqual(['已核对中', '已核对中']);
  compose('已核对中国人');
  expect([field.value, held]).toEqual(['已核对中国人', '已核对中国']);
  fireEvent.compositionEnd(field);
  expect(field.value).toBe('已核对中国');
});

test('a price input refuses a delimiter that could be part of a number', () => {
  jest.spyOn(console, 'error').mockImplementation(() => undefined);
  expect(() => render(<PriceInput delimiter="a" />)).toThrow("分隔符不能包含数字、字母、'.'");
});
