import { dataUnless, errorUnlessGiven } from '@pelloq/http';
import { useHttpClientWrap } from '../requests';
import { useAuditConfig } from '../session';

const isAddress = (url: string) => url.startsWith('http');

/** Addresses of the approval center's files, which records know by their keys. */
export function useApprovalFileUrls() {
  const { auditFileUrl } = useAuditConfig();
  const readPreview = useHttpClientWrap<string>({ name: 'auditFile', url: '/getPreviewUrl' });

  return {
    resolveFileUrl: (url: string) =>
      isAddress(url) ? url : `${auditFileUrl}/download?fileKey=${encodeURIComponent(url)}`,
    resolveUploadUrl: () => `${auditFileUrl}/upload`,
    async resolvePreviewFileUrl(url: string) {
      return isAddress(url) ? url : dataUnless(errorUnlessGiven, await readPreview({ params: { fileKey: url } }));
    },
  };
}
