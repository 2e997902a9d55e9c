export type OS = 'android' | 'ios';
export type AppState = 'active' | 'inactive' | 'background';

export type System = {
  getOS(): OS;
  /** Returns a version such as "14" or "17.5". */
  osVersion(): string;
  /** Returns the version of the app, or "unknown" if the build doesn't include it. */
  appVersion(): string;
  buildNumber(): string;
  /** Returns a random id that stays the same as long as the app is installed. */
  deviceId(): string;
  /** Returns cryptographically secure random bytes. */
  randomBytes(length: number): Uint8Array;
  /** Closes the app. Returns false on iOS, which doesn't allow it. */
  exitApp(): boolean;
  getAppState(): AppState;
  /** Returns the unsubscribe function, as do all `on…` and `add…` functions here. */
  onAppStateChange(listener: (state: AppState) => void): () => void;
  /** The listener added last is called first. If it returns true, the others aren't called. */
  addBackHandler(listener: () => boolean): () => void;
  /** Returns the origin of the web page that the app runs in. Undefined on phones. */
  pageOrigin(): string | undefined;
  windowSize(): { width: number; height: number };
  /** Value for the `useNativeDriver` option of `Animated`. False in browsers, which don't support it. */
  useNativeDriver: boolean;
};
