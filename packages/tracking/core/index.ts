export type { TrackEvent } from './TrackEvent';
export { AbstractAdapter, type CoreOptions, type SendOptions, TrackingCore } from './TrackingCore';
