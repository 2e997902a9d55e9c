/*
 * Runs `submitAndLaunch` with a `submit` that always rejects, and checks whether a revert is
 * attempted and which submission stays stored. The hook stores the new submission before
 * submitting, so a rejected one has to be replaced by its predecessor, while an uncertain one must
 * stay until a revert succeeds. The rows cover both cases, with and without an earlier submission.
 */
import { ApplicationContext, type ApplicationValue } from '@pelloq/application';
import { createTestNetwork } from '@pelloq/http/testing';
import { act, renderHook } from '@testing-library/react';
import { AxiosError, type AxiosResponse } from 'axios';
import { createUserStorage } from '../service/createUserStorage';
import { KEYS_OPEN_SUBMISSIONS } from '../service/keys';
import { evaluationServiceUserData, initUserInfo } from '../service/useUser';
import { type RevertibleSubmission, useRevertSubmissionsOnFailure } from './useRevertSubmissionsOnFailure';

const user = { ...initUserInfo, sysNo: 7 };
const storage = createUserStorage<RevertibleSubmission[]>(KEYS_OPEN_SUBMISSIONS, user);

const createSubmission = (explain: string): RevertibleSubmission => ({
  id: 76028,
  nodeCode: 'A',
  isInCenter: true,
  saving: { url: '/edit', data: { explain } },
});
/**
 * Both have ID 76028, so storing one replaces the other, and the list never holds both.
 */
const earlier = createSubmission('earlier');
const latest = createSubmission('latest');

/**
 * Only the status matters to the hook: 401 is below 500 and counts as rejected, while 500 means
 * that the record may have changed.
 */
const createHttpError = (status: number) =>
  new AxiosError('', undefined, undefined, undefined, { status } as AxiosResponse);

// In the second row, `latest` first replaces `earlier`, then the plain `Error` marks the record as
// unchanged and `earlier` is put back. In the first row there is no predecessor, so the entry is
// just removed.
test.each<[string, Error, RevertibleSubmission[], 'reverted' | 'unchanged', RevertibleSubmission[]]>([
  ['answered with an error', new Error('评价状态已变化'), [], 'unchanged', []],
  ['answered with an error, after an earlier one', new Error('评价状态已变化'), [earlier], 'unchanged', [earlier]],
  ['sent with an expired sign-in', createHttpError(401), [earlier], 'unchanged', [earlier]],
  ['sent without a response', new AxiosError('Network Error'), [], 'reverted', [latest]],
  ['sent without a response, after an earlier one', new AxiosError('Network Error'), [earlier], 'reverted', [latest]],
  ['answered with a server error', createHttpError(500), [], 'reverted', [latest]],
])('reverts or keeps a submission that was %s', async (_, failure, storedBefore, outcome, storedAfter) => {
  storage.write(storedBefore);
  const { requests, wrapper: Network } = createTestNetwork();
  const { result } = renderHook(useRevertSubmissionsOnFailure, {
    wrapper: ({ children }) => (
      <ApplicationContext value={{ config: {} } as ApplicationValue}>
        <Network>
          <evaluationServiceUserData.Loaded value={user}>{children}</evaluationServiceUserData.Loaded>
        </Network>
      </ApplicationContext>
    ),
  });
  const launch = jest.fn();
  // The hook rethrows the submission error after its cleanup, so the rejection is caught here to
  // let the assertions run.
  await act(
    async () => void result.current.submitAndLaunch(latest, launch, () => Promise.reject(failure)).catch(() => {}),
  );
  // A rejected `submit` skips the launch, whatever the kind of error.
  expect(launch).not.toHaveBeenCalled();
  // Every revert begins by requesting the details, so this request shows that one was attempted.
  expect(requests.map(({ url }) => url)).toEqual(
    outcome === 'reverted' ? ['/assess/v1/assessResult/detail?id=76028'] : [],
  );
  // `latest` remains in the reverted rows because a revert that fails midway doesn't forget its
  // submission, which leaves it for `revertAll`.
  expect(storage.read()).toEqual(storedAfter);
});
