/** Labels of the service's codes, by enum name. */
const labels: Record<string, Record<number, string>> = {
  AppealStatusEnum: {
    10: '已生效',
    20: '待提交',
    30: '待确认',
    40: '已拒绝',
    50: '处理中',
    60: '已驳回',
    70: '申诉成功',
  },
  AssessStatusEnum: {
    10: '草稿',
    20: '待确认',
    30: '已生效',
    40: '已拒绝',
    50: '待提交',
    60: '审批中',
    70: '已驳回',
    80: '已失效',
  },
  BusinessTypeEnum: { 1: '系统获取', 2: '采购方录入', 3: '分供方录入', 4: '申诉' },
  CreditTypeEnum: {
    101: '延期供货',
    102: '质量不合格',
    103: '提供虚假材料',
    104: '围标串标',
    105: '拖欠农民工工资',
    201: '获得表彰',
    202: '抢险保供',
  },
  CycleEnum: { 10: '月度', 20: '季度', 30: '半年度', 40: '年度', 50: '单次' },
  ParamUnitEnum: { 10: '批', 20: '%', 30: '小时', 40: '天', 50: '次', 60: '万元' },
  RuleSubtypeEnum: { 11: '信用评价', 12: '履约评价', 22: '信用预警', 23: '履约预警' },
  WarningLevelEnum: {
    10: '履约黄色预警',
    20: '履约橙色预警',
    30: '履约红色预警',
    40: '信用黄色预警',
    50: '信用橙色预警',
    60: '信用红色预警',
  },
};

/**
 * Flattens the table into one list of entries such as { label: '月度', type: 'CycleEnum', value: 10
 * }. Object keys are strings, so they are turned back into numbers for the strict comparison in
 * `getLabel`.
 */
export const dictionary = Object.entries(labels).flatMap(([type, items]) =>
  Object.entries(items).map(([value, label]) => ({ label, type, value: Number(value) })),
);

/**
 * Both type and value must match, because enums share codes: 10 is '草稿' for an assessment but
 * '已生效' for an appeal. A missing or unknown value gives undefined.
 */
export const getLabel = (type: string, value?: number | null) =>
  dictionary.find(item => item.type === type && item.value === value)?.label;
