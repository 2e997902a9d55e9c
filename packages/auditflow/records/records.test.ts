/*
 * Checks the order in which approval records are grouped, and the file types derived from URLs.
 */
import { fileTypeOfUrl, groupRecordsByLevel } from './records';

test('lists the highest level and its newest record first', () => {
  const record = (id: number, level: number) => ({ id, level, levelStr: `${level}级`, auditDate: `2027-01-0${id}` });
  const groups = groupRecordsByLevel([record(1, 1), record(2, 1), record(3, 2)]);
  expect(groups.map(({ level, list }) => [level, ...list.map(({ id }) => id)])).toEqual([
    [2, 3],
    [1, 2, 1],
  ]);
});

// The ending is compared in lower case. Without a dot, the whole text counts as the ending, so
// "plan" is "other".
test.each([
  ['https://files.example/a.WMV', 'video'],
  ['https://files.example/a.wav', 'audio'],
  ['https://files.example/a.', 'unknown'],
  ['plan', 'other'],
  [undefined, 'unknown'],
])('detects %s as a file of type %s', (url, type) => expect(fileTypeOfUrl(url)).toBe(type));
