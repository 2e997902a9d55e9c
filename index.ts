// Lets a browser fetch further files of the app, and a phone know what browsers know.
import 'expo';
import '@pelloq/platform/shared-code';
import { name } from './src/manifest.json';
import { AppRoot } from './src/start/AppRoot';
import { runApp } from './src/start/run';

runApp(name, AppRoot);
