export { type DownloadFile, useDocumentOpening } from './useDocumentOpening';
export { galleryOf, toGalleryItem, useGallery } from './useGallery';
