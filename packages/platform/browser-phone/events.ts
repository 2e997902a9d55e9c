import type { PhoneEvents } from './types';

type Name = keyof PhoneEvents;
type Listener<Event extends Name> = (value: PhoneEvents[Event]) => void;

const listeners: { [Event in Name]: Set<Listener<Event>> } = {
  link: new Set(),
  notification: new Set(),
  back: new Set(),
  appState: new Set(),
};

/** Returns the function that ends the listening. */
export function onPhoneEvent<Event extends Name>(event: Event, listener: Listener<Event>) {
  listeners[event].add(listener);
  return () => void listeners[event].delete(listener);
}

export function emitPhoneEvent<Event extends Name>(event: Event, value: PhoneEvents[Event]) {
  for (const listener of [...listeners[event]]) listener(value);
}
