import { useIsVisible } from '@pelloq/hooks';
import {
  type WebViewProps as PlatformProps,
  WebView as PlatformWebView,
  type WebPageScroll,
  type WebViewSource,
} from '@pelloq/platform/webview';
import { PressBlocker } from '@pelloq/ui-kit/presses';
import { Palette } from '@pelloq/ui-kit/theme';
import { type ReactNode, useRef } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useCookie } from './useCookie';
import { useKeyboardPadding } from './useKeyboardPadding';
import { useWebView, type WebViewOptions } from './useWebView';
import { WebViewError } from './WebViewError';
import { WebViewLoadProgress } from './WebViewLoadProgress';

export type WebViewScrollEvent = { nativeEvent: WebPageScroll };

export type WebViewProps = WebViewOptions &
  Pick<
    PlatformProps,
    | 'cookies'
    | 'globals'
    | 'javaScriptEnabled'
    | 'userAgent'
    | 'sharedCookiesEnabled'
    | 'thirdPartyCookiesEnabled'
    | 'allowsProtectedMedia'
    | 'onDownload'
  > & {
    source?: WebViewSource;
    /** Script to run in the page after the page has loaded. */
    injectedJavaScript?: string;
    visibleProgress?: boolean;
    loadingProgressColor?: string;
    /** Renders a custom error screen if the page fails to load. */
    renderError?: (domain: string | undefined, code: number, description: string) => ReactNode;
    onScroll?: (event: WebViewScrollEvent) => void;
    style?: StyleProp<ViewStyle>;
  };

const emptyPage = { html: '' };

/**
 * Shows a web page with loading progress and an error screen. Filters cookies and exchanges messages with the page.
 * Built on the basic web view in `@pelloq/platform/webview`.
 */
export function WebView({
  ref,
  source: givenSource = emptyPage,
  cookies,
  injectedJavaScript,
  actions,
  visibleProgress = true,
  loadingProgressColor,
  renderError,
  onTitleChanged,
  onLoadStart,
  onLoadEnd,
  onPageChange,
  onMessage,
  onScroll,
  style,
  ...settings
}: WebViewProps) {
  const frame = useRef<View>(null);
  const isInSight = useIsVisible();
  const { paddingBottom, onKeyboardFitted } = useKeyboardPadding(frame);
  const source = 'uri' in givenSource && !givenSource.uri ? emptyPage : givenSource;
  const allowedCookies = useCookie(source, cookies);
  const { view, events, progress, failure, reload } = useWebView(source, {
    ref,
    actions,
    onTitleChanged,
    onLoadStart,
    onLoadEnd,
    onPageChange,
    onMessage,
  });

  return (
    <View ref={frame} style={[styles.fill, style, { paddingBottom }]}>
      <PlatformWebView
        {...settings}
        {...events}
        ref={view}
        source={source}
        cookies={allowedCookies}
        script={injectedJavaScript}
        onKeyboardFitted={onKeyboardFitted}
        onScroll={onScroll && (scroll => onScroll({ nativeEvent: scroll }))}
        style={styles.fill}
      />
      {/* The page handles touches itself, and would take the second tap of a double tap that has opened it. */}
      {isInSight && <PressBlocker duration={700} />}
      {failure && (
        <View style={styles.failure}>
          {renderError?.(failure.domain, failure.code, failure.description) ?? (
            <WebViewError description={failure.description} onRetry={reload} />
          )}
        </View>
      )}
      {visibleProgress && !failure && <WebViewLoadProgress progress={progress} color={loadingProgressColor} />}
    </View>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  failure: { position: 'absolute', top: 0, right: 0, bottom: 0, left: 0, backgroundColor: Palette.Theme.White },
});
