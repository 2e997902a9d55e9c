/*
 * Makes up the bill of a sample approval from its kind and number, so equal input gives equal
 * figures. Number 20, for example, gives a score of 87分 and an amount of ¥2,036,400.00.
 */
import type { Kind } from './flows';
import type { Bill } from './instances';

/**
 * Keyed by form code. A kind whose code isn't listed gets an undefined description.
 */
const descriptions: Record<string, string> = {
  assessment: '本季度进度、质量、安全文明施工均满足合同要求；材料进场验收资料偶有滞后，已约谈并限期整改。',
  appeal: '扣分所依据的两次安全检查问题均已在当日完成整改并经监理复查合格，申请恢复相应分值。',
  plan: '按主体结构施工进度分三批进场，首批需在月底前到货，运输与卸货由供方负责。',
  award: '经评标委员会综合评审，该单位技术方案响应充分，价格合理，推荐为第一中标候选人。',
  contract: '货到验收合格后三十日内支付至百分之八十，结算后支付至百分之九十七，质保金百分之三。',
};

type Subject = Pick<Bill, 'supplier' | 'project' | 'period'>;

/** The bill of a sample; its number makes the figures. */
export const createBill = (
  { formCode = '' }: Kind,
  number: number,
  { supplier, project, period = '2026年第四季度' }: Subject,
): Bill => ({
  supplier,
  project,
  period,
  score: `${82 + (number % 15)}分`,
  amount: `¥${(1_286_400 + number * 37_500).toLocaleString('en-US')}.00`,
  description: descriptions[formCode],
});
