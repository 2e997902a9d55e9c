/*
 * Checks that three sets of contract rows put each amount and date next to the right label. One
 * record goes through `parseContractDetailsData` for suppliers and through `getContractInfoRows`
 * for purchasing staff, once for each value of its second argument. The rows are then compared by
 * title.
 */
import { parseContractDetailsData } from './detail/contractFields';
import { getContractInfoRows } from './purchaser/detail/basicInfo';

/**
 * Each amount and each date differs from the others, so a row that reads the wrong field can't
 * pass by coincidence.
 */
const contract = {
  amount: 860.5,
  advancePaymentAmount: 172.1,
  advancePaymentPercent: 20,
  paymentProportion: 85,
  orderAmount: 640,
  settlementAmount: 510,
  executedAmount: 330,
  effectiveStartTime: '2026-03-01 00:00:00',
  effectiveEndTime: '2027-02-28 00:00:00',
  signTime: '2026-02-20 10:00:00',
  createTime: '2026-02-11 09:00:00',
};
const days = { 合同开始日期: '2026-03-01', 合同结束日期: '2027-02-28', 合同签订日期: '2026-02-20' };

const { basics, terms } = parseContractDetailsData(contract);
const framework = { ...contract, contractTypeName: '框架协议' };

test.each([
  ['a supplier', [...basics, ...terms], { 合同金额: '860.5万元', ...days }],
  [
    'purchasing staff',
    getContractInfoRows(framework, false),
    {
      '合同金额 (含税/万元）': '860.5',
      '预付款比例 (%)': '20',
      '预付款金额 (万元）': '172.1',
      订单总金额: '640',
      结算总金额: '510',
      执行合同总金额: '330',
      合同创建日期: '2026-02-11',
      ...days,
    },
  ],
  [
    'purchasing staff of the older system',
    getContractInfoRows(contract, true),
    {
      '合同总金额 (万元）': '860.5',
      '预付款金额 (万元）': '172.1',
      '支付比例(%)': '85',
      合同生效日期: '2026-03-01',
      合同终止日期: '2027-02-28',
      合同签订日期: '2026-02-20',
    },
  ],
])('shows %s each amount and date next to the matching label', (_, rows, expected) => {
  // `toMatchObject` ignores rows that aren't listed above. If two rows share a title, only the
  // last one is compared.
  expect(Object.fromEntries(rows.map(({ title, value }) => [title, value]))).toMatchObject(expected);
});
