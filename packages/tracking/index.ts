export {
  AppEvent,
  BusinessEvent,
  ClickEvent,
  CommonEvent,
  NetworkEvent,
  PageEvent,
  VoviClickEvent,
} from './events';
export { TrackManager } from './for-hosts/manager';
export { NavigationContainer } from './for-hosts/navigation';
