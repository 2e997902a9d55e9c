import { KeyValueStorage } from '@pelloq/platform/storage';
import { act, render } from '@testing-library/react';
import { DataUpdateStrategy, DataUpdateView } from './DataUpdateView';

const now = Date.now();
const { ALWAYS_LOCAL, ALWAYS_UPDATE, EXPIRED_DURATION } = DataUpdateStrategy;

beforeAll(() => jest.useFakeTimers({ now }));
beforeEach(() => {
  for (const key of KeyValueStorage.getAllKeys()) KeyValueStorage.removeItem(key);
});

const keep = (record: unknown, age = 0) => {
  KeyValueStorage.setItem('figures', JSON.stringify(record));
  KeyValueStorage.setItem('figures_timestamp', JSON.stringify(now - age));
};

test.each([
  ['nothing is kept', undefined, ALWAYS_LOCAL, undefined, 'fresh'],
  ['a record is kept', 0, ALWAYS_LOCAL, undefined, 'kept'],
  ['a record is kept but never good enough', 0, ALWAYS_UPDATE, undefined, 'fresh'],
  ['the record is too old', 60_001, EXPIRED_DURATION, 60, 'fresh'],
  ['the record is young enough', 60_000, EXPIRED_DURATION, 60, 'kept'],
  ['no age is too old', 1e9, EXPIRED_DURATION, undefined, 'kept'],
])('when %s', async (_, age, updateStrategy, expiredDuration, outcome) => {
  if (age !== undefined) keep('kept', age);
  const onDataChange = jest.fn();
  const view = {
    storageKey: 'figures',
    like: '',
    onLoadData: async () => 'fresh',
    onDataChange,
    updateStrategy,
    expiredDuration,
  };
  await act(async () => render(<DataUpdateView {...view} />));

  expect(onDataChange.mock.calls).toEqual([[outcome]]);
  expect(KeyValueStorage.getItem('figures')).toBe(`"${outcome}"`);
});

test('a given record is kept for the next time; the one kept until then is handed over', async () => {
  keep('before');
  const onDataChange = jest.fn();
  const onLoadData = jest.fn();
  const view = { storageKey: 'figures', like: '', data: 'given', shouldSaveData: true, onDataChange, onLoadData };
  await act(async () => render(<DataUpdateView {...view} />));

  expect(KeyValueStorage.getItem('figures')).toBe('"given"');
  expect(onDataChange).toHaveBeenCalledWith('before');
  expect(onLoadData).not.toHaveBeenCalled();
});

test('a load that fails keeps and tells nothing; another key decides anew', async () => {
  const onDataChange = jest.fn();
  const onLoadData = jest.fn().mockRejectedValueOnce(new Error()).mockResolvedValue('fresh');
  const view = { storageKey: 'figures', like: '', onLoadData, onDataChange };
  const { rerender } = await act(async () => render(<DataUpdateView {...view} extraKey="1" />));
  expect(KeyValueStorage.getItem('figures')).toBeUndefined();
  expect(onDataChange).not.toHaveBeenCalled();

  await act(async () => rerender(<DataUpdateView {...view} extraKey="2" />));
  expect(onDataChange.mock.calls).toEqual([['fresh']]);
});
