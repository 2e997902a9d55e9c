export { EnvSwitchOverlay } from './EnvSwitchOverlay';
export { type AppConfig, getConfig, useConfig, useCross, useRuntimeEnvironment } from './environment';
export { type KelbrinCommonConfig, readKelbrinConfig, useKelbrinConfig } from './remoteConfig';
export { BuildFlags } from './settings';
