export { AbstractAdapter } from './AbstractAdapter';
export { type CoreOptions, type SendOptions, TrackingCore } from './TrackingCore';
