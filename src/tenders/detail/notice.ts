import { withoutStyles } from '@pelloq/webview/html-view';
import type { TenderRecord } from '../tender';

/** Returns the tender notice as HTML for small screens: without style elements and without fixed row heights. */
export const noticeOf = ({ tenderNotice, tenderFileContent }: TenderRecord) =>
  withoutStyles(tenderNotice || tenderFileContent || '').replace(/<tr style="height[^<>]*>/g, '<tr>');
