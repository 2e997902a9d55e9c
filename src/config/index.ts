export { EnvSwitchOverlay } from './EnvSwitchOverlay';
export { getConfig, useConfig, useCross, useRuntimeEnvironment } from './environment';
export { getStoredRemoteConfig, useReloadRemoteConfig, useRemoteConfig } from './remoteConfig';
export { BuildFlags } from './settings';
