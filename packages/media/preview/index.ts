export { getGalleryItems, toGalleryItem, useGallery } from './useGallery';
export { type DownloadFile, useOpenDocument } from './useOpenDocument';
