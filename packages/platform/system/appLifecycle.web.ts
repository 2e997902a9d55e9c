/*
 * Tracks the app's state from the page's visibility and from simulated phone events. Both sources
 * go through `change`, which updates the one state that the getter returns.
 */
import { onSimulatedPhoneEvent } from '../browser-phone';
import type { AppLifecycleState } from './types';

const listeners = new Set<(state: AppLifecycleState) => void>();
let current: AppLifecycleState = document.hidden ? 'background' : 'active';

function change(state: AppLifecycleState) {
  // Both sources may report the same state, and listeners should hear only transitions.
  if (state === current) return;
  current = state;
  for (const listener of [...listeners]) listener(state);
}

document.addEventListener('visibilitychange', () => change(document.hidden ? 'background' : 'active'));
onSimulatedPhoneEvent('appState', change);

export const getAppLifecycleState = () => current;

export function onAppLifecycleChange(listener: (state: AppLifecycleState) => void) {
  listeners.add(listener);
  return () => void listeners.delete(listener);
}
