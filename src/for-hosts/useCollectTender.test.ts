/*
 * Checks chunked removal against a fake network whose requests the test answers by hand.
 */
import { createTestNetwork } from '@pelloq/http/testing';
import { useEmitter } from '@pelloq/ui-kit/emitter';
import { act, renderHook } from '@testing-library/react';
import { TENDER_COLLECT_CHANGE } from '../tenders/favouriteState';
import { useCollectTender } from './useCollectTender';

/**
 * With chunks of 20, these make three: 0 to 19, 20 to 39 and 40 to 44.
 */
const ids = Array.from({ length: 45 }, (_, index) => index);

test('removes many favourites in chunks and stops at the first error', async () => {
  const { requests, wrapper } = createTestNetwork();
  const listener = jest.fn();
  const { result } = renderHook(
    () => {
      useEmitter(TENDER_COLLECT_CHANGE, listener);
      return useCollectTender();
    },
    { wrapper },
  );
  const settled = jest.fn();
  const answer = (body: object) => act(async () => requests.at(-1)?.respond(body));

  // `void` keeps `act` from waiting for the removal, which can't finish before the answers below.
  await act(async () => void result.current.remove(ids).then(settled));
  await answer({ success: true });
  expect(requests.at(-1)?.body).toEqual({ idList: ids.slice(20, 40) });
  await answer({ success: false, desc: '服务繁忙' });
  expect(settled.mock.calls).toEqual([[{ success: [ids.slice(0, 20)], desc: '服务繁忙' }]]);
  // The third chunk is not sent after the error.
  expect(requests).toHaveLength(2);
  // Listeners are told once per call, not once per chunk.
  expect(listener).toHaveBeenCalledTimes(1);
});
