/*
 * Checks the duration format at its edges, where a unit first appears or is omitted.
 */
import { readableTimeTillMinutesZh } from './texts';

test.each([
  [0, '0秒'],
  [59_500, '59秒'],
  [60_000, '1分0秒'],
  [3_605_000, '1小时5秒'],
  [3_661_000, '1小时1分1秒'],
  [86_400_000, '1天0小时0秒'],
])('formats %d milliseconds as %s', (duration, text) => expect(readableTimeTillMinutesZh(duration)).toBe(text));
