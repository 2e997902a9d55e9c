import { FilePreviewModal, type FilePreviewModalReference, isPreviewedAsStored } from '@pelloq/file-viewer/preview';
import { useRef } from 'react';
import { useFileStorage } from '../useFileStorage';
import type { MisconductAttachment } from './record';

/** Opens stored attachments; its `preview` belongs into the screen. */
export function useAttachmentPreview() {
  const { getFileFullUrl } = useFileStorage();
  const modal = useRef<FilePreviewModalReference>(null);

  async function open({ key, filename }: MisconductAttachment) {
    const uri = await getFileFullUrl(key).catch(() => undefined);
    const type = filename.slice(filename.lastIndexOf('.') + 1);
    if (uri) modal.current?.show({ uri, type });
  }

  return { open, preview: <FilePreviewModal ref={modal} canPreview={isPreviewedAsStored} /> };
}
