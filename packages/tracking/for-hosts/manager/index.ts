export { type StartOptions, TrackManager } from './TrackManager';
