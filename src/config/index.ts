export { type AppConfig, getConfig, useConfig, useCross, useRuntimeEnvironment } from './environment';
export { EnvSwitchOverlay, RuntimeEnvironment } from './RuntimeEnvironment';
export { type KelbrinCommonConfig, readKelbrinConfig, useKelbrinConfig } from './remoteConfig';
export { BuildFlags } from './settings';
