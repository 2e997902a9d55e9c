import { openedExternally, setInitialLink } from '../mocks/links';

function startApp() {
  jest.resetModules();
  const links: typeof import('@pelloq/platform/links') = require('@pelloq/platform/links');
  const { DeviceEventEmitter, Platform }: typeof import('react-native') = require('react-native');
  return { ...links, Platform, arrive: (url: string) => DeviceEventEmitter.emit('url', { url }) };
}

test('returns the link that opened each activity and sends later links to listeners', async () => {
  const { getInitialLink, onIncomingLink, arrive } = startApp();
  expect(await getInitialLink()).toBeUndefined();

  // On Android, the back key closes the activity, but the app's process keeps running.
  for (const link of ['vantrelo://open?a=1', 'vantrelo://open?a=2', 'vantrelo://open?a=2']) {
    setInitialLink(link);
    expect(await getInitialLink()).toBe(link);
  }

  const heard = jest.fn();
  const stop = onIncomingLink(heard);
  arrive('vantrelo://open?a=3');
  stop();
  arrive('vantrelo://open?a=4');
  expect(heard.mock.calls).toEqual([['vantrelo://open?a=3']]);
});

test.each(['android', 'ios'] as const)('opens a URL in another app on %s', async system => {
  const { openURL, Platform } = startApp();
  jest.replaceProperty(Platform, 'OS', system);
  await openURL('https://files.example/招标 1.pdf?sign=a%2Bb#2');
  expect(openedExternally.splice(0)).toEqual([
    `https://files.example/${encodeURIComponent('招标 1.pdf')}?sign=a%2Bb#2`,
  ]);
});
