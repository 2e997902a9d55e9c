import { getOS, osVersion } from '@pelloq/platform/system';
import { StatusBar } from 'react-native';
import { Palette } from './theme/palette';

/** Android 6, whose system version is 23, is the first that can draw dark signs on a clear status bar. */
const firstWithDarkSigns = 6;

export function getStatusBarBackgroundColor() {
  const needsGround = getOS() === 'android' && Number.parseInt(osVersion(), 10) < firstWithDarkSigns;
  return needsGround ? Palette.Theme.White : 'transparent';
}

export function statusBarNormal() {
  if (getOS() === 'android') StatusBar.setBackgroundColor(getStatusBarBackgroundColor());
  StatusBar.setBarStyle('dark-content');
}

export function statusBarTransparent() {
  if (getOS() === 'android') StatusBar.setBackgroundColor('transparent');
  StatusBar.setBarStyle('light-content');
}
