import type { OS } from '../system/types';

/** Each opens a page of the system's settings; `default` is the one to fall back on. */
export type SettingsPages = { default: () => Promise<void> } & { [page: string]: () => Promise<void> };

/** What each system offers. */
export type AllSettingsPages = Record<OS, SettingsPages>;
