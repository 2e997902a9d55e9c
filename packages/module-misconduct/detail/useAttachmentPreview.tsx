import {
  FilePreviewModal,
  type FilePreviewModalReference,
  type PreviewedAttachment,
} from '@pelloq/file-viewer/preview';
import { useRef } from 'react';
import { useFileStorage } from '../useFileStorage';
import type { MisconductAttachment } from './record';

const notPreviewed = 'doc docx doc_ xls xls_ xlsx txt rar zip 7z tar jar dwg dws dwt dxfo _pdf'.split(' ');
const canPreview = ({ type }: PreviewedAttachment) => !notPreviewed.includes(type);

/** Opens stored attachments; its `preview` belongs into the screen. */
export function useAttachmentPreview() {
  const { getFileFullUrl } = useFileStorage();
  const modal = useRef<FilePreviewModalReference>(null);

  async function open({ key, filename }: MisconductAttachment) {
    const uri = await getFileFullUrl(key).catch(() => undefined);
    const type = filename.slice(filename.lastIndexOf('.') + 1);
    if (uri) modal.current?.show({ uri, type });
  }

  return { open, preview: <FilePreviewModal ref={modal} canPreview={canPreview} /> };
}
