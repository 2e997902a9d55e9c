/*
 * Follows the stored configuration through two loads, one on mount and one after a return to the
 * foreground, with a test network that lets the test answer each request by hand.
 */
import { createTestNetwork } from '@pelloq/http/testing';
import { KeyValueStorage } from '@pelloq/platform/storage';
import { act, renderHook, waitFor } from '@testing-library/react';
import { useRemoteConfig } from './remoteConfig';

const served = (entries: Record<string, string>) => ({
  success: true,
  data: Object.fromEntries(Object.entries(entries).map(([name, value]) => [name, { value }])),
});

test('replaces the whole stored configuration, but ignores an invalid one', async () => {
  const { requests, wrapper } = createTestNetwork();
  const { result } = renderHook(() => useRemoteConfig(true), { wrapper });
  expect(result.current).toMatchObject({ authAgreement: 0, tenderManagerTabs: null });

  await waitFor(() => expect(requests).toHaveLength(1));
  await act(async () => requests[0].respond(served({ authAgreement: '1' })));
  // `toEqual` also proves that the defaults are gone: a leftover `tenderManagerTabs: null` would
  // fail here.
  expect(result.current).toEqual({ authAgreement: 1 });

  act(() => window.phone?.background(1000));
  await waitFor(() => expect(requests).toHaveLength(2));
  // One unparsable entry rejects the whole response before anything is stored, so the valid "0" is
  // dropped too and `authAgreement` stays 1.
  await act(async () => requests[1].respond(served({ authAgreement: '0', agreement: 'not JSON' })));
  expect(result.current).toEqual({ authAgreement: 1 });
  expect(KeyValueStorage.getItem('kelbrin-common-config')).toBe('{"authAgreement":1}');
});
