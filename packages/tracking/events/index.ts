export type { TrackEvent } from '../core/TrackEvent';
export { CommonEvent } from './CommonEvent';
export { AppEvent, BusinessEvent, ClickEvent, NetworkEvent, PageEvent, VoviClickEvent } from './kinds';
