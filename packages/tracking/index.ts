export {
  AppEvent,
  BusinessEvent,
  ClickEvent,
  CommonEvent,
  NetworkEvent,
  PageEvent,
  VoviClickEvent,
} from './events';
export { TrackManager } from './manager';
export { NavigationContainer } from './navigation';
