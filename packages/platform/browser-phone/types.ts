import type { Permission, PermissionStatus } from '../permissions/types';
import type { AppLifecycleState, OS } from '../system/types';

/** Behaviour of the phone that is simulated in the browser. */
export type PhoneSettings = {
  os: OS;
  osVersion: string | undefined;
  wechatInstalled: boolean;
  notificationsEnabled: boolean;
  faceResult: 'passed' | 'refused' | 'cancelled';
  /**
   * Simulated permission states. Without one, the browser itself asks for the camera and the microphone, and all other
   * permissions are granted.
   */
  permissions: Partial<Record<Permission, PermissionStatus>>;
};

export type RecordedNativeCall = { module: string; operation: string; args: unknown[] };

/** Link or notification that restarted the app. */
export type PhoneStartReason = { link?: string; notification?: { command?: string } };

export type PhoneEvents = {
  link: string;
  notification: { command?: string };
  back: undefined;
  appState: AppLifecycleState;
};

declare global {
  // Declared as an interface, since only an interface can be merged with the browser's own `Window` type.
  interface Window {
    phone?: SimulatedPhone;
  }
}

/** `window.phone` controls the simulated phone from the browser's console and from tests. */
export type SimulatedPhone = {
  /** Opens a deep link. `start` restarts the app with it. */
  link(url: string, options?: { start?: boolean }): void;
  /** Taps a push notification with this command. `start` restarts the app with it. */
  tapNotification(command?: string, options?: { start?: boolean }): void;
  back(): void;
  /** Simulates that the app was in the background for `ms` milliseconds, without waiting. */
  background(ms: number): void;
  /** Changes settings of the simulated phone until the browser tab is closed. */
  set(changes: Partial<PhoneSettings>): void;
  /** Recorded calls of native functions that don't exist in a browser, so that tests can check them. */
  calls: RecordedNativeCall[];
};
