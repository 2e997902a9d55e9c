/*
 * Wraps the file preview modal so that it accepts only files that need no conversion, and converts
 * contract attachments to the shape it expects.
 */
import {
  canPreviewWithoutConversion,
  FilePreviewModal,
  type FilePreviewModalReference,
  type PreviewedAttachment,
} from '@pelloq/file-viewer/preview';
import { getFileType } from '@pelloq/look/formats';
import type { Ref } from 'react';
import type { ContractAttachment } from '../../records';

export const PALVEXAttachmentPreview = ({ ref }: { ref: Ref<FilePreviewModalReference> }) => (
  <FilePreviewModal ref={ref} canPreview={canPreviewWithoutConversion} />
);

/**
 * Missing names and URLs become empty strings, as does an unrecognized file type.
 */
export const toPreviewedAttachment = ({ fileName = '', ossUrl = '' }: ContractAttachment): PreviewedAttachment => ({
  uri: ossUrl,
  type: getFileType(fileName) ?? '',
});
