export { CameraView } from './CameraView';
export type * from './types';
