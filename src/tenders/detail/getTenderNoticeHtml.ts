import { stripStyleTags } from '@pelloq/webview/html-view';
import type { TenderRecord } from '../tender';

/** Returns the tender notice as HTML for small screens: without style elements and without fixed row heights. */
export const getTenderNoticeHtml = ({ tenderNotice, tenderFileContent }: TenderRecord) =>
  stripStyleTags(tenderNotice || tenderFileContent || '').replace(/<tr style="height[^<>]*>/g, '<tr>');
