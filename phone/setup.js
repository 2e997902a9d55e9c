jest.mock('react-native-nitro-modules', () => ({}));
jest.mock('react-native-safe-area-context', () => require('react-native-safe-area-context/jest/mock').default);

const core = require('expo-modules-core');
const { Image, NativeModules } = require('react-native');

/** What a native module's stand-in lacks answers every call with nothing. */
core.requireNativeModule = name =>
  new Proxy(core.requireOptionalNativeModule(name) ?? {}, {
    get: (module, member) => (member in module || typeof member === 'symbol' ? module[member] : function silent() {}),
  });

NativeModules.RNCWebViewModule = {};
Image.prefetch = async () => true;
