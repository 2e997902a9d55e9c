import { onAppLifecycleChange } from '@pelloq/platform/system';
import type { TrackingCore } from '../TrackingCore';

export const AppEventType = 'app';

/** Sends events when the app starts, goes to the background or returns to the foreground. */
export class AppLifecycleEvents {
  readonly end: () => void;

  constructor(private readonly core: TrackingCore) {
    this.send('ev_app_app_start', '应用启动');
    this.end = onAppLifecycleChange(state => {
      if (state === 'background') this.send('ev_app_app_background', '应用进入后台');
      if (state === 'active') this.send('ev_app_app_foreground', '应用进入前台');
    });
  }

  private send(eventKey: string, eventName: string) {
    this.core.send({ eventType: AppEventType, eventTime: Date.now(), eventKey, eventName, module: '', page: '' });
  }
}
