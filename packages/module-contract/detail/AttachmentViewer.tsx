/*
 * Lets a parent open an attachment through a ref, without holding any viewer state itself. `open`
 * on the ref checks the file type and starts the request for a signed URL; when that arrives, the
 * type decides which of the two modals shows the file. The PDF modal is driven by state, the other
 * one by its own ref.
 */
import { FilePreviewModal, type FilePreviewModalReference } from '@pelloq/file-viewer/preview';
import { getFileType } from '@pelloq/look/formats';
import { useOpenAfterRequest } from '@pelloq/records/open-after-request';
import { Toast } from '@pelloq/ui-kit/toast';
import { type Ref, useImperativeHandle, useRef, useState } from 'react';
import { PdfPreviewModal } from '../pdf-viewer/PdfPreviewModal';
import type { ContractAttachment } from '../records';

export type AttachmentViewerReference = {
  /** `source` is the system that the contract comes from. */
  open: (attachment: ContractAttachment, source: unknown) => void;
};

type AttachmentViewerProps = {
  ref: Ref<AttachmentViewerReference>;
  getSignedOssUrl: (filePath: string, source: unknown) => Promise<string | null | undefined>;
};

/** Opens a contract's attachments: PDFs in the platform's PDF web page, other files in the file viewer. */
export function AttachmentViewer({ ref, getSignedOssUrl }: AttachmentViewerProps) {
  // Closing changes `isVisible` alone; the URL stays until another PDF replaces it.
  const [pdf, setPdf] = useState({ url: '', isVisible: false });
  const preview = useRef<FilePreviewModalReference>(null);

  // The type is read from the stored path again, not from the signed URL.
  const open = useOpenAfterRequest(getSignedOssUrl, (url, path) => {
    const type = getFileType(path) ?? '';
    if (type.includes('pdf')) setPdf({ url, isVisible: true });
    else preview.current?.show({ uri: url, type });
  });

  // A path without a file type ends in a toast, before any URL is requested.
  useImperativeHandle(ref, () => ({
    open({ ossUrl = '' }, source) {
      if (getFileType(ossUrl)) open(ossUrl, source);
      else Toast.fail('不支持该文件格式的预览！');
    },
  }));

  return (
    <>
      <PdfPreviewModal
        visible={pdf.isVisible}
        pdfUrl={pdf.url}
        onRequestClose={() => setPdf({ ...pdf, isVisible: false })}
      />
      <FilePreviewModal ref={preview} canPreview={() => true} />
    </>
  );
}
