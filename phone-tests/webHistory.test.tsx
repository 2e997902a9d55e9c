/*
 * Renders WebView and lets a driver play the page and the phone: it opens pages, follows links,
 * lets them fail or ends their process. The tests then compare the loading bar, the error text,
 * the reported history and the page's own location. Each test renders first and opens the page
 * through the driver afterwards. In one test a navigator surrounds the view, and useWebPageHistory
 * turns the app's back steps into steps through the page's history; others call goBack or reload
 * on the view's ref.
 */
import { WebView, type WebViewReference } from '@pelloq/webview';
import { createNavigationContainerRef, NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, render, screen } from '@testing-library/react-native';
import { createRef, useRef } from 'react';
import { Platform, View } from 'react-native';
import type { RootScreenProps } from '../src/routes';
import { useWebPageHistory } from '../src/web-page/useWebPageHistory';
import { createWebViewDriver, getWebView } from './mocks/webView';

const own = 'https://pages.example/a';
const foreign = 'https://other.example/a';

/**
 * Connects the hook in both directions: page changes flow to it through followPage, and it gets
 * the view and the navigation to act on when the user goes back.
 */
function PageScreen({ navigation }: RootScreenProps<'WebViewScreen'>) {
  const view = useRef<WebViewReference>(null);
  const { followPage } = useWebPageHistory(navigation, view);
  return <WebView ref={view} source={{ uri: own }} onPageChange={followPage} />;
}

const bar = () => screen.queryByLabelText('加载中');
const failure = () => screen.queryByText('网页加载失败');

afterEach(() => jest.restoreAllMocks());

describe.each(['android', 'ios'] as const)('on %s', system => {
  // The void keeps the hook from returning a value, since Jest expects nothing or a promise there.
  // The afterEach above puts the real OS back.
  beforeEach(() => void jest.replaceProperty(Platform, 'OS', system));

  test('treats a URL change within a page as loaded and as a step in the history', async () => {
    const view = createRef<WebViewReference>();
    const steps: unknown[] = [];
    render(<WebView ref={view} source={{ uri: own }} onPageChange={page => steps.push([page.url, page.canGoBack])} />);
    const pages = createWebViewDriver();
    await pages.open();
    expect(steps.at(-1)).toEqual([own, false]);
    await pages.pushState('/b');
    expect(steps.at(-1)).toEqual(['https://pages.example/b', true]);
    expect(bar()).toBeNull();

    pages.window().eval('addEventListener("message", event => { document.title = event.data })');
    view.current?.messagerInstance()?.send('focus', ['采购\n']);
    // The event and its arguments arrive as one JSON string. The line break in the argument
    // therefore has to show up as a backslash followed by n, not as a real break.
    expect(pages.window().document.title).toBe('{"event":"focus","args":["采购\\n"]}');

    // This document never finishes loading, so the bar has to return, whereas the URL change
    // within the page above left it hidden.
    await pages.openLink(foreign, { keepsLoading: true });
    expect(bar()).toBeTruthy();
  });

  test('follows the page’s title, even after the page has loaded', async () => {
    const titles: string[] = [];
    render(<WebView source={{ uri: own }} onTitleChanged={title => titles.push(title)} />);
    const pages = createWebViewDriver();
    await pages.open({ html: '<title>加载中</title>' });
    await pages.run('document.title = "我的订单"');
    expect(titles).toEqual(['加载中', '我的订单']);
  });

  test('shows an error without a network, from which the user can reload or go back', async () => {
    const view = createRef<WebViewReference>();
    const onTitleChanged = jest.fn();
    let canGoBack = false;
    render(
      <WebView
        ref={view}
        source={{ uri: own }}
        onTitleChanged={onTitleChanged}
        onPageChange={page => (canGoBack = page.canGoBack)}
      />,
    );
    const pages = createWebViewDriver();
    await pages.open({ isOffline: true });
    expect(onTitleChanged).not.toHaveBeenCalled();
    expect([failure(), canGoBack]).toEqual([expect.anything(), false]);
    await pages.runInApp(() => view.current?.reload());
    expect(failure()).toBeNull();
    expect(bar()).toBeNull();

    await pages.openLink(foreign, { isOffline: true });
    // The failed page counts as a step: the first page lies behind it, so going back is possible.
    // When the very first page failed above, nothing lay behind it and canGoBack was false.
    expect([failure(), canGoBack]).toEqual([expect.anything(), true]);
    await pages.runInApp(() => view.current?.goBack());
    expect(failure()).toBeNull();
    expect(pages.window().location.href).toBe(own);

    await pages.openLink(foreign, { isOffline: true });
    // A reload after an error has to try the address that failed, not the last page that was
    // shown.
    await pages.runInApp(() => view.current?.reload());
    expect(failure()).toBeNull();
    expect(pages.window().location.href).toBe(foreign);
  });

  test('goes back page by page, even past an error or on a slow connection', async () => {
    const Stack = createNativeStackNavigator();
    const app = createNavigationContainerRef();
    render(
      <NavigationContainer ref={app} initialState={{ routes: [{ name: 'Home' }, { name: 'Page' }] }}>
        <Stack.Navigator>
          <Stack.Screen name="Home" component={View} />
          <Stack.Screen name="Page" component={PageScreen as never} />
        </Stack.Navigator>
      </NavigationContainer>,
    );
    const pages = createWebViewDriver();
    const path = () => pages.window().location.pathname;
    await pages.open();
    for (const next of ['/b', '/c', '/d']) await pages.openLink(new URL(next, own).href);
    // The history is now /a, /b, /c, /d and the failed foreign page. The first step back must lead
    // from the error to /d, without skipping it, and the second to /c.
    await pages.openLink(foreign, { isOffline: true });
    await pages.runInApp(() => app.goBack());
    expect(path()).toBe('/d');
    await pages.runInApp(() => app.goBack());
    expect(path()).toBe('/c');
    pages.keepLoading();
    // From /c, these two steps lead through /b to /a although neither page finishes loading. The
    // screen must stay until then; only the next step, with no page left behind, goes to Home.
    for (let step = 0; step < 2; step++) await pages.runInApp(() => app.goBack());
    expect(app.getCurrentRoute()?.name).toBe('Page');
    await pages.runInApp(() => app.goBack());
    expect(app.getCurrentRoute()?.name).toBe('Home');
  });

  test('reloads the current page after the phone has ended its process', async () => {
    const view = createRef<WebViewReference>();
    render(<WebView ref={view} source={{ uri: own }} />);
    const pages = createWebViewDriver();
    await pages.open();
    await pages.pushState('/form');
    const ended = getWebView();
    await pages.killProcess();
    // A new native view has to replace the ended one. It must start at /form, the address the page
    // had moved to by itself, and not at the one in the source prop.
    expect(getWebView()).not.toBe(ended);
    expect(getWebView().props.newSource.uri).toBe('https://pages.example/form');
    await pages.open({ isOffline: true });
    expect(failure()).toBeTruthy();
    await pages.runInApp(() => view.current?.reload());
    expect([failure(), pages.window().location.pathname]).toEqual([null, '/form']);
    // A new address in the source prop wins over the remembered /form.
    screen.rerender(<WebView source={{ uri: foreign }} />);
    expect(getWebView().props.newSource.uri).toBe(foreign);
  });

  test('stops reloading a page whose process ends repeatedly', async () => {
    const view = createRef<WebViewReference>();
    render(<WebView ref={view} source={{ uri: own }} />);
    const pages = createWebViewDriver();
    await pages.open({ keepsLoading: true });
    await pages.killProcess();
    await pages.open({ keepsLoading: true });
    expect(getWebView().props.newSource.uri).toBe(own);
    expect(failure()).toBeNull();
    await pages.killProcess();
    // The first end led to another attempt without an error. The second comes before the page has
    // ever finished loading, so the error replaces the native view instead of a third attempt.
    expect(failure()).toBeTruthy();
    expect(screen.UNSAFE_queryByType('RNCWebView' as never)).toBeNull();
    // No native view is mounted at this point, so the reload has to mount one before the driver
    // can open the page.
    await act(async () => view.current?.reload());
    await pages.open();
    expect([failure(), pages.window().location.href]).toEqual([null, own]);
  });
});
