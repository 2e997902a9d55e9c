/**
 * Tests that the start link is handed out once and that later links reach listeners until they
 * unsubscribe. Each `startApp` call loads the modules afresh, so their state is lost as in a
 * restart, while `sessionStorage` survives. That is why the first test restarts once more at its
 * end: a link already taken must not come back from the storage.
 */
type Links = typeof import('.');

/** Simulates restarting the app in the same browser tab. */
function startApp(): Links {
  jest.resetModules();
  return require('.');
}

test('returns the link that started the app once, but never the URL of the page', async () => {
  window.history.replaceState(null, '', '/?a=OPEN_URL');
  expect(await startApp().getInitialLink()).toBeUndefined();

  sessionStorage.setItem('phone-start', JSON.stringify({ link: 'app://open?a=1' }));
  const links = startApp();
  expect(await links.getInitialLink()).toBe('app://open?a=1');
  expect(await links.getInitialLink()).toBeUndefined();
  expect(await startApp().getInitialLink()).toBeUndefined();
});

test('notifies listeners of later links until they unsubscribe', () => {
  const links = startApp();
  const heard = jest.fn();
  const stop = links.onIncomingLink(heard);
  window.phone?.link('app://open?a=2');
  stop();
  window.phone?.link('app://open?a=3');
  expect(heard.mock.calls).toEqual([['app://open?a=2']]);
});
