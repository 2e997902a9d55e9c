import type { UploadStatus } from '@pelloq/media/picked-file';
import { checkUploadFiles, readableTimeTillMinutesZh } from './texts';

test.each([
  [0, '0秒'],
  [59_500, '59秒'],
  [60_000, '1分0秒'],
  [3_605_000, '1小时5秒'],
  [3_661_000, '1小时1分1秒'],
  [86_400_000, '1天0小时0秒'],
])('%d milliseconds read %s', (duration, text) => expect(readableTimeTillMinutesZh(duration)).toBe(text));

test.each<[UploadStatus[], string | undefined]>([
  [[], undefined],
  [['success', 'success'], undefined],
  [['error', 'uploading'], '附件上传中，请稍后重试。'],
  [['success', 'error'], '附件上传失败，请确认附件。'],
  [['start'], '附件上传失败，请确认附件。'],
])('attachments %j: %s', (statuses, reason) =>
  expect(checkUploadFiles(statuses.map(status => ({ status })))).toBe(reason),
);
