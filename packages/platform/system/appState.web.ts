/*
 * Holds the current app state, which starts from the page's visibility and then follows visibility
 * changes and simulated phone events.
 */
import { onSimulatedPhoneEvent } from '../browser-phone';
import type { AppState } from './types';

const listeners = new Set<(state: AppState) => void>();
let current: AppState = document.hidden ? 'background' : 'active';

function change(state: AppState) {
  if (state === current) return;
  // Updated before the loop, so that a listener calling `getAppState` already gets the new state.
  current = state;
  for (const listener of [...listeners]) listener(state);
}

document.addEventListener('visibilitychange', () => change(document.hidden ? 'background' : 'active'));
onSimulatedPhoneEvent('appState', change);

export const getAppState = () => current;

export function onAppStateChange(listener: (state: AppState) => void) {
  listeners.add(listener);
  return () => void listeners.delete(listener);
}
