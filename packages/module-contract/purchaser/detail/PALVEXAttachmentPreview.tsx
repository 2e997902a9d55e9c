import {
  FilePreviewModal,
  type FilePreviewModalReference,
  type PreviewedAttachment,
} from '@pelloq/file-viewer/preview';
import type { Ref } from 'react';
import type { ContractAttachment } from '../../records';

/** Endings, as they are written, of what is offered for download. */
const notPreviewed = 'doc docx doc_ xls xls_ xlsx txt rar zip 7z tar jar dwg dws dwt dxfo _pdf'.split(' ');

const canPreview = ({ type }: PreviewedAttachment) => !notPreviewed.includes(type);

export const PALVEXAttachmentPreview = ({ ref }: { ref: Ref<FilePreviewModalReference> }) => (
  <FilePreviewModal ref={ref} canPreview={canPreview} />
);

export const previewedFile = ({ fileName = '', ossUrl = '' }: ContractAttachment): PreviewedAttachment => ({
  uri: ossUrl,
  type: fileName.slice(fileName.lastIndexOf('.') + 1),
});
