import { createContext, use, useSyncExternalStore } from 'react';

export type OpenScreens = {
  /** What the user sees: a screen of the root first, the innermost one last. */
  front: readonly string[];
  all: readonly string[];
};

let open: OpenScreens = { front: [], all: [] };
const listeners = new Set<() => void>();

/** The screen that a part of the tree belongs to; none for what belongs to the whole app. */
export const ScreenContext = createContext<string | undefined>(undefined);

/** Called by the navigation, with what names its screens in `ScreenContext`. */
export function setOpenScreens(screens: OpenScreens) {
  open = screens;
  for (const listener of listeners) listener();
}

export const screenInFront = () => open.front.at(-1);

export const isScreenOpen = (screen: string) => open.all.includes(screen);

/** False while another screen has come over the one that this belongs to: no window, back key or keyboard reaches it. */
export function useIsInFront() {
  const own = use(ScreenContext);
  return useSyncExternalStore(
    onScreens,
    () => own === undefined || open.front.length === 0 || open.front.includes(own),
  );
}

export function onScreens(listener: () => void) {
  listeners.add(listener);
  return () => void listeners.delete(listener);
}
