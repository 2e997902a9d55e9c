export { CameraModal, type CameraModalProps } from './CameraModal';
export type { CameraArea } from './CameraScreen';
export type { CameraResult } from './useCameraCapture';
