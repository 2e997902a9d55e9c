import type { TrackEvent } from './TrackEvent';

type Core = {
  send(event: TrackEvent, options?: { immediately?: boolean }): void;
  pageChange(targetPage?: string, sourcePage?: string): void;
  close(): void;
};

/** What delivers the events, once a host has started it; until then they are dropped. */
export const running: { core?: Core } = {};
