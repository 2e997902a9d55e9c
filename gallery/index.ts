// Must be the first import, because it sets up fast refresh and import() before React starts.
import 'expo';
import '@pelloq/ui-kit/for-hosts';
import { AppRegistry } from 'react-native';
import { Gallery } from './Gallery';

AppRegistry.registerComponent('main', () => Gallery);
AppRegistry.runApplication('main', { rootTag: document.getElementById('root') });
