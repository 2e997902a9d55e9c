import { type ReactElement, useSyncExternalStore } from 'react';
import type { Animated, ViewStyle } from 'react-native';
import { isScreenOpen, onScreens, screenInFront } from './screens';

export type OverlayKey = number;

export type RootTransform = Animated.WithAnimatedValue<ViewStyle['transform']>;

export type OverlayEntry = {
  key: OverlayKey;
  element: ReactElement;
  /** The host that draws it; none while no host is mounted. */
  host?: string;
  /** The screen that it was opened on, and that it stays with. What floats belongs to none. */
  screen?: string;
  /** Moves to the topmost host at once. Others stay where they opened, so that their content keeps its state. */
  floating: boolean;
  /** Hidden by its owner, and still on its way out. */
  leaving: boolean;
};

type OverlayState = {
  /** The lowest first. */
  hosts: readonly string[];
  /** Those whose window is out of sight, with the screen that it belongs to: nothing new opens there. */
  hidden: readonly string[];
  entries: readonly OverlayEntry[];
  /** How many overlays keep the app from a phone's screen reader. */
  covers: number;
  /** Where a pulled-in panel has moved the app to. */
  rootTransform?: RootTransform;
};

let state: OverlayState = { hosts: [], hidden: [], entries: [], covers: 0 };
let lastKey = 0;
const listeners = new Set<() => void>();
const animatedOut = new Set<OverlayKey>();

export function showOverlay(element: ReactElement, { floating = false } = {}): OverlayKey {
  const key = ++lastKey;
  const screen = floating ? undefined : screenInFront();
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

onScreens(() => {
  for (const { key, screen } of state.entries) if (screen !== undefined && !isScreenOpen(screen)) hideOverlay(key);
});

/** The overlay stays after `hideOverlay` until `removeOverlay`, so that it can move out of sight. */
export function animateOut(key: OverlayKey) {
  animatedOut.add(key);
  return () => {
    animatedOut.delete(key);
  };
}

/** A host in a window of its own stands above all others; the app's own host stands below them, whenever it mounts. */
export function addHost(host: string, inWindow: boolean) {
  placeEntries({ hosts: inWindow ? [...state.hosts, host] : [host, ...state.hosts] });
  return () => placeEntries({ hosts: state.hosts.filter(other => other !== host) });
}

/** The host keeps what it shows, until its window is back in sight. */
export function hideHost(host: string) {
  placeEntries({ hidden: [...state.hidden, host] });
  return () => placeEntries({ hidden: state.hidden.filter(other => other !== host) });
}

export function coverApp() {
  update({ covers: state.covers + 1 });
  return () => update({ covers: state.covers - 1 });
}

export function transformRoot(rootTransform: RootTransform) {
  update({ rootTransform });
  return () => update({ rootTransform: undefined });
}

export function useOverlays(): OverlayState {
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
