/*
 * Connects a `TrackingCore` to the senders. The constructor puts the app start event into the
 * core's queue and registers `start`, which prepares the upload target and the common properties.
 * The core then releases its queue through `request`.
 */
import type { TrackEvent } from '../../events';
import { AbstractAdapter, type SendOptions, type TrackingCore } from '../TrackingCore';
import { AdapterHolder } from './AdapterHolder';
import { AppLifecycleEvents } from './AppLifecycleEvents';
import { DeviceProperties } from './DeviceProperties';
import { TrackEndpoints } from './TrackEndpoints';

export class TrackAdapter extends AbstractAdapter {
  private readonly holder = new AdapterHolder();
  private readonly appStateEvents: AppLifecycleEvents;

  constructor({ core }: { core: TrackingCore }) {
    super({ core });
    this.appStateEvents = new AppLifecycleEvents(core);
    // The timer delays the start until the constructors have returned. If a step of it fails,
    // `loaded` isn't reached and events stay queued.
    core.hookSubscribe('ready', () => setTimeout(() => this.start().catch(() => {})));
  }

  getDeviceInfo = () => DeviceProperties.getProperties();

  request(events: TrackEvent[], options: SendOptions) {
    this.holder.sends(events, options);
  }

  close() {
    this.appStateEvents.end();
  }

  private async start() {
    const { env, gateways, apikey, module } = this.core.config;
    const { url, httpHeader } = TrackEndpoints.getConfig(TrackEndpoints.getEnv(env), gateways);
    this.holder.init({ serverURL: url, headers: { ...httpHeader, apikey } });
    this.initialProperties = { module };
    await DeviceProperties.init();
    this.core.setPlatformProperties(this.getDeviceInfo());
    // Has to come last, because the core adds the default and platform properties on delivery.
    this.core.loaded();
  }
}
