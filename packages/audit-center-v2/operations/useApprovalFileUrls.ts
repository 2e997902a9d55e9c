import { getCheckedData, getExplicitErrorIfNoData } from '@pelloq/http';
import { useHttpClientWrap } from '../requests';
import { useAuditConfig } from '../session';

const isUrl = (url: string) => url.startsWith('http');

/** Returns functions that resolve the URLs of the approval center's files. Records contain only the files' keys. */
export function useApprovalFileUrls() {
  const { auditFileUrl } = useAuditConfig();
  const requestPreviewUrl = useHttpClientWrap<string>({ name: 'auditFile', url: '/getPreviewUrl' });

  return {
    resolveFileUrl: (url: string) => (isUrl(url) ? url : `${auditFileUrl}/download?fileKey=${encodeURIComponent(url)}`),
    resolveUploadUrl: () => `${auditFileUrl}/upload`,
    async resolvePreviewFileUrl(url: string) {
      return isUrl(url)
        ? url
        : getCheckedData(getExplicitErrorIfNoData, await requestPreviewUrl({ params: { fileKey: url } }));
    },
  };
}
