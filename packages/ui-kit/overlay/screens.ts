import { useSyncExternalStore } from 'react';

export type OpenScreens = {
  /** What the user sees: a screen of the root first, the innermost one last. */
  front: readonly string[];
  all: readonly string[];
};

let open: OpenScreens = { front: [], all: [] };
const listeners = new Set<() => void>();

/** Called by the navigation, with what names its screens. */
export function setOpenScreens(screens: OpenScreens) {
  open = screens;
  for (const listener of listeners) listener();
}

export const screenInFront = () => open.front.at(-1);

export const isScreenOpen = (screen: string) => open.all.includes(screen);

/** Always so for what belongs to none. */
export const useIsInFront = (screen?: string) =>
  useSyncExternalStore(onScreens, () => screen === undefined || open.front.includes(screen));

export function onScreens(listener: () => void) {
  listeners.add(listener);
  return () => void listeners.delete(listener);
}
