import { WebView } from '@pelloq/platform/webview';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Linking } from 'react-native';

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
