export { encodeBase64 } from './encoding';
export {
  canPreviewUnconverted,
  FilePreviewModal,
  type FilePreviewModalReference,
  type PreviewedAttachment,
} from './FilePreviewModal';
export { PreviewModal, type PreviewModalProps } from './PreviewModal';
