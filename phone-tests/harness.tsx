/**
 * Opens screens in their phone variant, with data from the sandbox. A test fails on problems that only occur on phones:
 * - exceptions, console errors and console warnings
 * - strings outside a `Text` component, texts that are scaled by the system's font size, and texts without space
 * - content covered by the system's navigation bar, and inputs covered by the keyboard
 * - styles that React Native doesn't support
 * - buttons that screen readers can't name or reach, or whose first press only closes the keyboard
 *
 * Each feature package has a test file that lists all of its routes:
 *
 *     import type { OrderRoutes } from '@pelloq/module-order';
 *     import { testScreens } from './harness';
 *
 *     testScreens<OrderRoutes>('OrderMiniApp', {
 *       MOrderManagementScreen: { shows: 'DD-' },
 *       MOrderDetailsScreen: { params: { id: '730000000' }, shows: 'DD-' },
 *     });
 *
 * - `shows`: part of a text that appears with the screen's data. The header's title doesn't count. Empty for screens
 *   that intentionally display nothing.
 * - `as`: sandbox account, "supplier" by default.
 * - `sheetButton`: button that opens a sheet with a text input. A second test checks that the keyboard doesn't cover
 *   the
 *   input.
 *
 * A missing route fails the file's last test. Run one file with `npx jest phone-tests/order`.
 */
import type { NavigationContainerRef } from '@react-navigation/native';
import { fireEvent, render, screen, waitFor, within } from '@testing-library/react-native/pure';
import { md5 } from 'js-md5';
import { DeviceEventEmitter, Modal, Platform, TextInput } from 'react-native';
import type { RootRoutes } from '../src/routes';
import { computeLayout, loadLayoutEngine, type PlacedView } from './layout/computeLayout';
import { findCoveredViews } from './layout/coveredViews';
import { focusedInput, notifyLayout, scrollToEnd } from './layout/notifyLayout';
import { phones, type System } from './layout/phones';
import { saveScreen } from './layout/saveScreen';
import { canScroll } from './layout/scrolling';
import { estimateTextSize } from './layout/textSize';
import { findUnreadableTexts } from './layout/unreadableTexts';
import { findProblems, findScreenContent, getTexts } from './renderedTree';

type ScreenTest<Params> = { shows: string; as?: Account; sheetButton?: string } & (undefined extends Params
  ? { params?: Params }
  : { params: Params });

type Account = 'supplier' | 'supplier2' | 'buyer';

type ScreenTests<Routes> = { [Name in keyof Routes]?: ScreenTest<Routes[Name]> };

/**
 * Creates a test for each screen of a package. `root` is the route that opens the package, or undefined for screens of
 * the app's root stack.
 */
export function testScreens<Routes extends object>(
  root: keyof RootRoutes | undefined,
  screenTests: ScreenTests<Routes>,
) {
  const all = Object.entries(screenTests as Record<string, ScreenTest<object | undefined>>);
  async function open(name: string, { params, as = 'supplier', shows }: ScreenTest<object | undefined>) {
    if (root) await openApp(as, root, { screen: name, params });
    else await openApp(as, name, params);
    await waitForText(shows, name);
  }

  test.each(all)('%s', open);

  const testsWithSheet = all.flatMap(([name, line]) =>
    line.sheetButton ? [{ name, line, button: line.sheetButton }] : [],
  );
  if (testsWithSheet.length > 0) {
    test.each(testsWithSheet)('$name opens a sheet: $button', async ({ name, line, button }) => {
      await open(name, line);
      await waitForText(button, name);
      fireEvent.press(screen.getByText(button));
      await waitFor(() => expect(findModalInputs()).not.toEqual([]), { timeout: waitTimeout });
    });
  }

  if (!root) return;

  test('each route has a test', async () => {
    await openApp(account ?? 'supplier', root);
    const missing = await waitFor(
      () => {
        const names = getNavigation().getRootState()?.routes.at(-1)?.state?.routeNames;
        if (!names) throw new Error(`${root} has no navigator.`);
        return names.filter(name => !(name in screenTests));
      },
      { timeout: waitTimeout },
    );
    expect(missing).toEqual([]);
  });
}

// Opening the first screen of a file loads the app's code. Meanwhile no responses are processed.
jest.setTimeout(180_000);
let waitTimeout = 90_000;

const phone = phones[Platform.OS as System];
const consoleErrors: unknown[][] = [];
/**
 * React Navigation warns about functions in route parameters, because they can't be saved with the navigation state.
 * This app never saves it.
 */
const ignoredWarnings = /Non-serializable values were found/;

let sandbox: { port: number; close(): Promise<void> };
let origin: string;
let account: Account | undefined;

beforeAll(async () => {
  await loadLayoutEngine();
  Object.assign(globalThis, { IS_REACT_ACT_ENVIRONMENT: false });
  for (const level of ['error', 'warn'] as const) {
    jest.spyOn(console, level).mockImplementation((...report) => {
      if (!ignoredWarnings.test(String(report[0]))) consoleErrors.push(report);
    });
  }
  sandbox = await require('../sandbox/server').startSandbox({ port: 0 });
  origin = `http://127.0.0.1:${sandbox.port}`;
  process.env.EXPO_PUBLIC_PRODUCTION = 'false';
  const { common, ...settings } = require('../settings/sandbox.json');
  const patient = { ...common, timeout: 60_000 };
  process.env.EXPO_PUBLIC_SETTINGS = JSON.stringify({ qa: { ...settings, common: patient, origin } });
});

/** Returns the text inputs of all open modals. */
const findModalInputs = () =>
  screen.UNSAFE_queryAllByType(Modal).flatMap(root => within(root).UNSAFE_queryAllByType(TextInput));

function toggleKeyboard(isShown: boolean) {
  const { height, keyboard, bottom } = phone;
  const endCoordinates = { screenY: height - keyboard, height: keyboard - (Platform.OS === 'android' ? bottom : 0) };
  jest.spyOn(TextInput.State, 'currentlyFocusedInput').mockReturnValue((isShown ? focusedInput : null) as never);
  DeviceEventEmitter.emit(isShown ? 'keyboardDidShow' : 'keyboardDidHide', { endCoordinates });
}

afterEach(async () => {
  const hasInput = findModalInputs().length > 0;
  if (hasInput) toggleKeyboard(true);
  const roots = await waitForStableLayout();
  // Android scrolls to the focused input by itself when the keyboard shrinks the scroll view.
  const problems = findAllProblems(roots, hasInput && Platform.OS === 'ios');
  await saveForPreview();
  // Only checked for screenshots, because scrolling to the end of a list renders and loads all of its rows, which is
  // slow.
  if (process.env.SCREENS && roots.some(canScroll)) {
    let ends = roots;
    while (ends.map(scrollToEnd).includes(true)) ends = await waitForStableLayout(200);
    problems.push(...findAllProblems(ends));
    await saveForPreview('end');
  }
  if (hasInput) toggleKeyboard(false);
  expect([...consoleErrors.splice(0), ...new Set(problems)]).toEqual([]);
});

const findAllProblems = (roots: PlacedView[], mustShowFocusedInput = false) => [
  ...getRenderedNodes().flatMap(findProblems),
  ...findUnreadableTexts(roots),
  ...findCoveredViews(roots, phone, mustShowFocusedInput),
];

/** Saves the rendered screen for `npm run screens`. */
async function saveForPreview(...part: string[]) {
  const { currentTestName = '', testPath } = expect.getState();
  const { SCREENS } = process.env;
  // Tests named "each …" check a list of routes and don't open a screen.
  if (!SCREENS || currentTestName.startsWith('each ')) return;
  const file = testPath?.match(/(\w+)\.test/)?.[1];
  await saveScreen(SCREENS, [file, currentTestName.replace(/\W+/g, '-'), ...part].join('-'), getRenderedNodes());
}

afterAll(async () => {
  screen.unmount();
  await sandbox.close();
});

/** Starts the app as a new user or signed in with a sandbox account, and opens a screen. */
export async function openApp(as?: Account, screenName?: string, params?: object) {
  if (!as || as !== account) {
    if (account) screen.unmount();
    account = as;
    const { KeyValueStorage } = require('@pelloq/platform/storage');
    if (as) {
      KeyValueStorage.setItem('KEY_PRIVACY_AGREE', 'true');
      KeyValueStorage.setItem('KEYS_USER_TOKEN', await signIn(as));
    }
    const { AppRoot } = require('../src/start/AppRoot');
    render(<AppRoot />);
  }
  // Must run without an `await` before it. Otherwise the home tab starts loading, and its many requests delay the test.
  if (screenName)
    getNavigation().resetRoot({ index: 0, routes: [{ name: screenName as never, params: params as never }] });
}

async function signIn(loginName: Account) {
  const { common } = require('../settings/sandbox.json');
  const response = await fetch(`${origin}${common.hesperUrl}/api/hesper/v1/login/mobile/appLogin`, {
    method: 'POST',
    headers: { 'Content-Type': 'application/json', apikey: common.apikey },
    body: JSON.stringify({ loginType: 1, loginName, password: md5('Abc12345'), agreementFlag: 2 }),
  });
  const { data } = await response.json();
  return JSON.stringify({ accToken: data.token, palvexToken: data.palvexCookie });
}

const getNavigation = (): NavigationContainerRef<ReactNavigation.RootParamList> =>
  require('@pelloq/navigation/container').getNavigationContainer();

/**
 * Waits until a string is displayed. With `route`, only the content of that screen counts, because the previous screen
 * and the header's title are rendered earlier. Updates the layout while waiting.
 */
export async function waitForText(text: string, route?: string) {
  await waitFor(
    () => {
      updateLayout();
      const texts = getRenderedNodes()
        .flatMap(node => (route ? findScreenContent(node, getOpenRouteKey(route)) : node))
        .flatMap(getTexts);
      if (!texts.some(each => each.includes(text)))
        throw new Error(`No "${text}" among: ${texts.filter(Boolean).join(' | ')}`);
    },
    { timeout: waitTimeout, interval: 50 },
  );
  waitTimeout = 45_000;
}

/** Returns the key of the open route. Its screen has this key as its id. */
function getOpenRouteKey(name: string) {
  const outer = getNavigation().getRootState()?.routes.at(-1);
  const route = outer?.name === name ? outer : outer?.state?.routes.at(-1);
  if (route?.name !== name || !route.key)
    throw new Error(`${name} isn't open. The open route is ${route?.name ?? outer?.name}.`);
  return route.key;
}

/**
 * Updates the layout until the displayed texts stop changing. Gives up after 20 attempts, because a countdown never
 * stops.
 */
async function waitForStableLayout(pause = 50) {
  let roots = updateLayout();
  for (let times = 0, last = ''; times < 20; times++) {
    const state = JSON.stringify(getRenderedNodes().flatMap(getTexts));
    if (state === last) break;
    last = state;
    await new Promise(done => setTimeout(done, pause));
    roots = updateLayout();
  }
  return roots;
}

const getRenderedNodes = () => [screen.toJSON()].flat().filter(node => node !== null);

/** Computes the layout and sends layout events to all views. */
function updateLayout() {
  const roots = computeLayout(getRenderedNodes(), phone, { measureText: estimateTextSize });
  for (const root of roots) notifyLayout(root);
  return roots;
}
