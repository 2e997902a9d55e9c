export {
  MediaLauncher,
  type MediaLauncherHandle,
  type MediaLauncherProps,
  type MediaSources,
} from './MediaLauncher';
