import { AppRegistry } from 'react-native';
import { Gallery } from './Gallery';

AppRegistry.registerComponent('main', () => Gallery);
AppRegistry.runApplication('main', { rootTag: document.getElementById('root') });
