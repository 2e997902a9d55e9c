import { errorUnlessGiven } from '@pelloq/http';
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
      if (isAddress(url)) return url;
      const answer = await readPreview({ params: { fileKey: url } });
      const refusal = errorUnlessGiven(answer);
      if (refusal) throw refusal;
      return answer.data?.data;
    },
  };
}
