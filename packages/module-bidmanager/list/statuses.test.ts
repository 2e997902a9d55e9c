/*
 * Checks how lists of statuses turn into tabs and which label a link opens. The tab tests compare
 * comma-joined labels, first those of the tabs and then those left for the picker.
 */
import { getBidStatusTabs, getInitialTabLabel, getTandrelStatusTabs, parseBidStatusCounts } from './statuses';

const getLabels = ({ tabs, others }: ReturnType<typeof getBidStatusTabs>) => [
  tabs.map(({ label }) => label).join(),
  others.map(({ label }) => label).join(),
];

test('keeps the order of the response and drops positions where its two lists differ', () => {
  // The index doubles as the count. At position 3 the code LOST meets the name OTHER, so that
  // entry is dropped, while OTHER at position 4 stays with count 4.
  const codes = ['ALL', 'CAN_REGISTER', 'WON', 'LOST', 'OTHER'];
  const statuses = parseBidStatusCounts({
    statusCounts: codes.map((tandrelSupplierBidStatus, count) => ({ tandrelSupplierBidStatus, count })),
    tandrelSupplierBidStatusEnumList: [
      { value: 'ALL', label: '全部' },
      { value: 'CAN_REGISTER', label: '报名中' },
      { value: 'WON', label: '已中标' },
      { value: 'OTHER', label: '其他' },
      { value: 'OTHER', label: '其他' },
    ],
  });
  expect(getLabels(getBidStatusTabs(statuses))).toEqual(['全部,报名中,其他', '已中标']);
  expect(statuses.at(-1)).toEqual({ value: 'OTHER', label: '其他', count: 4 });
});

test.each([
  [undefined, '全部,报名中,待投标,其他', '已中标'],
  [['已中标'], '全部,已中标,其他', '报名中,待投标'],
  [[], '全部,其他', '报名中,待投标,已中标'],
])('with %j configured, shows the tabs %s in the Tandrel app', (directNames, ...expected) => {
  // The input lacks 全部 and 其他 because the function adds them itself. That is why they remain even
  // when `[]` is configured.
  const statuses = ['报名中', '待投标', '已中标'].map((name, code) => ({ name, code }));
  expect(getLabels(getTandrelStatusTabs(statuses, directNames))).toEqual(expected);
});

const everyTab = '全部 报名中 待投标 调价中 其他';
// 报名中 can have its own tab, so 其他 can't stand in for it. 已中标 and unknown names can't, so 其他 is
// enough for them.
test.each([
  [undefined, everyTab, undefined],
  ['全部', everyTab, '全部'],
  ['全部', '报名中 其他', undefined],
  ['报名中', everyTab, '报名中'],
  ['报名中', '全部 待投标 其他', undefined],
  ['待投标', '全部 其他', undefined],
  ['调价中', '全部 其他', undefined],
  ['其他', everyTab, '其他'],
  ['其他', '全部 报名中', undefined],
  ['已中标', everyTab, '已中标'],
  ['已中标', '全部 报名中', undefined],
  ['没有的状态', everyTab, '没有的状态'],
])('for a link to %s, opens the tabs %s with %s', (wanted, tabs, label) => {
  const statuses = tabs.split(' ').map(name => ({ value: name, label: name }));
  expect(getInitialTabLabel(wanted, statuses)).toBe(label);
});
