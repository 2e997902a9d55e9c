export type OS = 'android' | 'ios';
export type AppLifecycleState = 'active' | 'inactive' | 'background';

export type SystemApi = {
  getOS(): OS;
  /** Returns a version such as "14" or "17.5". */
  getOsVersion(): string;
  /** Returns the version of the app, or "unknown" if the build doesn't include it. */
  getAppVersion(): string;
  getBuildNumber(): string;
  /** Returns a random id that stays the same as long as the app is installed. */
  getDeviceId(): string;
  /** Returns cryptographically secure random bytes. */
  getRandomBytes(length: number): Uint8Array;
  /** Closes the app. Returns false on iOS, which doesn't allow it. */
  exitApp(): boolean;
  getAppLifecycleState(): AppLifecycleState;
  /**
   * Called when the app moves to the foreground or background. Returns the unsubscribe function, like all `on…` and
   * `add…` functions of this module.
   */
  onAppLifecycleChange(listener: (state: AppLifecycleState) => void): () => void;
  /**
   * Adds a listener for Android's back key. The listener that was added last is called first. If a listener returns
   * true, the others aren't called.
   */
  addBackHandler(listener: () => boolean): () => void;
  /** Returns the origin of the web page that the app runs in. Undefined on phones. */
  getPageOrigin(): string | undefined;
  getWindowSize(): { width: number; height: number };
  /** Value for the `useNativeDriver` option of `Animated`. False in browsers, which don't support it. */
  useNativeDriver: boolean;
};
