export { AssetImage } from '@pelloq/platform/album';
export { CameraLibraryModal, type CameraLibraryModalProps } from './CameraLibraryModal';
