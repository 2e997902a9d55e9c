import type { TrackEvent } from '../events/TrackEvent';

type Fields = Record<string, unknown>;

export type CoreOptions = {
  Adapter: new (made: { core: TrackingCore }) => AbstractAdapter;
  apikey: string;
  env: string;
  business?: string;
  system?: string;
  module?: string;
  platform: string;
  /** The API gateway of each environment. */
  gateways: Record<string, string>;
};

export type SendOptions = { immediately?: boolean };

/** Collects events until the adapter is ready for them, and completes each with what all of them share. */
export class TrackingCore {
  private readonly adapter: AbstractAdapter;
  private readonly readyHandlers: (() => void)[] = [];
  private waiting: [TrackEvent, SendOptions][] | undefined = [];
  private platformProperties: Fields = {};
  private user: Fields = {};
  private page: string | undefined;

  constructor(readonly config: CoreOptions) {
    this.adapter = new config.Adapter({ core: this });
    for (const handle of this.readyHandlers) handle();
  }

  send(event: TrackEvent, options: SendOptions = {}) {
    if (this.waiting) this.waiting.push([event, options]);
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

  /** From now on events go out at once, those that have waited first. */
  loaded() {
    const waiting = this.waiting ?? [];
    this.waiting = undefined;
    for (const [event, options] of waiting) this.deliver(event, options);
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
      // Properties that no text can hold; counting must not break what is counted.
    }
  }
}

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
