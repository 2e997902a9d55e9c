import type { Permission, PermissionStatus } from '../permissions/types';
import type { AppState, OS } from '../system/types';

/** How the phone behaves that a browser run stands for. */
export type PhoneSettings = {
  os: OS;
  osVersion: string | undefined;
  wechatInstalled: boolean;
  notificationsEnabled: boolean;
  faceResult: 'passed' | 'refused' | 'cancelled';
  /** Answers to permission requests that a browser has no question of its own for; the rest is granted. */
  permissions: Partial<Record<Permission, PermissionStatus>>;
};

export type PhoneCall = { module: string; operation: string; args: unknown[] };

/** What a restart of the app was caused by. */
export type PhoneStart = { link?: string; notification?: { command?: string } };

export type PhoneEvents = {
  link: string;
  notification: { command?: string };
  back: undefined;
  appState: AppState;
};

declare global {
  // Merging with the browser's own type takes an interface.
  interface Window {
    phone?: Phone;
  }
}

/** `window.phone`: drives the stand-ins from the console and from tests. */
export type Phone = {
  /** Opens a link of the app, as the system does; `start` restarts the app with it. */
  link(url: string, options?: { start?: boolean }): void;
  /** Taps a notification that carries this command; `start` restarts the app with it. */
  tapNotification(command?: string, options?: { start?: boolean }): void;
  back(): void;
  /** Puts the app into the background for so many milliseconds, which pass at once. */
  background(ms: number): void;
  /** Changes how the phone behaves, until the browser tab is closed. */
  set(changes: Partial<PhoneSettings>): void;
  /** What the app asked of modules that a browser has no counterpart for. */
  calls: PhoneCall[];
};
