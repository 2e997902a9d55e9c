/**
 * Shape of one usage event from its creation until it is sent; only the type and time are
 * required.
 */
type Fields = Record<string, unknown>;

export type TrackEvent = {
  eventType: string;
  /** Milliseconds since 1970. */
  eventTime: number;
  eventKey?: string;
  eventName?: string;
  module?: string;
  page?: string;
  sourcePage?: string;
  targetPage?: string;
  pageTrackId?: string;
  viewId?: string;
  pageBusiness?: string;
  commonProperties?: Fields;
  properties?: Fields;
};
