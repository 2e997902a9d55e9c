/*
 * Loads the core and its adapter on demand and publishes the core in `trackingCoreRef`, where
 * events look for it. `session` then sets or clears the user of that core.
 */
import { getOS } from '@pelloq/platform/system';
import { trackingCoreRef } from '../../events/trackingCoreRef';
import type { TrackingCore } from '../TrackingCore';
import { type StartOptions, validateTrackingOptions } from './startOptions';

export type { StartOptions } from './startOptions';

type Session = { login: (userId: string) => void; logout: () => void };

/** Starts tracking and sets its user. Events are dropped until `init` is called. */
export class TrackManager {
  static readonly manager = new TrackManager();

  session: Session | undefined;

  get harrowel() {
    return trackingCoreRef.core as TrackingCore | undefined;
  }

  _checkInitParams = validateTrackingOptions;

  async init(options: StartOptions) {
    // Comes first, so invalid options leave tracking that is already running untouched.
    this._checkInitParams(options);
    const [{ TrackingCore }, { getEnv, TrackAdapter }] = await Promise.all([
      import('../TrackingCore'),
      import('../adapter'),
    ]);

    const { apikey, env, business, system, module, userType, gateways } = options;
    // Without this, the lifecycle listener of the old core would go on sending its own background
    // and foreground events.
    trackingCoreRef.core?.close();
    const core = new TrackingCore({
      Adapter: TrackAdapter,
      apikey,
      env: getEnv(env),
      business,
      system,
      module,
      platform: getOS(),
      gateways,
    });
    trackingCoreRef.core = core;
    // Bound to this core: a session kept from an earlier `init` doesn't change the user of the new
    // one.
    this.session = {
      login: userId => core.setUserInfo({ userId, userType }),
      logout: () => core.setUserInfo({ userId: '' }),
    };
  }
}
