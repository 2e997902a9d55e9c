/*
 * Defines the evaluation rules and calculates scores from the values entered for them. Each rule
 * pairs a description of its input fields with a function that turns the values into a score and
 * behaviours. The list is expanded once into rows with ids, which the endpoints and the other
 * modules look up by id. A calculation without a score means that the rule doesn't apply to the
 * values, and isn't an error. Ids and dimension codes come from positions in the lists, so their
 * order matters.
 */
import { dataOnly, type PageQuery } from '../../envelopes';
import type { Services } from '../../services';
import { dictionary } from './dictionary';
import { getListPage } from './master-data';

/** Types of evaluation rules. */
export const CREDIT = 11;
export const PERFORMANCE = 12;

/** Codes for the input types of attributes, and for how the score is determined. */
const PULL_DOWN = 10;
const INTEGER = 20;
const FLOAT = 30;
const DATE = 40;
const PERCENTAGE = 50;
const TEXT = 60;
/**
 * The way decides the form of the value: a number for BY_FORMULA and FIXED, a comma-separated list
 * for OPTION, and two bounds joined by 至 for RANGE. These codes overlap with the input types above
 * (10 is both PULL_DOWN and BY_FORMULA), so they mustn't be mixed up.
 */
const BY_FORMULA = 10;
const FIXED = 20;
const OPTION = 30;
const RANGE = 40;

/** Codes for the source of an attribute's value: entered by the user, or known to the system. */
const ENTERED = 20;
const KNOWN = 10;

/**
 * Values by attribute code, as the request sends them. Numbers may arrive as text, so the rules
 * convert them.
 */
type Values = Record<string, string | number | null | undefined>;

type Attribute = {
  code: string;
  name: string;
  type: number;
  unit?: number;
  options?: string[];
  /** Whether the purchaser can leave the attribute empty. */
  isOptional?: boolean;
  /** Whether the system provides the value instead of the user. */
  isKnown?: boolean;
};

type Outcome = {
  /** How the score is determined, and its value or range. Undefined if the rule doesn't apply to the entered values. */
  score?: [way: number, value: string | number];
  behaviours?: [creditType: number, comment: string][];
};

/**
 * `dimension` must be one of the names in `dimensions`, or its code becomes WD000. `cycle` must be
 * a label of CycleEnum in the dictionary, or the row's cycle becomes NaN.
 */
type Rule = {
  name: string;
  comment: string;
  type: typeof CREDIT | typeof PERFORMANCE;
  dimension: string;
  cycle: string;
  /** Prefix of the category codes that the rule applies to. Undefined for all categories. */
  category?: string;
  /**
   * Applies to new assessments and to appeals alike.
   */
  needsApproval?: boolean;
  /** Whether the rule is for bonuses, which suppliers apply for themselves. */
  isBonus?: boolean;
  attributes: Attribute[];
  calculate: (values: Values) => Outcome;
};

/** Dimensions by group. Each rule belongs to one dimension. */
const dimensions = {
  履约过程: ['供货及时性', '产品质量', '安全文明', '售后服务', '资料管理'],
  诚信守法: ['诚信经营', '合法用工'],
};

/**
 * Looks up the outcome for the chosen option. A missing or unlisted option gives an empty outcome,
 * thus no score. The keys must equal the texts in the attribute's `options`.
 */
const choice = (values: Values, code: string, outcomes: Record<string, Outcome>) =>
  outcomes[String(values[code])] ?? {};

/**
 * Add new rules at the end. Ids follow the position, so inserting one earlier would make stored
 * rule ids point to different rules.
 */
const rules: Rule[] = [
  {
    name: '月度供货及时率',
    comment: '当月按时到场批次占应到场批次的比例，换算为百分制得分；低于80分的记一次延期供货。',
    type: PERFORMANCE,
    dimension: '供货及时性',
    cycle: '月度',
    attributes: [
      { code: 'dueBatches', name: '应到场批次', type: INTEGER, unit: 10 },
      { code: 'timelyBatches', name: '按时到场批次', type: INTEGER, unit: 10 },
    ],
    calculate({ dueBatches, timelyBatches }) {
      const due = Number(dueBatches);
      const timely = Number(timelyBatches);
      // Written as a negated condition so that NaN from missing or invalid input is caught too. It
      // also prevents division by zero.
      if (!(due > 0 && timely >= 0 && timely <= due)) return {};
      // Rounds to one decimal: 47 of 60 batches give 783.33, rounded to 783, thus 78.3. That is
      // below 80, so a behaviour is added.
      const score = Math.round((timely / due) * 1000) / 10;
      return { score: [BY_FORMULA, score], behaviours: score < 80 ? [[101, `按时到场率${score}%`]] : [] };
    },
  },
  {
    name: '进场材料抽检合格率',
    comment: '按抽检合格率确定评分区间，由评价人在区间内打分。',
    type: PERFORMANCE,
    dimension: '产品质量',
    cycle: '季度',
    category: '01',
    needsApproval: true,
    attributes: [
      { code: 'passRate', name: '抽检合格率', type: PERCENTAGE, unit: 20 },
      { code: 'checkedOn', name: '抽检日期', type: DATE },
      { code: 'remark', name: '不合格情况', type: TEXT, isOptional: true },
    ],
    calculate({ passRate }) {
      const rate = Number(passRate);
      if (!(rate >= 0 && rate <= 100)) return {};
      // A rate of 95 is in the top range, 94.9 in the middle one and 79.9 in the lowest, which
      // also adds a behaviour. The bounds can come in either order, so code that reads them
      // mustn't expect the lower one first.
      if (rate >= 95) return { score: [RANGE, '100至85'] };
      return rate >= 80
        ? { score: [RANGE, '60至84'] }
        : { score: [RANGE, '0至59'], behaviours: [[102, `抽检合格率${rate}%`]] };
    },
  },
  {
    name: '现场安全文明施工',
    comment: '依据项目安全部门的月度检查等级给分。',
    type: PERFORMANCE,
    dimension: '安全文明',
    cycle: '月度',
    attributes: [{ code: 'grade', name: '检查等级', type: PULL_DOWN, options: ['优秀', '良好', '合格', '不合格'] }],
    calculate: values =>
      choice(values, 'grade', {
        优秀: { score: [FIXED, 100] },
        良好: { score: [FIXED, 85] },
        合格: { score: [FIXED, 70] },
        不合格: { score: [FIXED, 40], behaviours: [[102, '安全文明检查不合格']] },
      }),
  },
  {
    name: '售后服务响应',
    comment: '报修后到场的平均时长决定可选的分数。',
    type: PERFORMANCE,
    dimension: '售后服务',
    cycle: '半年度',
    attributes: [
      { code: 'responseHours', name: '平均响应时长', type: FLOAT, unit: 30 },
      { code: 'repairs', name: '报修次数', type: INTEGER, unit: 50, isKnown: true },
    ],
    calculate({ responseHours }) {
      const hours = Number(responseHours);
      if (!(hours > 0)) return {};
      // The limits belong to the better group: 4 hours still allow 100, and 24 hours still allow
      // 80. The number of repairs has no influence.
      return { score: [OPTION, hours <= 4 ? '90,95,100' : hours <= 24 ? '70,80' : '40,50,60'] };
    },
  },
  {
    name: '质量证明文件移交',
    comment: '竣工前移交全部质量证明文件得满分，逾期每次扣减。',
    type: PERFORMANCE,
    dimension: '资料管理',
    cycle: '单次',
    attributes: [
      { code: 'handedOverOn', name: '移交日期', type: DATE },
      { code: 'isComplete', name: '文件是否齐全', type: PULL_DOWN, options: ['齐全', '部分缺失'] },
    ],
    calculate: values =>
      choice(values, 'isComplete', { 齐全: { score: [FIXED, 100] }, 部分缺失: { score: [OPTION, '60,70,80'] } }),
  },
  {
    name: '围标串标行为',
    comment: '经采购监督部门认定的围标、串标行为，按情节扣减信用得分。',
    type: CREDIT,
    dimension: '诚信经营',
    cycle: '单次',
    needsApproval: true,
    attributes: [
      { code: 'severity', name: '情节', type: PULL_DOWN, options: ['较轻', '一般', '严重', '待认定'] },
      { code: 'decidedOn', name: '认定日期', type: DATE },
      { code: 'decision', name: '认定文号', type: TEXT },
    ],
    // Cases that are still being investigated have no score.
    calculate: values =>
      choice(values, 'severity', {
        较轻: { score: [FIXED, -10], behaviours: [[104, '围标串标，情节较轻']] },
        一般: { score: [FIXED, -20], behaviours: [[104, '围标串标，情节一般']] },
        严重: { score: [FIXED, -50], behaviours: [[104, '围标串标，情节严重']] },
      }),
  },
  {
    name: '提供虚假资质材料',
    comment: '投标或入库时提供虚假资质、业绩、人员材料的，由评价人按影响程度扣分。',
    type: CREDIT,
    dimension: '诚信经营',
    cycle: '单次',
    attributes: [{ code: 'copies', name: '虚假材料份数', type: INTEGER }],
    // The number of copies appears in the behaviour's text but doesn't change the range.
    calculate: ({ copies }) =>
      Number(copies) > 0 ? { score: [RANGE, '-5至-30'], behaviours: [[103, `虚假材料${copies}份`]] } : {},
  },
  {
    name: '拖欠农民工工资',
    comment: '经劳动监察部门查实的拖欠金额，每10万元扣1分，最多扣30分。',
    type: CREDIT,
    dimension: '合法用工',
    cycle: '单次',
    attributes: [{ code: 'amount', name: '拖欠金额', type: FLOAT, unit: 60 }],
    calculate({ amount }) {
      if (!(Number(amount) > 0)) return {};
      // Each started 10 counts as a full point: 25 gives 2.5, rounded up to 3, thus -3. For 350
      // the result would be 35, which is capped to -30.
      const score = -Math.min(30, Math.ceil(Number(amount) / 10));
      return { score: [BY_FORMULA, score], behaviours: [[105, `拖欠${amount}万元`]] };
    },
  },
  {
    name: '获得政府或行业表彰',
    comment: '近一年获得与工程建设有关的表彰，按级别加分。',
    type: CREDIT,
    dimension: '诚信经营',
    cycle: '年度',
    isBonus: true,
    attributes: [
      { code: 'level', name: '表彰级别', type: PULL_DOWN, options: ['国家级', '省部级', '地市级'] },
      { code: 'awardedOn', name: '表彰日期', type: DATE },
    ],
    calculate: values =>
      choice(values, 'level', {
        国家级: { score: [FIXED, 10], behaviours: [[201, '国家级表彰']] },
        省部级: { score: [FIXED, 6], behaviours: [[201, '省部级表彰']] },
        地市级: { score: [FIXED, 3], behaviours: [[201, '地市级表彰']] },
      }),
  },
  {
    name: '抢险救灾保供',
    comment: '为抢险救灾工程及时保障供应的，由采购方在区间内核定加分。',
    type: PERFORMANCE,
    dimension: '供货及时性',
    cycle: '单次',
    isBonus: true,
    attributes: [{ code: 'event', name: '保供事项', type: TEXT }],
    // Any text that isn't empty is enough to offer the range.
    calculate: ({ event }) => (event ? { score: [RANGE, '1至10'], behaviours: [[202, String(event)]] } : {}),
  },
];

const places = Object.values(dimensions).flat();
/**
 * Numbers the dimensions across the groups, from 1: 供货及时性 is WD001 and 诚信经营, the sixth, is WD006.
 * An unknown name gives WD000. Reordering `dimensions` changes the codes.
 */
export const getDimensionCode = (dimension: string) => `WD${String(places.indexOf(dimension) + 1).padStart(3, '0')}`;

/** Value types that the rule engine uses for numeric attributes. */
const valueTypes: Record<number, number> = { [INTEGER]: 20, [FLOAT]: 30, [PERCENTAGE]: 70 };

/**
 * Translates a rule into the form in which clients read it. Types without an entry in `valueTypes`
 * get 10. The options are sent as JSON text in which label and value are equal, because
 * `calculate` compares the option's text.
 */
function getRuleDetail({ name, comment, dimension, needsApproval = false, attributes }: Rule, id: number) {
  return {
    id,
    ruleCode: `GZ${id}`,
    ruleName: name,
    comment,
    rateDimensionName: dimension,
    rateApproveFlag: needsApproval,
    rateDisputeFlag: true,
    rateDisputeApproveFlag: needsApproval,
    attrs: attributes.map(attribute => ({
      ruleId: id,
      attrCode: attribute.code,
      attrName: attribute.name,
      attrType: attribute.type,
      attrValueType: valueTypes[attribute.type] ?? 10,
      attrAcquireType: attribute.isKnown ? KNOWN : ENTERED,
      attrMandatoryFlag: !attribute.isOptional,
      attrUnit: attribute.unit,
      attrValueScope: attribute.options && JSON.stringify(attribute.options.map(label => ({ label, value: label }))),
    })),
  };
}

/** All rules, each with the row that the services return for it. */
export const allRules = rules.map((rule, index) => {
  const ruleId = 6001 + index;
  return {
    rule,
    row: {
      ruleId,
      ruleName: rule.name,
      ruleComment: rule.comment,
      ruleType: rule.type,
      ruleTypeDesc: rule.type === CREDIT ? '信用' : '履约',
      dimension: rule.dimension,
      cycle: Number(dictionary.find(({ type, label }) => type === 'CycleEnum' && label === rule.cycle)?.value),
      cycleDesc: rule.cycle,
      selectRatingRuleVo: getRuleDetail(rule, ruleId),
    },
  };
});

/**
 * Accepts ids as numbers or as text from a path or query. Anything that isn't a number becomes
 * NaN, which equals no id.
 */
const findRule = (id: unknown) => allRules.find(({ row }) => row.ruleId === Number(id));

export const getRule = (id: unknown) => findRule(id)?.row;

/**
 * An unknown rule gives the same empty result as a rule that doesn't apply. Callers that must tell
 * them apart need `getRule`.
 */
export const calculateScore = (id: number, values: Values) => findRule(id)?.rule.calculate(values) ?? {};

type RuleQuery = {
  categoryCode?: string;
  ruleType?: number;
  ruleName?: string;
  dimension?: string;
  addScoreFlag?: boolean;
};

/** Adds the endpoints for listing rules and calculating scores. */
export function addRuleRoutes({ creditscore }: Services) {
  creditscore.get('/rule/v1/dimensions', c => {
    // A missing type, or one that isn't a number, becomes undefined and selects the rules of both
    // types.
    const type = Number(c.req.query('ruleType')) || undefined;
    const used = new Set(rules.filter(rule => !type || rule.type === type).map(rule => rule.dimension));
    const nodes = Object.entries(dimensions).flatMap(([group, names], index) => {
      const children = names.filter(name => used.has(name));
      // Numbered before empty groups are dropped, so a group keeps its value whatever the filter:
      // for credit rules only the second group remains, still as FZ2.
      const value = `FZ${index + 1}`;
      const top = { pId: '0', title: group, value, leaf: false };
      return children.length > 0
        ? [top, ...children.map(title => ({ pId: value, title, value: getDimensionCode(title), leaf: true }))]
        : [];
    });
    return c.json(dataOnly(nodes));
  });

  creditscore.post('/assess/v1/assessResult/selectRule', async c => {
    const query = await c.req.json<PageQuery<RuleQuery>>();
    const { categoryCode, ruleType, ruleName = '', dimension, addScoreFlag = false } = query.param ?? {};
    // Ordinary rules and bonuses are never mixed: without `addScoreFlag` only ordinary ones are
    // found. The rule's category is a prefix, so '01' covers '0102', and a rule without one suits
    // every category.
    const found = allRules.filter(
      ({ rule }) =>
        Boolean(rule.isBonus) === addScoreFlag &&
        (!categoryCode || categoryCode.startsWith(rule.category ?? '')) &&
        (!ruleType || rule.type === ruleType) &&
        (!dimension || getDimensionCode(rule.dimension) === dimension) &&
        rule.name.includes(ruleName.trim()),
    );
    return c.json(
      dataOnly(
        getListPage(
          found.map(({ row }) => row),
          query,
        ),
      ),
    );
  });

  creditscore.get('/rule/v1/ruleId/:ruleId', c => {
    const found = findRule(c.req.param('ruleId'));
    return c.json(found ? dataOnly(found.row.selectRatingRuleVo) : { desc: '评价规则不存在或已停用' });
  });

  // The rule's id comes from the query, and the body holds just the values by attribute code.
  creditscore.post('/rule/v1/calculateRule', async c => {
    const found = findRule(c.req.query('ruleId'));
    if (!found) return c.json({ desc: '评价规则不存在或已停用' });
    const { score, behaviours = [] } = found.rule.calculate(await c.req.json());
    // Score and behaviours share one list and are told apart by `tableTypeCode`. A pass rate of 70
    // gives a row of type 2 with the range 0至59, and one of type 3 with behaviour 102. If the rule
    // doesn't apply, the list is empty.
    const rows = [
      ...(score ? [{ tableTypeCode: 2, typeCode: score[0], value: score[1] }] : []),
      ...behaviours.map(([value, ruleComment]) => ({ tableTypeCode: 3, value, ruleComment })),
    ];
    return c.json(dataOnly([{ ruleSubtypeCode: found.rule.type, score: rows }]));
  });
}
