import { useSyncExternalStore } from 'react';

export type OpenScreens = {
  /** Route keys of the visible screens, from the outermost navigator to the innermost. */
  front: readonly string[];
  all: readonly string[];
};

let read = (): OpenScreens => ({ front: [], all: [] });
const listeners = new Set<() => void>();

/**
 * Called by the navigation whenever its screens have changed. The argument is a function instead of a list, because a
 * screen may open an overlay before the navigation has reported the screen.
 */
export function setOpenScreensGetter(readScreens: () => OpenScreens) {
  read = readScreens;
  for (const listener of listeners) listener();
}

export const getFrontScreen = () => read().front.at(-1);

export const isScreenOpen = (screen: string) => read().all.includes(screen);

/** Returns whether a screen is visible. Without a screen, always returns true. */
export const useIsScreenInFront = (screen?: string) =>
  useSyncExternalStore(subscribeToScreens, () => screen === undefined || read().front.includes(screen));

export function subscribeToScreens(listener: () => void) {
  listeners.add(listener);
  return () => void listeners.delete(listener);
}
