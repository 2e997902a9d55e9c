/*
 * Drives the app through the harness: a first start with sign-in, the messages and history of web
 * pages, an archive download on iOS, and the insets handed to a page. A table then opens the app's
 * own routes and looks for a text on them, and the last test compares the route table with the
 * names mentioned in this folder's tests. The tests share the list of externally opened addresses,
 * process.env and the mocked insets, so a test that changes one of them empties it or puts it
 * back.
 */
import { fireEvent, screen, waitFor } from '@testing-library/react-native/pure';
import { DeviceEventEmitter, Platform, StatusBar, StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { getDateFromToday } from '../sandbox/dates';
import type { RootRoutes } from '../src/routes';
import { openApp, testScreens, waitForText } from './harness';
import { openedExternally } from './mocks/links';
import { createWebViewDriver, getWebView } from './mocks/webView';

test('a new user accepts the terms, signs in and opens each tab', async () => {
  // Names no user, so the terms and the login form come first. The tests below name one and start
  // behind both.
  await openApp();
  await waitForText('同意');
  expect(screen.UNSAFE_getByType(StatusBar).props.barStyle).toBe('dark-content');
  fireEvent.press(screen.getByText('同意'));
  await waitForText('手机号登录');
  const name = screen.getByPlaceholderText('请输入帐号/手机号');
  const password = screen.getByPlaceholderText('请输入密码');
  expect([name.props.keyboardType, password.props.secureTextEntry]).toEqual(['email-address', true]);
  fireEvent.changeText(name, 'supplier');
  fireEvent.changeText(password, 'Abc12345');
  fireEvent.press(screen.getByRole('checkbox'));
  fireEvent.press(screen.getByRole('button', { name: '登录' }));

  // Pairs the title of a tab with a text expected on its page. Object.entries keeps this order, so
  // 首页 is pressed first and 我的 last.
  const tabs = { 首页: '采购', 消息: '去确认', 工作台: '投标管理', 我的: '退出登录' };
  for (const [title, text] of Object.entries(tabs)) {
    await waitForText(title);
    // A title can match more than one text, and the tab's own is taken to be the last in the tree.
    // getAllByText throws if there is none, so the tab is defined here.
    const [tab] = screen.getAllByText(title).reverse();
    fireEvent.press(tab);
    await waitForText(text);
  }
});

test('signs the user in to web pages, and goes back through their history with the back key', async () => {
  // Pages on this origin are given the session cookie in the check below, so the address has to
  // come from the same settings as the app's.
  const { origin } = JSON.parse(process.env.EXPO_PUBLIC_SETTINGS ?? '').qa;
  await openApp('supplier', 'MainScreen');
  await waitForText('工作台');
  const { getNavigationContainer } = require('@pelloq/navigation/container');
  getNavigationContainer().navigate('WebViewScreen', { url: `${origin}/orders` });
  await waitForText('WebView');
  const pages = createWebViewDriver();
  // The page's own script copies the cookies into window.name, so the check sees what a page can
  // read, not what the app believes it has set.
  await pages.open({ script: 'window.name = document.cookie' });
  expect(pages.window().name).toMatch(/x-pelloq-auth-token=.+; ismerridansupplierApp=1; areaInsets={/);
  // Partner companies recognise the app by this user agent, and need third-party cookies to sign in their own users.
  expect(getWebView().props).toMatchObject({
    userAgent: expect.stringContaining('vozavuroduzedudu'),
    thirdPartyCookiesEnabled: true,
  });

  // The JSON ends up between single quotes in a script, so { action: 'logout' } becomes
  // postMessage('{"action":"logout"}'). A message that contains an apostrophe or a backslash would
  // break that string.
  const post = (message: object) => pages.run(`ReactNativeWebView.postMessage('${JSON.stringify(message)}')`);
  await post({ action: 'toAPPPage', argument: { data: { type: 'push', name: 'AboutUsScreen' } } });
  await waitForText('检查更新');
  // The native screen lies above the web view, so this press has to close it and leave the history
  // of the page alone.
  DeviceEventEmitter.emit('hardwareBackPress');
  await waitForText('WebView');

  // Adds a second entry to the page's history. The back key then has to lead from /orders/1 to
  // /orders within the page instead of closing the web view.
  await pages.pushState('/orders/1');
  await pages.runInApp(() => void DeviceEventEmitter.emit('hardwareBackPress'));
  expect(pages.window().location.pathname).toBe('/orders');
  await post({ action: 'showLoading' });
  await waitFor(() => screen.getByLabelText('加载中'));
  await pages.openLink('https://other.example', { script: 'window.name = document.cookie' });
  // The loading indicator was requested by the previous page, which can't remove it any more once
  // the link has opened, so opening the new page has to do that.
  await waitFor(() => expect(screen.queryByLabelText('加载中')).toBeNull());
  expect(pages.window().name).toBe('');
  await post({ action: 'logout' });
  // The logout message was posted while the page of the other origin was open, and the workbench
  // is still expected afterwards. One press steps from that page back to the orders, the other
  // leaves the web view.
  for (let step = 0; step < 2; step++) await pages.runInApp(() => void DeviceEventEmitter.emit('hardwareBackPress'));
  await waitForText('工作台');

  // With this flag an unencrypted address goes to the system instead of the web view. The flag is
  // read from the shared environment, so it is set back before the test goes on.
  process.env.EXPO_PUBLIC_PRODUCTION = 'true';
  getNavigationContainer().navigate('WebViewScreen', { url: 'http://other.example' });
  await waitFor(() => expect(openedExternally).toEqual(['http://other.example']));
  process.env.EXPO_PUBLIC_PRODUCTION = 'false';
  await waitForText('工作台');
});

test('opens an archive linked in a web page with another app on iOS', async () => {
  const system = jest.replaceProperty(Platform, 'OS', 'ios');
  const { origin } = JSON.parse(process.env.EXPO_PUBLIC_SETTINGS ?? '').qa;
  await openApp('supplier', 'WebViewScreen', { url: `${origin}/orders` });
  await waitForText('WebView');
  const pages = createWebViewDriver();
  await pages.open();
  // Emptied in place because the array is shared with the mock and still holds the address from
  // the test above, which the exact comparison below would count.
  openedExternally.length = 0;
  await pages.download(`${origin}/files/documents/attachments.zip`);
  await waitFor(() => expect(openedExternally).toEqual([expect.stringMatching(/\/attachments\.zip$/)]));
  system.restore();
});

test("displays a web page above Android's navigation bar and sends it matching insets", async () => {
  const insets = jest.mocked(useSafeAreaInsets);
  // mockReturnValue replaces the implementation, so the usual one is kept and put back at the end.
  const usual = insets.getMockImplementation();
  insets.mockReturnValue({ top: 30, right: 0, bottom: 48, left: 0 });
  await openApp('supplier', 'WebViewScreen', { url: 'https://pages.example' });
  await waitForText('WebView');
  const pages = createWebViewDriver();
  await pages.open();
  // The page is told a bottom inset of 0 although the device has 48, because the app's own padding
  // already covers it. With 48 in both places the page would leave the space twice.
  expect(pages.window().document.cookie).toContain('areaInsets={"top":30,"right":0,"bottom":0,"left":0}');
  const paddings = [];
  // Climbs from the web view to the root, since it doesn't matter which view holds the padding.
  // Views without one add undefined, which the check ignores.
  for (let view = getWebView().parent; view; view = view.parent) {
    paddings.push(StyleSheet.flatten(view.props.style)?.paddingBottom);
  }
  expect(paddings).toContain(48);
  insets.mockImplementation(usual);
});

declare const __dirname: string;

/**
 * The tender code in the table contains the current year, such as WZ-2030-0001 in 2030. It comes
 * from the sandbox's date helper so that both agree on today.
 */
const year = getDateFromToday(0).slice(0, 4);

// Names no mini app, unlike the tables of the other files, because these are routes of the app
// itself.
testScreens<RootRoutes>(undefined, {
  LoginScreen: { shows: '手机号登录' },
  WorkBenchScreen: { shows: '投标管理' },
  MainScreen: { shows: '工作台' },
  HomeScreen: { shows: '采购' },
  WebViewScreen: { params: { url: 'https://pages.example', title: '服务协议' }, shows: 'WebView' },
  HtmlLink: { params: { url: 'https://pages.example', title: '隐私政策' }, shows: 'WebView' },
  PublicTenderScreen: { shows: '已为您找到' },
  DynamicListScreen: { params: { categoryId: 102 }, shows: '铜价高位震荡' },
  DynamicDetailScreen: { params: { id: 1002 }, shows: '关于规范电子投标文件签章格式的公告' },
  BussinessTenderInfo: { params: { bizTenderCode: `WZ-${year}-0001`, dataSource: 1 }, shows: '武汉光谷科创中心' },
  GroupProcurementPlanListScreen: { shows: '年度集采' },
  GroupProcurementPlanInfoScreen: { shows: '' },
  MessageScreen: { shows: '去确认' },
  EvaluationListScreen: { shows: '申诉中' },
  AddScoreApplicationScreen: { shows: '加分基本信息' },
  InitiateComplaintScreen: { shows: '申诉材料' },
  MyCollected: { shows: '取消收藏' },
  ModifyAccontBaseInfoScreen: { shows: '市场经营部经理' },
  ModifyAccontNickNameScreen: { shows: '5-20个字符' },
  ModifyAccontQQScreen: { shows: '由数字组成' },
  ModifyAccontJobScreen: { shows: '由中英文组成' },
  ModifyAccontIDcardScreen: { shows: '身份证实名' },
  PermissionScreen: { shows: '选择角色', sheetButton: '选择角色' },
  SystemSettingsScreen: { shows: '个性化推荐' },
  AboutUsScreen: { shows: '检查更新' },
  InvoicingInfoScreen: { shows: '武汉江夏支行' },
  ModifyTelScreen: { params: { phone: '027-87950128' }, shows: '15个字符' },
  BindEmailScreen: { shows: '确认修改' },
  RegisterScreen: { shows: '已有账号，立即登录' },
  ModifyCellPhoneScreen: { shows: '输入登录密码确认' },
  ModifyAccountPwdScreen: { shows: '138****0001' },
  BindAccountScreen: { shows: 'Qintara商城' },
  EnterpriseAssetsScreen: { shows: '预拌混凝土专业承包资质' },
  EnterpriseAssetsDetailScreen: { params: { code: 'ZZ58002' }, shows: 'D342058001' },
  MemberManagerScreen: { shows: '张海峰' },
  MemberManagerDetailScreen: { shows: 'lvmengqi' },
  BindAccountEmailScreen: { shows: '输入登录密码确认' },
});

test('each screen of the app has a test', () => {
  const { readdirSync, readFileSync } = require('node:fs');
  const { GeneralAppRouters } = require('../src/start/routeTable');
  // Takes names that end in .test.ts, which leaves out the .test.tsx files. A screen has to be
  // named in one of the former.
  const names: string[] = readdirSync(__dirname).filter((name: string) => name.endsWith('.test.ts'));
  const files: string[] = names.map(name => readFileSync(`${__dirname}/${name}`, 'utf8'));
  // The word boundaries keep a longer name from counting for a shorter one: CreditscoreAddScreenV2
  // doesn't cover CreditscoreAddScreen.
  const missing = Object.keys(GeneralAppRouters).filter(
    name => !files.some(text => new RegExp(`\\b${name}\\b`).test(text)),
  );
  // Comparing with an empty list makes a failure print the names of the routes concerned.
  expect(missing).toEqual([]);
});
