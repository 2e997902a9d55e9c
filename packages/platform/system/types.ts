export type OS = 'android' | 'ios';
export type AppState = 'active' | 'inactive' | 'background';

export type System = {
  getOS(): OS;
  /** "14", "17.5" */
  osVersion(): string;
  /** "unknown" when the build does not tell it. */
  appVersion(): string;
  buildNumber(): string;
  /** A random id that stays the same as long as the app is installed. */
  deviceId(): string;
  /** From a source made for secrets. */
  randomBytes(length: number): Uint8Array;
  /** Gives whether it could: iOS lets no app end itself. */
  exitApp(): boolean;
  getAppState(): AppState;
  /** Returns the function that ends the listening, as every `on…` and `add…` here does. */
  onAppStateChange(listener: (state: AppState) => void): () => void;
  /** The listener added last is asked first; true means that it has handled the back key. */
  addBackHandler(listener: () => boolean): () => void;
  /** Origin of the page the app runs in; none on a phone. */
  pageOrigin(): string | undefined;
  windowSize(): { width: number; height: number };
  /** Whether `Animated` may hand animations to the system. */
  useNativeDriver: boolean;
};
