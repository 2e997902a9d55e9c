/*
 * Renders `WebView` over a fake platform view that draws nothing and keeps its latest props, so
 * that the test can call the page's callbacks itself and check when the error screen comes and
 * goes.
 */
import type { WebViewProps } from '@pelloq/platform/webview';
import { act, render, screen } from '@testing-library/react';
import { WebView } from '.';

let mockPage: WebViewProps;
jest.mock('@pelloq/platform/webview', () => ({
  WebView(props: WebViewProps) {
    mockPage = props;
    return null;
  },
}));

test('shows an error until another page starts loading', () => {
  render(<WebView source={{ uri: 'https://a.example' }} />);
  act(() => {
    mockPage.onLoadStart?.();
    mockPage.onError?.({ code: -2, description: 'net::ERR_NAME_NOT_RESOLVED' });
    // A page change after the error must leave the error screen in place, even if it reports
    // another URL.
    mockPage.onPageChange?.({ url: 'https://gone.example', title: '', canGoBack: true });
  });
  screen.getByText('网页加载失败');

  // Simulates that the user returns to the previous page.
  act(() => mockPage.onLoadStart?.());
  expect(screen.queryByText('网页加载失败')).toBeNull();
});
