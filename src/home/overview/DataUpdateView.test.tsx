/*
 * Checks when DataUpdateView uses the stored copy, when it loads new data and what it writes back.
 * The tests put records into the real storage keys, render the view and then look at the callback
 * and the storage. The clock is frozen, so the age of a record is exact to the millisecond.
 */
import { KeyValueStorage } from '@pelloq/platform/storage';
import { act, render } from '@testing-library/react';
import { DataUpdateStrategy, DataUpdateView } from './DataUpdateView';

const now = Date.now();
const { ALWAYS_LOCAL, ALWAYS_UPDATE, EXPIRED_DURATION } = DataUpdateStrategy;

// Date.now() in the view returns the same value as `now` here, without which the case at exactly
// 60 seconds would be unreliable.
beforeAll(() => jest.useFakeTimers({ now }));
// A record left by an earlier case would otherwise count as a stored copy.
beforeEach(() => {
  for (const key of KeyValueStorage.getAllKeys()) KeyValueStorage.removeItem(key);
});

/**
 * Writes the two entries that the view reads, the data and its time, both as JSON. The age is in
 * milliseconds.
 */
const store = (record: unknown, age = 0) => {
  KeyValueStorage.setItem('figures', JSON.stringify(record));
  KeyValueStorage.setItem('figures_timestamp', JSON.stringify(now - age));
};

// The lifetime is in seconds and the age in milliseconds: 60 * 1000 = 60,000, so a record aged
// 60,001 has expired and one aged 60,000 has not. In the last case the lifetime falls back to 0,
// which turns expiry off.
test.each([
  ['nothing is stored', undefined, ALWAYS_LOCAL, undefined, 'fresh'],
  ['a record is stored', 0, ALWAYS_LOCAL, undefined, 'kept'],
  ['a record is stored but always has to be updated', 0, ALWAYS_UPDATE, undefined, 'fresh'],
  ['the record has expired', 60_001, EXPIRED_DURATION, 60, 'fresh'],
  ['the record has not expired yet', 60_000, EXPIRED_DURATION, 60, 'kept'],
  ['an old record has no expiry time', 1e9, EXPIRED_DURATION, undefined, 'kept'],
])('uses the right data when %s', async (_, age, updateStrategy, expiredDuration, outcome) => {
  // Compares with undefined because an age of 0 stands for a record stored just now.
  if (age !== undefined) store('kept', age);
  const onDataChange = jest.fn();
  const view = {
    storageKey: 'figures',
    like: '',
    onLoadData: async () => 'fresh',
    onDataChange,
    updateStrategy,
    expiredDuration,
  };
  // The async act waits for the load and the state updates that follow it.
  await act(async () => render(<DataUpdateView {...view} />));

  // Comparing the whole list of calls also proves that the stored copy isn't reported before the
  // fresh one.
  expect(onDataChange.mock.calls).toEqual([[outcome]]);
  expect(KeyValueStorage.getItem('figures')).toBe(`"${outcome}"`);
});

test('stores the given data and passes the previously stored data to onDataChange', async () => {
  store('before');
  const onDataChange = jest.fn();
  const onLoadData = jest.fn();
  const view = { storageKey: 'figures', like: '', data: 'given', shouldSaveData: true, onDataChange, onLoadData };
  await act(async () => render(<DataUpdateView {...view} />));

  expect(KeyValueStorage.getItem('figures')).toBe('"given"');
  // The view still holds the value read during the render, although the new one has been written
  // by then.
  expect(onDataChange).toHaveBeenCalledWith('before');
  expect(onLoadData).not.toHaveBeenCalled();
});

test('ignores a failed load and loads again after extraKey has changed', async () => {
  const onDataChange = jest.fn();
  // The first load fails and later ones succeed, so the second render shows that a failure doesn't
  // block another attempt.
  const onLoadData = jest.fn().mockRejectedValueOnce(new Error()).mockResolvedValue('fresh');
  const view = { storageKey: 'figures', like: '', onLoadData, onDataChange };
  const { rerender } = await act(async () => render(<DataUpdateView {...view} extraKey="1" />));
  expect(KeyValueStorage.getItem('figures')).toBeUndefined();
  expect(onDataChange).not.toHaveBeenCalled();

  // The new extraKey is what runs the check again. As nothing was stored after the failure, the
  // view has to load.
  await act(async () => rerender(<DataUpdateView {...view} extraKey="2" />));
  expect(onDataChange.mock.calls).toEqual([['fresh']]);
});
