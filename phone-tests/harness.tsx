/**
 * Opens screens as a phone runs them, against the sandbox, and fails on what would go wrong there: an exception, a
 * console error or warning, text outside of a `Text`, one that grows with the system's font, one without room, a last line
 * below the phone's own bar, a field below its keyboard, a style that React Native doesn't know, a button that a screen
 * reader can't name or reach, one that an open keyboard keeps from its press.
 *
 * Each feature package has a file here, which names its root and gives each of its routes a line:
 *
 *     import type { OrderRoutes } from '@pelloq/module-order';
 *     import { testScreens } from './harness';
 *
 *     testScreens<OrderRoutes>('OrderMiniApp', {
 *       MOrderManagementScreen: { shows: 'DD-' },
 *       MOrderDetailsScreen: { params: { id: '730000000' }, shows: 'DD-' },
 *     });
 *
 * `shows` is a text, or a part of one, that comes with the screen's data; the header's title doesn't count. It is empty
 * for a screen that draws nothing on purpose. `as` is a sandbox account, "supplier" unless given. `asks` is a button of the
 * screen that opens a sheet with a field, which the keyboard then has to leave in sight. A route without a line fails the
 * file. `npx jest phone-tests/order` runs one file.
 */
import type { NavigationContainerRef } from '@react-navigation/native';
import { fireEvent, render, screen, waitFor, within } from '@testing-library/react-native/pure';
import { md5 } from 'js-md5';
import { DeviceEventEmitter, Modal, Platform, TextInput } from 'react-native';
import type { RootRoutes } from '../src/routes';
import { findFaults, findScreen, findTexts } from './drawn';
import { findCovered } from './layout/covered';
import { findCramped } from './layout/cramped';
import { isLonger } from './layout/ends';
import { keepScreen } from './layout/keep';
import { layOut, loadEngine, type Placed } from './layout/layOut';
import { phones, type System } from './layout/phones';
import { openField, scrollDown, tellPlaces } from './layout/tell';
import { estimateText } from './layout/textSize';

type Line<Params> = { shows: string; as?: Account; asks?: string } & (undefined extends Params
  ? { params?: Params }
  : { params: Params });

type Account = 'supplier' | 'supplier2' | 'buyer';

type Lines<Routes> = { [Name in keyof Routes]?: Line<Routes[Name]> };

/** Screens of the package whose root is given; of the app's own stack when it is undefined. */
export function testScreens<Routes extends object>(root: keyof RootRoutes | undefined, lines: Lines<Routes>) {
  const all = Object.entries(lines as Record<string, Line<object | undefined>>);
  async function open(name: string, { params, as = 'supplier', shows }: Line<object | undefined>) {
    if (root) await openApp(as, root, { screen: name, params });
    else await openApp(as, name, params);
    await findText(shows, name);
  }

  test.each(all)('%s', open);

  const asking = all.flatMap(([name, line]) => (line.asks ? [{ name, line, asks: line.asks }] : []));
  if (asking.length > 0) {
    test.each(asking)('$name asks for more: $asks', async ({ name, line, asks }) => {
      await open(name, line);
      await findText(asks, name);
      fireEvent.press(screen.getByText(asks));
      await waitFor(() => expect(findAskedFields()).not.toEqual([]), { timeout: patience });
    });
  }

  if (!root) return;

  test('each route has its line', async () => {
    await openApp(account ?? 'supplier', root);
    const missing = await waitFor(
      () => {
        const names = container().getRootState()?.routes.at(-1)?.state?.routeNames;
        if (!names) throw new Error(`${root} shows no stack of its own.`);
        return names.filter(name => !(name in lines));
      },
      { timeout: patience },
    );
    expect(missing).toEqual([]);
  });
}

// The first screen of a file loads the code of the app, during which no answer gets through.
jest.setTimeout(180_000);
let patience = 90_000;

const phone = phones[Platform.OS as System];
const faults: unknown[][] = [];
/** Doubts functions among a route's parameters, which would be lost with a saved state; this app saves none. */
const expected = /Non-serializable values were found/;

let sandbox: { port: number; close(): Promise<void> };
let origin: string;
let account: Account | undefined;

beforeAll(async () => {
  await loadEngine();
  Object.assign(globalThis, { IS_REACT_ACT_ENVIRONMENT: false });
  for (const level of ['error', 'warn'] as const) {
    jest.spyOn(console, level).mockImplementation((...report) => {
      if (!expected.test(String(report[0]))) faults.push(report);
    });
  }
  sandbox = await require('../sandbox/server').startSandbox({ port: 0 });
  origin = `http://127.0.0.1:${sandbox.port}`;
  process.env.EXPO_PUBLIC_PRODUCTION = 'false';
  const { common, ...settings } = require('../settings/sandbox.json');
  const patient = { ...common, timeout: 60_000 };
  process.env.EXPO_PUBLIC_SETTINGS = JSON.stringify({ qa: { ...settings, common: patient, origin } });
});

/** Those of open windows. */
const findAskedFields = () =>
  screen.UNSAFE_queryAllByType(Modal).flatMap(window => within(window).UNSAFE_queryAllByType(TextInput));

function moveKeyboard(isShown: boolean) {
  const { height, keyboard, bottom } = phone;
  const endCoordinates = { screenY: height - keyboard, height: keyboard - (Platform.OS === 'android' ? bottom : 0) };
  jest.spyOn(TextInput.State, 'currentlyFocusedInput').mockReturnValue((isShown ? openField : null) as never);
  DeviceEventEmitter.emit(isShown ? 'keyboardDidShow' : 'keyboardDidHide', { endCoordinates });
}

afterEach(async () => {
  const asks = findAskedFields().length > 0;
  if (asks) moveKeyboard(true);
  const windows = await settle();
  // Android goes to the field by itself once the keyboard makes its scroller shorter.
  const found = findFaultsOf(windows, asks && Platform.OS === 'ios');
  await keep();
  // Lists draw and load all of their rows on the way, which takes its time.
  if (process.env.SCREENS && windows.some(isLonger)) {
    let ends = windows;
    while (ends.map(scrollDown).includes(true)) ends = await settle(200);
    found.push(...findFaultsOf(ends));
    await keep('end');
  }
  if (asks) moveKeyboard(false);
  expect([...faults.splice(0), ...new Set(found)]).toEqual([]);
});

const findFaultsOf = (windows: Placed[], mustShowOpenField = false) => [
  ...drawn().flatMap(findFaults),
  ...findCramped(windows),
  ...findCovered(windows, phone, mustShowOpenField),
];

/** Keeps what is drawn for `npm run screens`. */
async function keep(...part: string[]) {
  const { currentTestName = '', testPath } = expect.getState();
  const { SCREENS } = process.env;
  // Those named "each …" look at a list, not at a screen.
  if (!SCREENS || currentTestName.startsWith('each ')) return;
  const file = testPath?.match(/(\w+)\.test/)?.[1];
  await keepScreen(SCREENS, [file, currentTestName.replace(/\W+/g, '-'), ...part].join('-'), drawn());
}

afterAll(async () => {
  screen.unmount();
  await sandbox.close();
});

/** Starts the app as a new user finds it, or with an account that is signed in already, and opens a screen at once. */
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
  // No await before: the home tab would load meanwhile, and its many requests hold up what is tested.
  if (screenName) container().resetRoot({ index: 0, routes: [{ name: screenName as never, params: params as never }] });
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

const container = (): NavigationContainerRef<ReactNavigation.RootParamList> =>
  require('@pelloq/navigation/container').getNavigationContainer();

/**
 * Waits for a text, in the screen of a route alone when that is given: until it is drawn, the one before still stands,
 * and its header has a title without the screen. Parts learn their size on the way.
 */
export async function findText(text: string, route?: string) {
  await waitFor(
    () => {
      giveSizes();
      const texts = drawn()
        .flatMap(node => (route ? findScreen(node, openRoute(route)) : node))
        .flatMap(findTexts);
      if (!texts.some(each => each.includes(text)))
        throw new Error(`No "${text}" among: ${texts.filter(Boolean).join(' | ')}`);
    },
    { timeout: patience, interval: 50 },
  );
  patience = 45_000;
}

/** The key of the open route, which its screen wears as its id. */
function openRoute(name: string) {
  const outer = container().getRootState()?.routes.at(-1);
  const route = outer?.name === name ? outer : outer?.state?.routes.at(-1);
  if (route?.name !== name || !route.key) throw new Error(`${name} isn't open, but ${route?.name ?? outer?.name}.`);
  return route.key;
}

/** Lays out what is drawn until a pause changes nothing more. A clock on a screen changes it without end. */
async function settle(pause = 50) {
  let windows = giveSizes();
  for (let times = 0, last = ''; times < 20; times++) {
    const state = JSON.stringify(drawn().flatMap(findTexts));
    if (state === last) break;
    last = state;
    await new Promise(done => setTimeout(done, pause));
    windows = giveSizes();
  }
  return windows;
}

const drawn = () => [screen.toJSON()].flat().filter(node => node !== null);

/** Lays the screen out, and tells its parts their places. */
function giveSizes() {
  const windows = layOut(drawn(), phone, { text: estimateText });
  for (const window of windows) tellPlaces(window);
  return windows;
}
