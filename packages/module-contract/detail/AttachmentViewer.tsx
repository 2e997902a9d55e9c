import { getFileType } from '@pelloq/business/formats';
import { PrimaryLoading } from '@pelloq/business/loading';
import { FilePreviewModal, type FilePreviewModalReference } from '@pelloq/file-viewer/preview';
import { messageOf, wasTold } from '@pelloq/http/core';
import { Toast } from '@pelloq/ui-kit/toast';
import { type Ref, useImperativeHandle, useRef, useState } from 'react';
import { PdfPreviewModal } from '../pdf-viewer/PdfPreviewModal';
import type { ContractAttachment } from '../records';

export type AttachmentViewerReference = {
  /** `source`: the system that the contract comes from. */
  open: (attachment: ContractAttachment, source: unknown) => void;
};

type AttachmentViewerProps = {
  ref: Ref<AttachmentViewerReference>;
  getSignedOssUrl: (filePath: string, source: unknown) => Promise<string | null | undefined>;
};

/** Shows a contract's files: PDFs on the platform's page for them, all others in the file viewer. */
export function AttachmentViewer({ ref, getSignedOssUrl }: AttachmentViewerProps) {
  const [isOpening, setOpening] = useState(false);
  const [pdf, setPdf] = useState({ url: '', isVisible: false });
  const preview = useRef<FilePreviewModalReference>(null);

  async function open({ ossUrl = '' }: ContractAttachment, source: unknown) {
    const type = getFileType(ossUrl);
    if (!type) return Toast.fail('不支持该文件格式的预览！');
    setOpening(true);
    try {
      const url = await getSignedOssUrl(ossUrl, source);
      if (!url || typeof url !== 'string') throw new Error('文件地址错误');
      if (type.includes('pdf')) setPdf({ url, isVisible: true });
      else preview.current?.show({ uri: url, type });
    } catch (failure) {
      if (!wasTold(failure)) Toast.warning(messageOf(failure));
    }
    setOpening(false);
  }

  useImperativeHandle(ref, () => ({ open }));

  return (
    <>
      {isOpening && <PrimaryLoading text="请稍后..." />}
      <PdfPreviewModal
        visible={pdf.isVisible}
        pdfUrl={pdf.url}
        onRequestClose={() => setPdf({ ...pdf, isVisible: false })}
      />
      <FilePreviewModal ref={preview} canPreview={() => true} />
    </>
  );
}
