import { mergeProps } from './props';

test('an unset prop leaves its default, an empty one does not', () => {
  const props: { selected?: string[]; title?: string; id: number } = { selected: undefined, title: '', id: 0 };
  expect(mergeProps({ selected: [], title: '请选择' }, props)).toEqual({ selected: [], title: '', id: 0 });
});
