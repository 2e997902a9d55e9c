export { encodeBase64 } from '@pelloq/business/encoding';
export { FilePreviewModal, type FilePreviewModalReference } from './FilePreviewModal';
export { PreviewModal, type PreviewModalProps } from './PreviewModal';
