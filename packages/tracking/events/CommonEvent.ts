import type { TrackEvent } from './TrackEvent';
import { trackingCoreRef } from './trackingCoreRef';

type Fields = Record<string, unknown>;

/** Usage event. Create it, set its fields, then call `send` once. */
export class CommonEvent {
  /** Default fields for new events. They include the current page, which the navigation container updates. */
  static event: Partial<TrackEvent> = {};

  readonly record: TrackEvent;

  constructor(eventType: string, eventKey?: string, eventName?: string, location?: string) {
    const shared = CommonEvent.event;
    this.record = { ...shared, eventType, eventTime: Date.now() };
    if (eventKey !== undefined) this.record.eventKey = eventKey;
    if (eventName !== undefined) this.record.eventName = eventName;
    this.record.commonProperties = { ...shared.commonProperties, location };
  }

  setPage = (page?: string) => this.set('page', page);
  bindPage = this.setPage;
  setSourcePage = (page?: string) => this.set('sourcePage', page);
  setTargetPage = (page?: string) => this.set('targetPage', page);
  setPageTrackId = (id?: string) => this.set('pageTrackId', id);
  bindViewId = (id?: string) => this.set('viewId', id);
  /** Sets the properties of the event and removes those that were set before. */
  setProperties = (properties?: Fields) => this.set('properties', properties);

  /** Sends the event. Does nothing before tracking has started. */
  send() {
    const { commonProperties, properties, pageBusiness, eventName } = this.record;
    this.set('properties', {
      ...commonProperties,
      ...properties,
      business: properties?.business ?? pageBusiness,
      desc: eventName,
      location: properties?.location ?? commonProperties?.location,
    });
    trackingCoreRef.core?.send(this.record, { immediately: true });
  }

  private set<Name extends keyof TrackEvent>(name: Name, value: TrackEvent[Name]) {
    this.record[name] = value;
    return this;
  }
}
