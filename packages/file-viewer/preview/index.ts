export { encodeBase64 } from './encoding';
export {
  canPreviewWithoutConversion,
  FilePreviewModal,
  type FilePreviewModalReference,
  type PreviewedAttachment,
} from './FilePreviewModal';
export { PreviewModal, type PreviewModalProps } from './PreviewModal';
