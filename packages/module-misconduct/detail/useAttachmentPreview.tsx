import {
  canPreviewWithoutConversion,
  FilePreviewModal,
  type FilePreviewModalReference,
} from '@pelloq/file-viewer/preview';
import { getFileType } from '@pelloq/look/formats';
import { useOpenAfterRequest } from '@pelloq/records/open-after-request';
import { useRef } from 'react';
import { useFileStorage } from '../useFileStorage';
import type { MisconductAttachment } from './record';

/** Returns `open`, which shows an attachment, and `preview`, a modal that the screen has to render for it. */
export function useAttachmentPreview() {
  const { getFileFullUrl } = useFileStorage();
  const modal = useRef<FilePreviewModalReference>(null);

  const open = useOpenAfterRequest(
    ({ key }: MisconductAttachment) => getFileFullUrl(key),
    (uri, { filename = '' }) => modal.current?.show({ uri, type: getFileType(filename) ?? '' }),
  );

  return { open, preview: <FilePreviewModal ref={modal} canPreview={canPreviewWithoutConversion} /> };
}
