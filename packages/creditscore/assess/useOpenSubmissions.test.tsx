/*
 * Checks what remains stored for a record, and which requests are sent, when its submission fails
 * in different ways. Each row of the table supplies an error and the submissions stored
 * beforehand. Errors that leave the outcome open should lead to a request for the record's
 * details; definite refusals should restore the earlier state.
 */
import { ApplicationContext, type ApplicationValue } from '@pelloq/application';
import { createTestNetwork } from '@pelloq/http/testing';
import { act, renderHook } from '@testing-library/react';
import { AxiosError, type AxiosResponse } from 'axios';
import { KEYS_OPEN_SUBMISSIONS } from '../service/keys';
import { ownStorage } from '../service/ownStorage';
import { evaluationUser, initUserInfo } from '../service/useUser';
import { type OpenSubmission, useOpenSubmissions } from './useOpenSubmissions';

const user = { ...initUserInfo, sysNo: 7 };
/**
 * Uses the same key and user as the rendered hook, so the test can prepare and inspect the hook's
 * own entries.
 */
const storage = ownStorage<OpenSubmission[]>(KEYS_OPEN_SUBMISSIONS, user);

/**
 * Both submissions share one ID and differ only in `explain`, which shows whether the earlier or
 * the latest one is stored at the end.
 */
const submissionOf = (explain: string): OpenSubmission => ({
  id: 76028,
  nodeCode: 'A',
  isInCenter: true,
  saving: { url: '/edit', data: { explain } },
});
const earlier = submissionOf('earlier');
const latest = submissionOf('latest');

const answered = (status: number) => new AxiosError('', undefined, undefined, undefined, { status } as AxiosResponse);

// A plain `Error` and status 401 count as refusals. A missing response and status 500 leave it
// unknown whether the record has changed.
test.each<[string, Error, OpenSubmission[], 'taken back' | 'left alone', OpenSubmission[]]>([
  ['refused', new Error('评价状态已变化'), [], 'left alone', []],
  ['refused, after an earlier one', new Error('评价状态已变化'), [earlier], 'left alone', [earlier]],
  ['sent with an expired sign-in', answered(401), [earlier], 'left alone', [earlier]],
  ['lost with its answer', new AxiosError('Network Error'), [], 'taken back', [latest]],
  ['lost, after an earlier one', new AxiosError('Network Error'), [earlier], 'taken back', [latest]],
  ['broken off by the service', answered(500), [], 'taken back', [latest]],
])('a record whose submission was %s', async (_, failure, before, outcome, remembered) => {
  // Has to run for each row, also with an empty list, because it replaces whatever the previous
  // row left behind.
  storage.write(before);
  const { requests, wrapper: Network } = createTestNetwork();
  const { result } = renderHook(useOpenSubmissions, {
    wrapper: ({ children }) => (
      <ApplicationContext value={{ config: {} } as ApplicationValue}>
        <Network>
          <evaluationUser.Loaded value={user}>{children}</evaluationUser.Loaded>
        </Network>
      </ApplicationContext>
    ),
  });
  const launch = jest.fn();
  await act(async () => void result.current.guard(latest, launch, () => Promise.reject(failure)).catch(() => {}));
  expect(launch).not.toHaveBeenCalled();
  // The exact list also rules out a save request after the one for the details.
  expect(requests.map(({ url }) => url)).toEqual(
    outcome === 'taken back' ? ['/assess/v1/assessResult/detail?id=76028'] : [],
  );
  expect(storage.read()).toEqual(remembered);
});
