import type { TrackEvent } from './TrackEvent';

type Core = {
  send(event: TrackEvent, options?: { immediately?: boolean }): void;
  pageChange(targetPage?: string, sourcePage?: string): void;
  close(): void;
};

/**
 * Holds the tracking core, which sends the events. Undefined until the app starts tracking; events are dropped until
 * then.
 */
export const trackingCoreRef: { core?: Core } = {};
