export { useWebCoreInstaller } from './useWebCoreInstaller';
export type { WebCoreSource } from './webCore';
