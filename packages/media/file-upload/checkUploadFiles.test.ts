/*
 * Checks which message wins for mixed statuses: a running upload takes precedence over a failed
 * one, and a file still at 'start' counts as failed.
 */
import type { UploadStatus } from '../picked-file';
import { checkUploadFiles } from './checkUploadFiles';

test.each<[UploadStatus[], string | undefined]>([
  [[], undefined],
  [['success', 'success'], undefined],
  [['error', 'uploading'], '附件上传中，请稍后重试。'],
  [['success', 'error'], '附件上传失败，请确认附件。'],
  [['start'], '附件上传失败，请确认附件。'],
])('checkUploadFiles returns for files with status %j: %s', (statuses, reason) =>
  expect(checkUploadFiles(statuses.map(status => ({ status })))).toBe(reason),
);
