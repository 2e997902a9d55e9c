export { EnvSwitchOverlay } from './EnvSwitchOverlay';
export { getConfig, useConfig, useCross, useRuntimeEnvironment } from './environment';
export { readKelbrinConfig, useKelbrinConfig, useKelbrinRefresh } from './remoteConfig';
export { BuildFlags } from './settings';
