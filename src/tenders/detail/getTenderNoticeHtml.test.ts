/*
 * Checks which markup the notice conversion removes, which field it reads, and that long malformed
 * input doesn't slow it down.
 */
import type { TenderRecord } from '../tender';
import { getTenderNoticeHtml } from './getTenderNoticeHtml';

test.each([
  ['<style type="text/css">\n td {}\n</style><p>一</p><style></style><p>二</p>', null, '<p>一</p><p>二</p>'],
  ['<tr style="height: 64px" class="a"><td>', null, '<tr><td>'],
  ['<tr style="color: red; height: 1px"><td>', null, '<tr style="color: red; height: 1px"><td>'],
  ['<p>一</p><style>td {}', null, '<p>一</p>'],
  ['', '<p>文件</p>', '<p>文件</p>'],
  [null, null, ''],
])('converts the notice %j or the file content %j to %j', (tenderNotice, tenderFileContent, shown) => {
  expect(getTenderNoticeHtml({ tenderNotice, tenderFileContent } as TenderRecord)).toBe(shown);
});

// Neither beginning is ever completed by a ">", so a search that rescanned the rest from each of
// the 50,000 starts would take quadratic time.
test.each(['<style', '<tr style="height'])('processes a long notice of repeated "%s" quickly', beginning => {
  const start = performance.now();
  getTenderNoticeHtml({ tenderNotice: beginning.repeat(50_000) } as TenderRecord);
  expect(performance.now() - start).toBeLessThan(500);
});
