require('../scripts/clock').startClock();

jest.mock('react-native-nitro-modules', () => ({}));
jest.mock('react-native-webview', () => ({
  WebView(props) {
    const isApple = require('react-native').Platform.OS === 'ios';
    const { default: View } = jest.requireActual(`react-native-webview/lib/WebView.${isApple ? 'ios' : 'android'}`);
    return require('react').createElement(View, props);
  },
}));

// Use the real modules, because their native parts have mocks.
jest.unmock('react-native/Libraries/AppState/AppState');
jest.unmock('react-native/Libraries/Linking/Linking');

/** Calls to native modules without a mock return undefined. */
const mockSilence = () =>
  new Proxy(
    {},
    { get: (module, member) => (member in module || typeof member === 'symbol' ? module[member] : silent) },
  );
function silent() {}

jest.mock('expo-modules-core', () => ({
  ...jest.requireActual('expo-modules-core'),
  requireNativeModule: name => globalThis.expo.modules[name] ?? mockSilence(),
}));

// Loaded outside the mock factories, so that stored data survives `jest.resetModules()`, which restarts the app.
const { mmkv: mockMmkv } = require('./mocks');
jest.mock('react-native-mmkv', () => mockMmkv);

const { Dimensions, Image, NativeModules, Platform } = require('react-native');

// Lets Jest exit while timers are active, because some timers run as long as the app.
for (const name of ['setTimeout', 'setInterval']) {
  const start = globalThis[name];
  globalThis[name] = (...args) => start(...args).unref();
}

NativeModules.RNCWebViewModule = { shouldStartLoadWithLockIdentifier() {} };
Image.prefetch = async () => true;

// Sets the screen size and the safe area insets of a phone.
const { phones } = require('./layout/phones');
const { width, height, top, bottom } = phones[Platform.OS];
const size = { width, height, scale: 1, fontScale: 1 };
Dimensions.set({ window: size, screen: size });

const mockMetrics = { frame: { x: 0, y: 0, width, height }, insets: { top, bottom, left: 0, right: 0 } };
jest.mock('react-native-safe-area-context', () => {
  const { default: mock } = require('react-native-safe-area-context/jest/mock');
  const { createElement } = require('react');
  const SafeAreaProvider = props => createElement(mock.SafeAreaProvider, { initialMetrics: mockMetrics, ...props });
  return { ...mock, initialWindowMetrics: mockMetrics, SafeAreaProvider };
});
