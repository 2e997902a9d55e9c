export { AdapterHolder } from './AdapterHolder';
export { AppEventType, AppLifecycleEvents } from './AppLifecycleEvents';
export { DeviceProperties } from './DeviceProperties';
export { LogSender } from './LogSender';
export { Sdk } from './Sdk';
export { TrackAdapter } from './TrackAdapter';
export { getEnv, type TrackEndpoint, TrackEndpoints, TrackEnv } from './TrackEndpoints';
