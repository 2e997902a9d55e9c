require('../scripts/clock').startClock();

jest.mock('react-native-nitro-modules', () => ({}));
jest.mock('react-native-webview', () => ({
  WebView(props) {
    const isApple = require('react-native').Platform.OS === 'ios';
    const { default: View } = jest.requireActual(`react-native-webview/lib/WebView.${isApple ? 'ios' : 'android'}`);
    return require('react').createElement(View, props);
  },
}));

// What is native below these has a stand-in.
jest.unmock('react-native/Libraries/AppState/AppState');
jest.unmock('react-native/Libraries/Linking/Linking');

/** A native module without a stand-in answers every call with nothing. */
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

// What they keep outlives a restart of the app, for which a test resets the modules.
const { mmkv: mockMmkv } = require('./stand-ins');
jest.mock('react-native-mmkv', () => mockMmkv);

const { Dimensions, Image, NativeModules, Platform } = require('react-native');

// Timers that live as long as an app does don't keep its tests from ending.
for (const name of ['setTimeout', 'setInterval']) {
  const start = globalThis[name];
  globalThis[name] = (...args) => start(...args).unref();
}

NativeModules.RNCWebViewModule = { shouldStartLoadWithLockIdentifier() {} };
Image.prefetch = async () => true;

// Each screen has the size of a phone's, and what the system draws over it.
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
