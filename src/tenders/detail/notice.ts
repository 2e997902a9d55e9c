import type { TenderRecord } from '../tender';

/**
 * The notice without what its word processor left: page-wide styles, and rows as high as on paper. As in a browser, a style
 * without an end takes the rest. Looked for in vain from each beginning, it would hold the app up.
 */
export function noticeOf({ tenderNotice, tenderFileContent }: TenderRecord) {
  return (tenderNotice || tenderFileContent || '')
    .replace(/<style[\s\S]*?(<\/style>|$)/gi, '')
    .replace(/<tr style="height[^<>]*>/g, '<tr>');
}
