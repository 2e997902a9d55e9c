import { PreviewModal } from '@pelloq/file-viewer/preview';
import { useState } from 'react';
import { useAuditConfig } from '../session';
import { useApprovalFileUrls } from './useApprovalFileUrls';

/** Shows an uploaded file, known by its key, in the platform's file viewer. */
export function useAttachmentPreview() {
  const { prewFileHostNew } = useAuditConfig();
  const { resolvePreviewFileUrl } = useApprovalFileUrls();
  const [shown, setShown] = useState({ url: '', isVisible: false });

  return {
    preview: async (key: string) => setShown({ url: await resolvePreviewFileUrl(key), isVisible: true }),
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
