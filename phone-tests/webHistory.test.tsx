import { WebView, type WebViewReference } from '@pelloq/webview';
import { createNavigationContainerRef, NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, render, screen } from '@testing-library/react-native';
import { createRef, useRef } from 'react';
import { Platform, View } from 'react-native';
import type { RootScreenProps } from '../src/routes';
import { usePageHistory } from '../src/web-page/usePageHistory';
import { drawnPage, playPages } from './stand-ins/webPages';

const own = 'https://pages.example/a';
const foreign = 'https://other.example/a';

function PageScreen({ navigation }: RootScreenProps<'WebViewScreen'>) {
  const view = useRef<WebViewReference>(null);
  const { followPage } = usePageHistory(navigation, view);
  return <WebView ref={view} source={{ uri: own }} onPageChange={followPage} />;
}

const bar = () => screen.queryByLabelText('加载中');
const failure = () => screen.queryByText('网页加载失败');

afterEach(() => jest.restoreAllMocks());

describe.each(['android', 'ios'] as const)('on %s', system => {
  beforeEach(() => void jest.replaceProperty(Platform, 'OS', system));

  test('a page that moves within itself has loaded, and takes a step', async () => {
    const view = createRef<WebViewReference>();
    const steps: unknown[] = [];
    render(<WebView ref={view} source={{ uri: own }} onPageChange={page => steps.push([page.url, page.canGoBack])} />);
    const pages = playPages();
    await pages.open();
    expect(steps.at(-1)).toEqual([own, false]);
    await pages.push('/b');
    expect(steps.at(-1)).toEqual(['https://pages.example/b', true]);
    expect(bar()).toBeNull();

    pages.window().eval('addEventListener("message", event => { document.title = event.data })');
    view.current?.messagerInstance()?.send('focus', ['采购\n']);
    expect(pages.window().document.title).toBe('{"event":"focus","args":["采购\\n"]}');

    await pages.follow(foreign, { lasts: true });
    expect(bar()).toBeTruthy();
  });

  test('the title follows the page, also after it has loaded', async () => {
    const titles: string[] = [];
    render(<WebView source={{ uri: own }} onTitleChanged={title => titles.push(title)} />);
    const pages = playPages();
    await pages.open({ html: '<title>加载中</title>' });
    await pages.run('document.title = "我的订单"');
    expect(titles).toEqual(['加载中', '我的订单']);
  });

  test('without a network a failure shows, from which the user goes on or back', async () => {
    const view = createRef<WebViewReference>();
    const told = jest.fn();
    let canGoBack = false;
    render(
      <WebView
        ref={view}
        source={{ uri: own }}
        onTitleChanged={told}
        onPageChange={page => (canGoBack = page.canGoBack)}
      />,
    );
    const pages = playPages();
    await pages.open({ fails: true });
    expect(told).not.toHaveBeenCalled();
    expect([failure(), canGoBack]).toEqual([expect.anything(), false]);
    await pages.send(() => view.current?.reload());
    expect(failure()).toBeNull();
    expect(bar()).toBeNull();

    await pages.follow(foreign, { fails: true });
    expect([failure(), canGoBack]).toEqual([expect.anything(), true]);
    await pages.send(() => view.current?.goBack());
    expect(failure()).toBeNull();
    expect(pages.window().location.href).toBe(own);

    await pages.follow(foreign, { fails: true });
    await pages.send(() => view.current?.reload());
    expect(failure()).toBeNull();
    expect(pages.window().location.href).toBe(foreign);
  });

  test('steps back lead through the pages one by one, past a failure and on a slow line', async () => {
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
    const pages = playPages();
    const path = () => pages.window().location.pathname;
    await pages.open();
    for (const next of ['/b', '/c', '/d']) await pages.follow(new URL(next, own).href);
    await pages.follow(foreign, { fails: true });
    await pages.send(() => app.goBack());
    expect(path()).toBe('/d');
    await pages.send(() => app.goBack());
    expect(path()).toBe('/c');
    pages.slowDown();
    for (let step = 0; step < 2; step++) await pages.send(() => app.goBack());
    expect(app.getCurrentRoute()?.name).toBe('Page');
    await pages.send(() => app.goBack());
    expect(app.getCurrentRoute()?.name).toBe('Home');
  });

  test('a page that the phone has ended comes back where the user was', async () => {
    const view = createRef<WebViewReference>();
    render(<WebView ref={view} source={{ uri: own }} />);
    const pages = playPages();
    await pages.open();
    await pages.push('/form');
    const ended = drawnPage();
    await pages.end();
    expect(drawnPage()).not.toBe(ended);
    expect(drawnPage().props.newSource.uri).toBe('https://pages.example/form');
    await pages.open({ fails: true });
    expect(failure()).toBeTruthy();
    await pages.send(() => view.current?.reload());
    expect([failure(), pages.window().location.pathname]).toEqual([null, '/form']);
    screen.rerender(<WebView source={{ uri: foreign }} />);
    expect(drawnPage().props.newSource.uri).toBe(foreign);
  });

  test('a page that ends again and again waits for the user', async () => {
    const view = createRef<WebViewReference>();
    render(<WebView ref={view} source={{ uri: own }} />);
    const pages = playPages();
    await pages.open({ lasts: true });
    await pages.end();
    await pages.open({ lasts: true });
    expect(drawnPage().props.newSource.uri).toBe(own);
    expect(failure()).toBeNull();
    await pages.end();
    expect(failure()).toBeTruthy();
    expect(screen.UNSAFE_queryByType('RNCWebView' as never)).toBeNull();
    await act(async () => view.current?.reload());
    await pages.open();
    expect([failure(), pages.window().location.href]).toEqual([null, own]);
  });
});
