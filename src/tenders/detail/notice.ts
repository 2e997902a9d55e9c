import { withoutStyles } from '@pelloq/webview/html-view';
import type { TenderRecord } from '../tender';

/** The notice as a phone can show it: without page-wide styles, and with rows no higher than their texts. */
export const noticeOf = ({ tenderNotice, tenderFileContent }: TenderRecord) =>
  withoutStyles(tenderNotice || tenderFileContent || '').replace(/<tr style="height[^<>]*>/g, '<tr>');
