export { encodeBase64 } from './encoding';
export {
  FilePreviewModal,
  type FilePreviewModalReference,
  isPreviewedAsStored,
  type PreviewedAttachment,
} from './FilePreviewModal';
export { PreviewModal, type PreviewModalProps } from './PreviewModal';
