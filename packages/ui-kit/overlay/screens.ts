import { useSyncExternalStore } from 'react';

export type OpenScreens = {
  /** What the user sees: a screen of the root first, the innermost one last. */
  front: readonly string[];
  all: readonly string[];
};

let read = (): OpenScreens => ({ front: [], all: [] });
const listeners = new Set<() => void>();

/**
 * Called by the navigation whenever its screens have changed, with what names them: a screen may open a window as it comes
 * in front, before the navigation tells of it.
 */
export function setOpenScreens(readScreens: () => OpenScreens) {
  read = readScreens;
  for (const listener of listeners) listener();
}

export const screenInFront = () => read().front.at(-1);

export const isScreenOpen = (screen: string) => read().all.includes(screen);

/** Always so for what belongs to none. */
export const useIsInFront = (screen?: string) =>
  useSyncExternalStore(onScreens, () => screen === undefined || read().front.includes(screen));

export function onScreens(listener: () => void) {
  listeners.add(listener);
  return () => void listeners.delete(listener);
}
