/*
 * Delivers events of the simulated phone to subscribers, which are kept in one set per event name.
 * Delivery is synchronous, and an event without subscribers is lost.
 */
import type { PhoneEvents } from './types';

type Name = keyof PhoneEvents;
type Listener<Event extends Name> = (value: PhoneEvents[Event]) => void;

const listeners: { [Event in Name]: Set<Listener<Event>> } = {
  link: new Set(),
  notification: new Set(),
  back: new Set(),
  appState: new Set(),
};

/** Subscribes to an event of the simulated phone. Returns the unsubscribe function. */
export function onSimulatedPhoneEvent<Event extends Name>(event: Event, listener: Listener<Event>) {
  listeners[event].add(listener);
  return () => void listeners[event].delete(listener);
}

export function emitSimulatedPhoneEvent<Event extends Name>(event: Event, value: PhoneEvents[Event]) {
  // Loops over a copy, so that listeners can subscribe or unsubscribe meanwhile without changing
  // who is called this time.
  for (const listener of [...listeners[event]]) listener(value);
}
