/*
 * Exercises the store, its React hook and the type-checking JSON parser on the browser's
 * `localStorage`, which is emptied before each test. Store changes are wrapped in `act` where a
 * mounted component listens, so that React has re-rendered before the result is read.
 */
import { act, render, renderHook, screen } from '@testing-library/react';
import { createTypeCheckingJsonParser, KeyValueStorage, useKeyValue } from '.';

beforeEach(() => localStorage.clear());

test('notifies a listener only of changes to its own key, until it is removed', () => {
  const heard = jest.fn();
  const handle = KeyValueStorage.addListener('menu', heard);

  KeyValueStorage.setItem('other', '1');
  KeyValueStorage.setItem('menu', 'a');
  KeyValueStorage.setItem('menu', 'b');
  KeyValueStorage.removeItem('menu');
  // Finds nothing to remove, so it adds no fourth call to the list below.
  KeyValueStorage.removeItem('menu');
  handle.remove();
  KeyValueStorage.setItem('menu', 'c');

  expect(heard.mock.calls).toEqual([
    [[{ value: 'a' }], { insertions: [0], modifications: [], deletions: [] }],
    [[{ value: 'b' }], { insertions: [], modifications: [0], deletions: [] }],
    [[], { insertions: [], modifications: [], deletions: [0] }],
  ]);
});

test('notifies listeners of a change in another browser tab', () => {
  const { result } = renderHook(() => useKeyValue('menu', 'none'));
  // Bypasses the store, which therefore announces nothing. Browsers send the `storage` event only
  // to other documents, so the test dispatches it itself.
  localStorage.setItem('menu', 'theirs');
  act(() => {
    window.dispatchEvent(
      new StorageEvent('storage', { key: 'menu', oldValue: null, newValue: 'theirs', storageArea: localStorage }),
    );
  });
  expect(result.current[0]).toBe('theirs');
});

test('re-renders other components that read the same key', () => {
  // Replaced by the hook's setter when `Writer` renders, so that the test can write from outside
  // the component.
  let write = (_: string) => {};
  function Writer() {
    write = useKeyValue('name', '')[1];
    return null;
  }
  function Reader() {
    return <p>{useKeyValue('name', 'nobody')[0]}</p>;
  }
  render([<Writer key="writer" />, <Reader key="reader" />]);
  expect(screen.getByText('nobody')).toBeTruthy();
  act(() => write('Lin'));
  expect(screen.getByText('Lin')).toBeTruthy();
});

test('returns the default without storing it', () => {
  const { result } = renderHook(() =>
    useKeyValue('filter', '{"open":true}', createTypeCheckingJsonParser({ open: false })),
  );
  // The default passes through the parser like a stored string, so it arrives as an object.
  expect(result.current[0]).toEqual({ open: true });
  expect(KeyValueStorage.getAllKeys()).toEqual([]);
});

test('keeps the parsed object while the stored string is unchanged', () => {
  KeyValueStorage.setItem('list', '[1]');
  const { result, rerender } = renderHook(({ key }) => useKeyValue(key, '', text => JSON.parse(text) as number[]), {
    initialProps: { key: 'list' },
  });
  const first = result.current[0];
  rerender({ key: 'list' });
  // An equal string still notifies the listeners, but must not be parsed again: that would create
  // a new array and fail `toBe`.
  act(() => KeyValueStorage.setItem('list', '[1]'));
  expect(result.current[0]).toBe(first);

  act(() => KeyValueStorage.setItem('list', '[1,2]'));
  expect(result.current[0]).toEqual([1, 2]);
  // A new key has to replace the kept value even though the store didn't change.
  rerender({ key: 'missing' });
  expect(result.current[0]).toBeUndefined();
});

/**
 * Example for the cases below, with a primitive, a list whose one entry is the model for all
 * entries, and a nested object.
 */
const card = { name: '', apps: [{ id: 0 }], owner: { name: '' } };

// 'unchanged' means that the stored value itself is expected. In the case of wrong list entries,
// null, 'x' and [] are dropped, while { id: [] } only loses its field and stays as {}.
test.each([
  ['a matching object', { name: '常用', apps: [{ id: 1 }], owner: { name: '张三' } }, 'unchanged'],
  ['primitive values of another type, and unknown fields', { name: 7, apps: [{ id: '1', more: [{}] }] }, 'unchanged'],
  ['an empty object', {}, 'unchanged'],
  ['fields with the wrong structure', { name: {}, apps: { id: 1 }, owner: [] }, {}],
  [
    'list entries with the wrong structure',
    { apps: [null, 'x', { id: 1 }, [], { id: [] }] },
    { apps: [{ id: 1 }, {}] },
  ],
  ['null fields', { name: null, apps: null, owner: { name: null } }, { owner: {} }],
  ['a list instead of an object', [card], undefined],
  ['a string instead of an object', 'x', undefined],
  ['null', null, undefined],
])('removes stored values that differ from the example: %s', (_case, stored, parsed) => {
  expect(createTypeCheckingJsonParser<unknown>(card)(JSON.stringify(stored))).toEqual(
    parsed === 'unchanged' ? stored : parsed,
  );
});

// undefined is replaced by the text 'null', which parses to null and is rejected as no object. The
// cut-off '{"name":' makes `JSON.parse` throw.
test.each([undefined, '', '{"name":'])('returns undefined for invalid JSON such as %j', text => {
  expect(createTypeCheckingJsonParser(card)(text)).toBeUndefined();
});
