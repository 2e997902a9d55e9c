import { type ReactElement, useSyncExternalStore } from 'react';
import type { Animated, ViewStyle } from 'react-native';
import { markLastButtonAsCovered } from '../presses';
import { getFrontScreen, isScreenOpen, subscribeToScreens } from './openScreens';

export type OverlayKey = number;

export type RootTransform = Animated.WithAnimatedValue<ViewStyle['transform']>;

export type OverlayEntry = {
  key: OverlayKey;
  element: ReactElement;
  /** Id of the `OverlayHost` that renders the overlay. Undefined while none is mounted. */
  host?: string;
  /**
   * Screen on which the overlay was opened. The overlay is hidden and closed together with it. Undefined for floating
   * overlays.
   */
  screen?: string;
  /**
   * Whether the overlay always moves to the topmost `OverlayHost`, like a toast. Other overlays stay in the same host,
   * so that their content keeps its state.
   */
  floating: boolean;
  /** Whether the overlay has been hidden, but its exit animation is still running. */
  leaving: boolean;
};

type OverlayState = {
  /** Ids of all mounted `OverlayHost` components, from the lowest to the topmost. */
  hosts: readonly string[];
  /** Ids of the `OverlayHost` components that are hidden together with their screen. No new overlays open there. */
  hidden: readonly string[];
  entries: readonly OverlayEntry[];
  /** Number of open modals and overlays that hide the app from the phone's screen reader. */
  covers: number;
  /** Transform of the app while a side panel is open. */
  rootTransform?: RootTransform;
};

let state: OverlayState = { hosts: [], hidden: [], entries: [], covers: 0 };
let lastKey = 0;
const listeners = new Set<() => void>();
const animatedOut = new Set<OverlayKey>();

export function showOverlay(element: ReactElement, { floating = false } = {}): OverlayKey {
  const key = ++lastKey;
  if (!floating) markLastButtonAsCovered();
  const screen = floating ? undefined : getFrontScreen();
  const entry: OverlayEntry = { key, element, host: topHost(), screen, floating, leaving: false };
  update({ entries: [...state.entries, entry] });
  return key;
}

export function hideOverlay(key: OverlayKey) {
  if (animatedOut.has(key)) {
    update({ entries: state.entries.map(entry => (entry.key === key ? { ...entry, leaving: true } : entry)) });
  } else {
    removeOverlay(key);
  }
}

export function removeOverlay(key: OverlayKey) {
  if (state.entries.some(entry => entry.key === key)) {
    update({ entries: state.entries.filter(entry => entry.key !== key) });
  }
}

subscribeToScreens(() => {
  markLastButtonAsCovered();
  for (const { key, screen } of state.entries) if (screen !== undefined && !isScreenOpen(screen)) hideOverlay(key);
});

/** Lets an overlay play an exit animation: after `hideOverlay` it stays mounted until `removeOverlay` is called. */
export function enableOverlayExitAnimation(key: OverlayKey) {
  animatedOut.add(key);
  return () => {
    animatedOut.delete(key);
  };
}

/**
 * Registers an `OverlayHost`. A host inside a modal (`inWindow`) is above all earlier ones. The host of the app's root
 * is always the lowest, even if it mounts later.
 */
export function addOverlayHost(host: string, inWindow: boolean) {
  if (inWindow) markLastButtonAsCovered();
  placeEntries({ hosts: inWindow ? [...state.hosts, host] : [host, ...state.hosts] });
  return () => placeEntries({ hosts: state.hosts.filter(other => other !== host) });
}

/** Marks an `OverlayHost` as hidden. It keeps its overlays, but new ones open in another host. */
export function markOverlayHostHidden(host: string) {
  placeEntries({ hidden: [...state.hidden, host] });
  return () => placeEntries({ hidden: state.hidden.filter(other => other !== host) });
}

export function hideAppFromScreenReader() {
  update({ covers: state.covers + 1 });
  return () => update({ covers: state.covers - 1 });
}

export function applyRootTransform(rootTransform: RootTransform) {
  update({ rootTransform });
  return () => update({ rootTransform: undefined });
}

export function useOverlayStore(): OverlayState {
  return useSyncExternalStore(subscribe, () => state);
}

const topHost = ({ hosts, hidden } = state) => hosts.findLast(host => !hidden.includes(host));

function placeEntries(change: Partial<Pick<OverlayState, 'hosts' | 'hidden'>>) {
  const { hosts, hidden } = { ...state, ...change };
  const top = topHost({ ...state, hosts, hidden });
  const isPlaced = (entry: OverlayEntry) => !entry.floating && entry.host !== undefined && hosts.includes(entry.host);
  const entries = state.entries
    .filter(entry => isPlaced(entry) || !entry.leaving)
    .map(entry => (isPlaced(entry) || entry.host === top ? entry : { ...entry, host: top }));
  update({ hosts, hidden, entries });
}

function update(change: Partial<OverlayState>) {
  state = { ...state, ...change };
  for (const listener of listeners) listener();
}

function subscribe(listener: () => void) {
  listeners.add(listener);
  return () => {
    listeners.delete(listener);
  };
}
