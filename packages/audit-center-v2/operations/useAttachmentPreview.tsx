import { PreviewModal } from '@pelloq/file-viewer/preview';
import { useOpenAfterRequest } from '@pelloq/records/open-after-request';
import { useState } from 'react';
import { useAuditConfig } from '../session';
import { useApprovalFileUrls } from './useApprovalFileUrls';

/**
 * Returns `preview`, which opens an uploaded file by its key, and `renderPreview`, which renders the modal with the
 * file viewer.
 */
export function useAttachmentPreview() {
  const { prewFileHostNew } = useAuditConfig();
  const { resolvePreviewFileUrl } = useApprovalFileUrls();
  const [shown, setShown] = useState({ url: '', isVisible: false });
  const preview = useOpenAfterRequest(resolvePreviewFileUrl, url => setShown({ url, isVisible: true }));

  return {
    preview,
    renderPreview: () => (
      <PreviewModal
        fileUrl={shown.url}
        fileType={shown.url.split('.').at(-1) ?? ''}
        fileHost={prewFileHostNew}
        isVisible={shown.isVisible}
        onRequestClose={() => setShown({ ...shown, isVisible: false })}
      />
    ),
  };
}
