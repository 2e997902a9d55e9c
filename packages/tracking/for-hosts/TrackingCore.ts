import type { TrackEvent } from '../events/TrackEvent';

type Fields = Record<string, unknown>;

export type CoreOptions = {
  Adapter: new (options: { core: TrackingCore }) => AbstractAdapter;
  apikey: string;
  env: string;
  business?: string;
  system?: string;
  module?: string;
  platform: string;
  /** Base URL of the API gateway for each environment. */
  gateways: Record<string, string>;
};

export type SendOptions = { immediately?: boolean };

/** Adds common fields to each event and passes it to the adapter. Queues events until the adapter is ready. */
export class TrackingCore {
  private readonly adapter: AbstractAdapter;
  private readonly readyHandlers: (() => void)[] = [];
  private queue: [TrackEvent, SendOptions][] | undefined = [];
  private platformProperties: Fields = {};
  private user: Fields = {};
  private page: string | undefined;

  constructor(readonly config: CoreOptions) {
    this.adapter = new config.Adapter({ core: this });
    for (const handle of this.readyHandlers) handle();
  }

  send(event: TrackEvent, options: SendOptions = {}) {
    if (this.queue) this.queue.push([event, options]);
    else this.deliver(event, options);
  }

  pageChange(targetPage?: string, _sourcePage?: string) {
    this.page = targetPage;
  }

  setUserInfo(user: Fields) {
    this.user = user;
  }

  setPlatformProperties(properties: Fields) {
    this.platformProperties = properties;
  }

  hookSubscribe(_hook: 'ready', handler: () => void) {
    this.readyHandlers.push(handler);
  }

  /** Called when the adapter is ready. Sends the queued events, and later ones immediately. */
  loaded() {
    const queue = this.queue ?? [];
    this.queue = undefined;
    for (const [event, options] of queue) this.deliver(event, options);
  }

  close() {
    this.adapter.close();
  }

  private deliver(event: TrackEvent, options: SendOptions) {
    const { business, system, platform } = this.config;
    const complete = {
      business,
      system,
      platform,
      page: this.page,
      ...event,
      ...this.user,
      platformProperties: this.platformProperties,
      properties: { ...this.adapter.initialProperties, ...event.properties },
    };
    try {
      this.adapter.request([complete], options);
    } catch {
      // Sending throws if the properties can't be converted to JSON. A tracking error must not affect the app.
    }
  }
}

/** Base class for adapters, which send the events of a `TrackingCore`. */
export abstract class AbstractAdapter {
  protected readonly core: TrackingCore;
  /** Default properties of all events. */
  initialProperties: Record<string, unknown> = {};

  constructor({ core }: { core: TrackingCore }) {
    this.core = core;
  }

  abstract request(events: TrackEvent[], options: SendOptions): void;
  /** Removes the adapter's event listeners. */
  abstract close(): void;
}
