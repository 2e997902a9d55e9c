export { type DownloadFile, openFile } from './openFile';
export { galleryOf, toGalleryItem, useGallery } from './useGallery';
