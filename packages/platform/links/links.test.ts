type Links = typeof import('.');

/** A fresh start of the app in the same browser tab. */
function startApp(): Links {
  jest.resetModules();
  return require('.');
}

test('a link that started the app is given once, and the address of the page never', async () => {
  window.history.replaceState(null, '', '/?a=OPEN_URL');
  expect(await startApp().getInitialLink()).toBeUndefined();

  sessionStorage.setItem('phone-start', JSON.stringify({ link: 'app://open?a=1' }));
  const links = startApp();
  expect(await links.getInitialLink()).toBe('app://open?a=1');
  expect(await links.getInitialLink()).toBeUndefined();
  expect(await startApp().getInitialLink()).toBeUndefined();
});

test('links that arrive later reach the listeners until they end', () => {
  const links = startApp();
  const heard = jest.fn();
  const stop = links.onLink(heard);
  window.phone?.link('app://open?a=2');
  stop();
  window.phone?.link('app://open?a=3');
  expect(heard.mock.calls).toEqual([['app://open?a=2']]);
});
