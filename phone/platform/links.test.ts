import { openedOutside, startWithLink } from '../stand-ins/links';

function startApp() {
  // Both modules are loaded after the reset, so that `arrive` sends through the same emitter that
  // the fresh links module listens to.
  jest.resetModules();
  const links: typeof import('@pelloq/platform/links') = require('@pelloq/platform/links');
  const { DeviceEventEmitter }: typeof import('react-native') = require('react-native');
  return { ...links, arrive: (url: string) => DeviceEventEmitter.emit('url', { url }) };
}

test('each window of the app is told the link that opened it, and later ones go to who listens', async () => {
  const { getInitialLink, onLink, arrive } = startApp();
  expect(await getInitialLink()).toBeUndefined();

  // On Android the back key ends the window, and the app lives on.
  for (const link of ['vantrelo://open?a=1', 'vantrelo://open?a=2', 'vantrelo://open?a=2']) {
    // The last link comes twice: a new window has to be told even if its link equals the one
    // before.
    startWithLink(link);
    expect(await getInitialLink()).toBe(link);
  }

  const heard = jest.fn();
  const stop = onLink(heard);
  arrive('vantrelo://open?a=3');
  stop();
  arrive('vantrelo://open?a=4');
  expect(heard.mock.calls).toEqual([['vantrelo://open?a=3']]);
});

test('an address opens outside of the app', async () => {
  await startApp().openURL('https://pages.example');
  expect(openedOutside).toEqual(['https://pages.example']);
});
