export { CommonEvent } from './CommonEvent';
export { AppEvent, BusinessEvent, ClickEvent, NetworkEvent, PageEvent, VoviClickEvent } from './kinds';
export type { TrackEvent } from './TrackEvent';
