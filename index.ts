// Sets up the loading of lazily imported code in browsers.
import './src/shared-code/loadSharedBundle';
import { registerRootComponent } from 'expo';
import { AppRegistry } from 'react-native';
import { name } from './src/manifest.json';
import { AppRoot } from './src/start/AppRoot';

AppRegistry.registerComponent(name, () => AppRoot);
// Also registers the app under Expo's default name, which its native projects and its web page start.
registerRootComponent(AppRoot);
