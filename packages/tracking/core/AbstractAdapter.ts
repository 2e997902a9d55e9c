import type { TrackEvent } from '../events';
import type { SendOptions, TrackingCore } from './TrackingCore';

/** Delivers what a core collects. */
export abstract class AbstractAdapter {
  protected readonly core: TrackingCore;
  /** Laid under the properties of every event. */
  initialProperties: Record<string, unknown> = {};

  constructor({ core }: { core: TrackingCore }) {
    this.core = core;
  }

  abstract request(events: TrackEvent[], options: SendOptions): void;
  /** Ends what it listens to. */
  abstract close(): void;
}
