export { CommonEvent, type TrackEvent } from './CommonEvent';
export { AppEvent, BusinessEvent, ClickEvent, NetworkEvent, PageEvent, VoviClickEvent } from './kinds';
