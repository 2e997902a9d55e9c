/*
 * Checks that `mergeProps` takes only undefined as missing, so an empty title replaces its
 * default.
 */
import { mergeProps } from './props';

test('keeps the default of an undefined prop, but not of an empty one', () => {
  const props: { selected?: string[]; title?: string; id: number } = { selected: undefined, title: '', id: 0 };
  expect(mergeProps({ selected: [], title: '请选择' }, props)).toEqual({ selected: [], title: '', id: 0 });
});
