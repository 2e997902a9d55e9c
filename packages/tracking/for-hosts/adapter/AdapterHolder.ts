/*
 * Passes a batch on one event at a time, to Umeng first and then to the upload. Call `init` before
 * sending, since `LogSender` drops events while it has no target.
 */
import { umeng } from '@pelloq/platform/analytics';
import type { TrackEvent } from '../../events';
import type { SendOptions } from '../TrackingCore';
import { LogSender, type LogTarget } from './LogSender';
import { toUmengParameters } from './toUmengParameters';

/** Sends each event to the log service and to the Umeng analytics module. */
export class AdapterHolder {
  private readonly logSender = new LogSender();

  init = (target: LogTarget) => this.logSender.init(target);

  sends(events: TrackEvent[], options: SendOptions) {
    for (const event of events) this.send(event, options);
  }

  send(event: TrackEvent, _options: SendOptions) {
    if (__DEV__) console.debug(event);
    this.sendToUmeng(event);
    this.logSender.send(event);
  }

  sendToUmeng(event: TrackEvent) {
    const { eventType, eventKey } = event;
    // A key of 127 characters still passes, one of 128 doesn't. Events stopped here are uploaded
    // all the same.
    if (eventType === 'network' || !eventKey || eventKey.length >= 128) return;
    umeng.eventWithParameters(eventKey, toUmengParameters(event));
  }
}
