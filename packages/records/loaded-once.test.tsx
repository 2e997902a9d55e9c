/*
 * Runs `loadedOnce` and `withLoaded` with two screens that need the same stored company. Each call
 * of the loader adds a function to `answers`, through which a test settles that request by hand;
 * the length of `answers` therefore tells how often the value was asked for. Signing in and out is
 * done by writing or removing the stored token.
 */
import { InSight } from '@pelloq/hooks';
import { KEYS_USER_TOKEN } from '@pelloq/http/session';
import { KeyValueStorage, useKeyValue } from '@pelloq/platform/storage';
import { act, fireEvent, render, screen } from '@testing-library/react';
import { loadedOnce } from './loaded-once';
import { withLoaded } from './with-loaded';

const signIn = (accToken: string) => KeyValueStorage.setItem(KEYS_USER_TOKEN, JSON.stringify({ accToken }));

type Answer = (company?: string) => void;

/** Two screens that go by the user's company, of which `shown` can be seen. */
function openScreens() {
  const answers: Answer[] = [];
  const company = loadedOnce(() => {
    const [value] = useKeyValue('COMPANY');
    const load = () =>
      new Promise<void>((resolve, reject) => {
        // Has three outcomes: no argument rejects, an empty string resolves without storing a
        // company, and a name is stored before the promise resolves.
        answers.push(name => {
          if (name === undefined) return reject(new Error('服务繁忙'));
          if (name) KeyValueStorage.setItem('COMPANY', name);
          resolve();
        });
      });
    return { value, load };
  }, '');
  const Company = withLoaded(company, () => <p>{`公司：${company.useValue()}`}</p>);
  const draw = (shown: boolean) => (
    <>
      <Company />
      <InSight when={shown}>
        <Company />
      </InSight>
    </>
  );
  const { rerender } = render(draw(true));
  return { answers, company, show: (shown: boolean) => rerender(draw(shown)) };
}

// The token and company are stored values; left over, they would sign a user in for the last test,
// which starts with nobody.
beforeEach(() => localStorage.clear());

test('screens begin with what they need, which is asked for once, and again after a failure', async () => {
  signIn('T1');
  const { answers, show } = openScreens();
  expect(answers).toHaveLength(1);
  await act(async () => answers[0]());
  // Both screens wait for the one shared request, so its failure shows in both.
  expect(screen.getAllByText('服务繁忙')).toHaveLength(2);

  show(false);
  // Coming back into sight with the value still missing asks again. The screen that stayed in
  // sight doesn't, hence two requests and not three.
  show(true);
  expect(answers).toHaveLength(2);
  // This request succeeds but brings no company, so the screens still can't begin and offer a
  // button to ask again.
  await act(async () => answers[1](''));
  fireEvent.click(screen.getAllByRole('button')[0]);
  expect(answers).toHaveLength(3);
  expect(screen.queryByText(/公司/)).toBeNull();
  await act(async () => answers[2]('恒泽建材'));
  expect(screen.getAllByText('公司：恒泽建材')).toHaveLength(2);
});

test('a screen that has begun stays when the value is lost, but not for the next user', async () => {
  signIn('T1');
  const { answers } = openScreens();
  await act(async () => answers[0]('恒泽建材'));
  // Losing the value while signed in makes it missing again, which starts the second request that
  // is rejected below.
  act(() => KeyValueStorage.removeItem('COMPANY'));
  expect(screen.getAllByText('公司：恒泽建材')).toHaveLength(2);
  await act(async () => answers[1]());
  expect(screen.getAllByText('公司：恒泽建材')).toHaveLength(2);
  await act(async () => signIn('T2'));
  expect(screen.queryByText(/公司/)).toBeNull();
});

test("an answer for the last user isn't waited for, and nobody needs none", async () => {
  const { answers } = openScreens();
  // While nobody is signed in, the value is the `''` given to `loadedOnce`, so the screens begin
  // without a request.
  expect(screen.getAllByText('公司：')).toHaveLength(2);
  act(() => signIn('T1'));
  act(() => KeyValueStorage.removeItem(KEYS_USER_TOKEN));
  await act(async () => signIn('T2'));
  // The first user's request is still pending here. It isn't shared with the second user, who gets
  // a request of their own.
  expect(answers).toHaveLength(2);
});
