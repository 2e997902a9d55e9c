export { CameraModal, type CameraModalProps } from './CameraModal';
export type { CameraArea, CameraResult } from './CameraScreen';
