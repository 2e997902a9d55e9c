import type { TenderRecord } from '../tender';

/** The notice without what its word processor left: page-wide styles, and rows as high as on paper. */
export function noticeOf({ tenderNotice, tenderFileContent }: TenderRecord) {
  return (tenderNotice || tenderFileContent || '')
    .replace(/<style[\s\S]*?<\/style>/gi, '')
    .replace(/<tr style="height[^>]*>/g, '<tr>');
}
