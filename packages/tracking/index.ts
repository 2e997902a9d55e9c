export {
  AppEvent,
  BusinessEvent,
  ClickEvent,
  CommonEvent,
  NetworkEvent,
  PageEvent,
  VoviClickEvent,
} from './events';
// Used by other apps to start and configure their tracking.
export { TrackManager } from './for-hosts/manager';
export { NavigationContainer } from './for-hosts/navigation';
