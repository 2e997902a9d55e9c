/**
 * Calls listeners synchronously by event name, in the order of their registration. `on` and `off`
 * replace an event's list instead of changing it, so a running `emit` keeps to the list it started
 * with.
 */
type Listener = (payload?: unknown) => void;

export class EventEmitter {
  /**
   * Has no prototype, so an event named "constructor" starts without listeners.
   */
  eventMap: Record<string, Listener[] | undefined> = Object.create(null);

  on(event: string, listener: Listener) {
    if (typeof listener === 'function') this.eventMap[event] = [...(this.eventMap[event] ?? []), listener];
  }

  once(event: string, listener: Listener) {
    if (typeof listener !== 'function') return;
    const wrapper: Listener = payload => {
      listener(payload);
      this.off(event, wrapper);
    };
    this.on(event, wrapper);
  }

  emit(event: string, payload?: unknown) {
    for (const listener of this.eventMap[event] ?? []) listener(payload);
  }

  off(event: string, listener: Listener) {
    this.eventMap[event] = this.eventMap[event]?.filter(registered => registered !== listener);
  }
}
