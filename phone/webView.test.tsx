import { clearCookies } from '@pelloq/platform/cookies';
import { WebView } from '@pelloq/platform/webview';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Linking, Platform } from 'react-native';
import { cookies, visit } from './stand-ins/webPages';

const page = () => screen.UNSAFE_getByType('RNCWebView' as never);

test('a telephone number in a page is dialled, though Android tells no app who can', async () => {
  jest.spyOn(Linking, 'canOpenURL').mockResolvedValue(false);
  const openURL = jest.spyOn(Linking, 'openURL').mockResolvedValue(true);
  render(<WebView source={{ uri: 'https://pages.example' }} />);
  const request = { url: 'tel:4008888888', lockIdentifier: 1 };
  await act(async () => void fireEvent(page(), 'shouldStartLoadWithRequest', { nativeEvent: request }));
  expect(openURL).toHaveBeenCalledWith('tel:4008888888');
});

test('a page that the phone has ended is loaded anew', () => {
  render(<WebView source={{ uri: 'https://pages.example' }} />);
  const ended = page();
  fireEvent(ended, 'renderProcessGone', { nativeEvent: { didCrash: false } });
  expect(page()).not.toBe(ended);
});

test.each(['android', 'ios'] as const)('on %s a page knows the sign-in, and no other site does', system => {
  jest.replaceProperty(Platform, 'OS', system);
  const globals = { token: 'abc' };
  render(
    <WebView
      source={{ uri: 'https://pages.example/a' }}
      cookies={[{ name: 'token', value: 'a;b' }]}
      {...{ globals }}
    />,
  );
  const view = page().props as Parameters<typeof visit>[1] & { source: object };
  expect(view.source).toEqual({ uri: 'https://pages.example/a', headers: { Cookie: 'token=a%3Bb' } });
  expect(visit('https://pages.example/a', view)).toEqual(globals);
  expect(visit('https://other.example', view)).toEqual({});
  expect(Object.fromEntries(cookies.pages)).toEqual({
    'https://pages.example': ['token=a%3Bb; path=/'],
    'https://other.example': [],
  });

  clearCookies();
  expect(cookies.pages.size).toBe(0);
});
