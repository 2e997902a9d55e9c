export {
  AppEvent,
  BusinessEvent,
  ClickEvent,
  CommonEvent,
  NetworkEvent,
  PageEvent,
  VoviClickEvent,
} from './events';
// Other apps begin and steer their tracking by these.
export { TrackManager } from './for-hosts/manager';
export { NavigationContainer } from './for-hosts/navigation';
