/*
 * Puts the mocks in place of the phone's native modules as a side effect of being imported. Expo
 * modules go into `globalThis.expo.modules`, and those of React Native and other packages into
 * `NativeModules`.
 */
import { NativeModules } from 'react-native';
import { ExpoMediaLibraryNext } from './album';
import { ExpoCamera } from './camera';
import { CookieManager } from './cookies';
import { ExpoCrypto } from './crypto';
import { AppState, DeviceEventManager, ExpoApplication, ExpoDevice, ExpoNetwork, PlatformConstants } from './device';
import { FileSystem, RNZipArchive } from './files';
import { ExpoImageManipulator } from './images';
import { Linking } from './links';
import { ExpoClipboard, ExpoDocumentPicker, ExpoIntentLauncher, ExpoSharing } from './otherApps';
import { PermissionsAndroid } from './permissions';
import { Networking } from './requests';
import { ExpoSecureStore } from './storage';
import { ExpoVideo } from './video';

export { mmkv } from './storage';

// Registers each mock under the name of the native module, so that the JavaScript code of the packages runs unchanged.
Object.assign(globalThis.expo.modules, {
  ExpoApplication,
  ExpoCamera,
  ExpoClipboard,
  ExpoCrypto,
  ExpoDevice,
  ExpoDocumentPicker,
  ExpoImageManipulator,
  ExpoIntentLauncher,
  ExpoMediaLibraryNext,
  ExpoNetwork,
  ExpoSecureStore,
  ExpoSharing,
  ExpoVideo,
  FileSystem,
});

/**
 * `NativeEventEmitter` warns about native modules that lack these two methods.
 */
const emitter = { addListener() {}, removeListeners() {} };
/**
 * Later spreads win, so a mock's own methods replace the empty ones, and `Networking` keeps the
 * existing methods that its mock doesn't define.
 */
const modules = {
  AppState: { ...emitter, ...AppState },
  CookieManager,
  DeviceEventManager,
  IntentAndroid: Linking,
  LinkingManager: { ...emitter, ...Linking },
  Networking: { ...NativeModules.Networking, ...Networking },
  PermissionsAndroid,
  PlatformConstants,
  RNZipArchive: { ...emitter, ...RNZipArchive },
};
// Defining the property, unlike assigning it, also replaces a getter, provided that the property
// is configurable.
for (const [name, value] of Object.entries(modules)) Object.defineProperty(NativeModules, name, { value });
