/*
 * Checks which rows the record builders return for combinations of type, revert status and source.
 * Most checks compare only titles, so the sample records can omit the fields that supply the
 * values.
 */
import {
  getJudgementRows,
  getMisconductInfoRows,
  getMisconductInfoRowsV2,
  getMisconductRevertApplicationRows,
  type MisconductDetail,
} from './record';

/**
 * Joins the titles into one string, so a missing, extra or misplaced row fails the comparison.
 * Undefined stays undefined, which tells a missing section from an empty one.
 */
const titles = (rows?: { title: string }[]) => rows?.map(({ title }) => title).join(' ');

/**
 * These four rows come first for each type in the table and are the complete list for a lawsuit.
 */
const common = '判定组织 判定分类 判定状态 生效时间';

// The columns are type, status, expected basic titles and expected application titles.
test.each([
  ['BAD', 'REVERT_PENDING', `${common} 解除状态 解除时间`, undefined],
  ['BAD', 'REVIEW_DOING', `${common} 解除状态 解除时间`, '申请时间 申请解除说明 申请解除附件'],
  ['BAD', 'REVIEW_REJECT', `${common} 解除状态 解除时间`, '申请时间 申请解除说明 申请解除附件 拒绝原因 拒绝时间'],
  ['MALICIOUS', 'REVERT', `${common} 解除状态 解除时间`, '申请解除说明'],
  ['MALICIOUS', 'REVIEW_DOING', `${common} 有效期 解除状态 解除时间`, '申请解除说明'],
  ['LAWSUIT', 'REVIEW_REJECT', common, undefined],
] as const)('shows the rows of a %s record with the status %s', (type, revertStatus, basic, application) => {
  expect(titles(getMisconductInfoRows({ revertStatus }, type))).toBe(basic);
  expect(titles(getMisconductRevertApplicationRows({ revertStatus }, type))).toBe(application);
});

test('shows which organization reviews an upgraded record', () => {
  const detail: MisconductDetail = { badBehaviorSource: 'UPGRADE', revertStatus: 'REVIEW_DOING', orgName: '华中公司' };
  // Index 1 is the row directly after the application time.
  expect(getMisconductRevertApplicationRows(detail, 'BAD')?.[1]).toEqual({ title: '审核单位', value: '华中公司' });
  // Six rows of its own plus the two revert rows make 8.
  expect(getMisconductInfoRowsV2(detail, 'BAD')).toHaveLength(8);
  expect(titles(getMisconductInfoRowsV2(detail, 'LAWSUIT'))).toBe(common);
});

test('shows a permanent record without an end date and joins several items in one row', () => {
  const rows = getJudgementRows(
    {
      longTerm: true,
      expireTime: '2027-06-30',
      badBehaviorItemList: [{ badBehaviorItemText: '延误工期' }, { badBehaviorItemText: '以次充好' }],
    },
    'BAD',
  );
  // The end date is set too, to prove that `longTerm` takes precedence.
  expect(rows[1].value).toBe('长期');
  expect(rows[2].value).toBe('延误工期；以次充好');
});
