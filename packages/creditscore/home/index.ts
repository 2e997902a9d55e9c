export { type BannerItem, PALVEXGallery } from './PALVEXGallery';
export { useCmdNavigation } from './useCmdNavigation';
