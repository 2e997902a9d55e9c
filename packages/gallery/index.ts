export { GalleryModal, type GalleryModalProps } from './GalleryModal';
export { GalleryView } from './GalleryView';
export { Gallery } from './showFullScreen';
export { type GalleryItem, type GalleryViewProps, SourceType } from './types';
export { useGalleryModal } from './useGalleryModal';
