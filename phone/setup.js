jest.mock('react-native-nitro-modules', () => ({}));
jest.mock('react-native-safe-area-context', () => require('react-native-safe-area-context/jest/mock').default);

const core = require('expo-modules-core');
const { Image, NativeModules } = require('react-native');

const listener = { remove() {} };

/** In place of what a native class makes, such as a video player. */
const silentObject = () =>
  new Proxy(
    {},
    { get: (made, member) => (member in made || typeof member === 'symbol' ? made[member] : () => listener) },
  );

/** What a native module's stand-in lacks answers every call with nothing. */
core.requireNativeModule = name =>
  new Proxy(core.requireOptionalNativeModule(name) ?? {}, {
    get(module, member) {
      if (member in module || typeof member === 'symbol') return module[member];
      return function silent() {
        return new.target ? silentObject() : undefined;
      };
    },
  });

// Timers that live as long as an app does don't keep its tests from ending.
for (const name of ['setTimeout', 'setInterval']) {
  const start = globalThis[name];
  globalThis[name] = (...args) => start(...args).unref();
}

NativeModules.RNCWebViewModule = { shouldStartLoadWithLockIdentifier() {} };
Image.prefetch = async () => true;
