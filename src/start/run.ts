import { pageOrigin } from '@pelloq/platform/system';
import type { ComponentType } from 'react';
import { AppRegistry } from 'react-native';

/** Registers the app under its name; a browser has nobody else to start it. */
export function runApp(name: string, Root: ComponentType) {
  AppRegistry.registerComponent(name, () => Root);
  if (pageOrigin()) AppRegistry.runApplication(name, { rootTag: document.getElementById('root') });
}
