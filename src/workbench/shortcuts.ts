import { type ResponseEnvelope, useHttpClient } from '@pelloq/http';
import { toWriteRequest } from '@pelloq/records/write';
import { AppURL } from '../constants';
import type { AppShortcut } from '../partner-apps';

export type ShortcutApp = AppShortcut & { id: string | number; iconUrl?: string };

export type ShortcutCategory = { shortcutCatCode: string; shortcutCatName: string; shortcuts?: ShortcutApp[] | null };

type ShortcutLists = { myShortcuts?: ShortcutApp[]; allShortcuts?: ShortcutCategory[] };

const ownCode = 'mine';

export const isMyAppsCard = (card: ShortcutCategory) => card.shortcutCatCode === ownCode;

/**
 * Returns the workbench's cards: one with the user's own apps, and one for each category of apps. In edit mode, the
 * categories leave out apps that the user has already added.
 */
export function groupWorkbenchApps(own: ShortcutApp[], categories: ShortcutCategory[], edited?: ShortcutApp[]) {
  const mine: ShortcutCategory = { shortcutCatCode: ownCode, shortcutCatName: '我的', shortcuts: edited ?? own };
  if (!edited) return [mine, ...categories];
  const taken = new Set(edited.map(app => app.id));
  return [
    mine,
    ...categories.map(category => ({
      ...category,
      shortcuts: category.shortcuts?.filter(app => !taken.has(app.id)),
    })),
  ];
}

export function useWorkbenchRequests() {
  return {
    getShortcuts: useHttpClient<ResponseEnvelope<ShortcutLists>>({ name: 'quarn', url: AppURL.QUARN.SHORTCUTLIST }),
    saveShortcuts: useHttpClient(toWriteRequest({ name: 'quarn', url: AppURL.QUARN.SAVESHORT })),
  };
}
