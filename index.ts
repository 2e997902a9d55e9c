// Lets a browser fetch further files of the app.
import './src/shared-code/fetch';
import { registerRootComponent } from 'expo';
import { AppRegistry } from 'react-native';
import { name } from './src/manifest.json';
import { AppRoot } from './src/start/AppRoot';

AppRegistry.registerComponent(name, () => AppRoot);
// The toolkit's own name, which its phone projects and its browser page start.
registerRootComponent(AppRoot);
