import type { OS } from '../system/types';

/** Functions that open a page of the system's settings. `default` is the fallback for pages that a system lacks. */
export type SystemSettingsPages = { default: () => Promise<void> } & { [page: string]: () => Promise<void> };

export type SystemSettingsPagesByOs = Record<OS, SystemSettingsPages>;
