/*
 * Sets the icon color of the status bar and, on Android only, its background, because React
 * Native's `setBackgroundColor` exists just for that platform.
 */
import { getOS, getOsVersion } from '@pelloq/platform/system';
import { StatusBar } from 'react-native';
import { Palette } from './theme/palette';

/** Android 6 is the first version that supports dark icons on a transparent status bar. */
const firstVersionWithDarkIcons = 6;

export function getStatusBarBackgroundColor() {
  // Parsing keeps the major version: "5.1" gives 5, which is below 6, so the bar turns white,
  // while "6.0" leaves it transparent.
  const needsBackground = getOS() === 'android' && Number.parseInt(getOsVersion(), 10) < firstVersionWithDarkIcons;
  return needsBackground ? Palette.Theme.White : 'transparent';
}

export function statusBarNormal() {
  if (getOS() === 'android') StatusBar.setBackgroundColor(getStatusBarBackgroundColor());
  StatusBar.setBarStyle('dark-content');
}

export function statusBarTransparent() {
  if (getOS() === 'android') StatusBar.setBackgroundColor('transparent');
  StatusBar.setBarStyle('light-content');
}
