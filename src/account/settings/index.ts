export { AboutUsScreen } from './AboutUsScreen';
export { SystemSettingsScreen } from './SystemSettingsScreen';
