export { CommonEvent } from './CommonEvent';
export { AppEvent, BusinessEvent, ClickEvent, NetworkEvent, PageEvent, VoviClickEvent } from './eventClasses';
export type { TrackEvent } from './TrackEvent';
