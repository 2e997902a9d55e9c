/**
 * Calls the registered listeners synchronously, in the order they were added, with the arguments
 * given to `tigger`.
 */
type Listener = (...args: unknown[]) => void;

export class Event {
  private listeners: Listener[] = [];

  on(listener: Listener) {
    this.listeners.push(listener);
  }

  off(listener: Listener) {
    this.listeners = this.listeners.filter(other => other !== listener);
  }

  tigger(...args: unknown[]) {
    // Loops over a copy, so a listener added during the loop isn't called until the next time.
    for (const listener of [...this.listeners]) listener(...args);
  }
}

export const EVENTS = { MINIAPP_TOKEN_INVALID: new Event() };
