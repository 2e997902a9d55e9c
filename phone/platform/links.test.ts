import { openedOutside, startWithLink } from '../stand-ins/links';

function startApp() {
  jest.resetModules();
  const links: typeof import('@pelloq/platform/links') = require('@pelloq/platform/links');
  const { DeviceEventEmitter }: typeof import('react-native') = require('react-native');
  return { ...links, arrive: (url: string) => DeviceEventEmitter.emit('url', { url }) };
}

test('a link that starts the app is given once, and later ones to who listens', async () => {
  expect(await startApp().getInitialLink()).toBeUndefined();

  startWithLink('vantrelo://open?a=1');
  const { getInitialLink, onLink, arrive } = startApp();
  expect(await getInitialLink()).toBe('vantrelo://open?a=1');
  expect(await getInitialLink()).toBeUndefined();

  const heard = jest.fn();
  const stop = onLink(heard);
  arrive('vantrelo://open?a=2');
  stop();
  arrive('vantrelo://open?a=3');
  expect(heard.mock.calls).toEqual([['vantrelo://open?a=2']]);
});

test('an address opens outside of the app', async () => {
  await startApp().openURL('https://pages.example');
  expect(openedOutside).toEqual(['https://pages.example']);
});
