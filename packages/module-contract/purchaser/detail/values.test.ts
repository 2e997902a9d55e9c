/*
 * Checks how the formatters treat zero, empty, missing and date values.
 */
import { getList, getListValue, getTimeValue, getValue } from './values';

const contract = {
  amount: 0,
  remark: '',
  customNo: 'CG-1',
  orgNames: ['甲', '乙'],
  none: [] as string[],
  projectList: [{ projectName: '前海' }, {}],
  start: '2026-12-20 09:30:00',
  missing: undefined,
};

// The formatters run while this table is built, before the first test starts. In '前海;' the second
// project has no name, so it adds an empty part but keeps its separator.
test.each([
  [getValue(contract, 'amount'), '0'],
  [getValue(contract, 'remark'), '--'],
  [getValue(contract, 'missing', '无'), '无'],
  [getValue(undefined, 'missing' as never), '--'],
  [getValue(contract, 'customNo'), 'CG-1'],
  [getList(contract, 'orgNames'), '甲;乙'],
  [getList(contract, 'none'), '--'],
  [getListValue(contract, 'projectList', 'projectName'), '前海;'],
  [getListValue(contract, 'missing', 'projectName'), ''],
  [getTimeValue(contract, 'start', true), '2026-12-20'],
  [getTimeValue(contract, 'start'), '2026-12-20 09:30:00'],
  [getTimeValue(contract, 'missing', true), '--'],
])('formats a value as %j', (shown, expected) => expect(shown).toBe(expected));
