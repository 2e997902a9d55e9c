/*
 * Checks how two screens share one value through `createSharedDataHooks` and `withSharedData`.
 * Each load adds a function to `responses`, with which the test answers that request later, so the
 * array's length is the number of requests sent. Signing in and out is done by writing the token
 * to the storage.
 */
import { VisibilityProvider } from '@pelloq/hooks';
import { KEYS_USER_TOKEN } from '@pelloq/http/session';
import { KeyValueStorage, useKeyValue } from '@pelloq/platform/storage';
import { act, fireEvent, render, screen } from '@testing-library/react';
import { createSharedDataHooks } from './shared-data';
import { withSharedData } from './with-shared-data';

const signIn = (accToken: string) => KeyValueStorage.setItem(KEYS_USER_TOKEN, JSON.stringify({ accToken }));

type Respond = (company?: string) => void;

/** Opens two screens that need the user's company. `show` sets whether the second one is visible. */
function openScreens() {
  const responses: Respond[] = [];
  const company = createSharedDataHooks(() => {
    const [value] = useKeyValue('COMPANY');
    const load = () =>
      new Promise<void>((resolve, reject) => {
        // No argument rejects the request, an empty string resolves it without storing a value,
        // and a name is stored before the request resolves.
        responses.push(name => {
          if (name === undefined) return reject(new Error('服务繁忙'));
          if (name) KeyValueStorage.setItem('COMPANY', name);
          resolve();
        });
      });
    return { value, load };
  }, '');
  // `useValue` throws without a loaded value, so the text can only be rendered inside the wrapper.
  const Company = withSharedData(company, () => <p>{`公司：${company.useValue()}`}</p>);
  const getScreens = (shown: boolean) => (
    <>
      <Company />
      <VisibilityProvider when={shown}>
        <Company />
      </VisibilityProvider>
    </>
  );
  const { rerender } = render(getScreens(true));
  return { responses, company, show: (shown: boolean) => rerender(getScreens(shown)) };
}

beforeEach(() => localStorage.clear());

test('opens screens once their value has loaded, with one request for both, and requests it again after a failure', async () => {
  signIn('T1');
  const { responses, show } = openScreens();
  expect(responses).toHaveLength(1);
  await act(async () => responses[0]());
  expect(screen.getAllByText('服务繁忙')).toHaveLength(2);

  // Only the second screen is hidden and shown again. Its return to sight triggers the new
  // request, because the value is still missing.
  show(false);
  show(true);
  expect(responses).toHaveLength(2);
  // The request succeeds but leaves the value missing, so the screens stay closed and offer a
  // button that loads again.
  await act(async () => responses[1](''));
  fireEvent.click(screen.getAllByRole('button')[0]);
  expect(responses).toHaveLength(3);
  expect(screen.queryByText(/公司/)).toBeNull();
  await act(async () => responses[2]('恒泽建材'));
  expect(screen.getAllByText('公司：恒泽建材')).toHaveLength(2);
});

test('keeps an open screen when the value is removed, but not for the next user', async () => {
  signIn('T1');
  const { responses } = openScreens();
  await act(async () => responses[0]('恒泽建材'));
  // Removing the value makes it missing again, which sends the second request. The open screens
  // keep the old name, even when that request fails.
  act(() => KeyValueStorage.removeItem('COMPANY'));
  expect(screen.getAllByText('公司：恒泽建材')).toHaveLength(2);
  await act(async () => responses[1]());
  expect(screen.getAllByText('公司：恒泽建材')).toHaveLength(2);
  await act(async () => signIn('T2'));
  expect(screen.queryByText(/公司/)).toBeNull();
});

test('sends a new request for the next user, and none while signed out', async () => {
  const { responses } = openScreens();
  // While signed out, the value is the empty `signedOutValue`, so the screens open without a
  // request.
  expect(screen.getAllByText('公司：')).toHaveLength(2);
  act(() => signIn('T1'));
  act(() => KeyValueStorage.removeItem(KEYS_USER_TOKEN));
  // The request for T1 is still unanswered, but it isn't shared with T2, whose sign-in differs.
  await act(async () => signIn('T2'));
  expect(responses).toHaveLength(2);
});
