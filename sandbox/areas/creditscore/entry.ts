/*
 * Lets a purchaser write assessments and find the suppliers to assess. The single and the batch
 * route both go through `write`, which checks the input, picks the status and then adds a record
 * or changes the stored one in place. It returns an id on success and a message on refusal, and
 * the routes tell these apart by `typeof`. The other routes look up equal assessments, details and
 * appeals, and list suppliers with scores taken from the assessments in force.
 */
import type { Account } from '../../accounts';
import { minutesFromNow } from '../../dates';
import { codedDone, codedRefused, given, type PageQuery } from '../../envelopes';
import { purchaser } from '../../samples/cast';
import type { Services } from '../../services';
import type { Contracts } from '../contracts/store';
import { hasApprovals, requires } from './access';
import { type Content, Origin, Status } from './assessment-records';
import { detailOf } from './assessment-views';
import { type Assessments, authorFrom } from './assessments';
import { contractors, contractorsUnder } from './contractors';
import { toldDone, toldRefused } from './envelopes';
import { categories, pageOf, suppliers } from './master-data';
import { PERFORMANCE, ruleRow } from './rules';
import { averageScore, isJudgement } from './standing';

const EDIT = 'quessa_evaluation-manage_edit';

/** What becomes of an assessment that is saved, published or submitted. */
const statuses = { 1: Status.DRAFT, 2: Status.IN_FORCE, 3: Status.IN_APPROVAL } as const;

/**
 * Everything is optional because this is the request body as the client sent it; `write` does the
 * checking.
 */
type Written = Partial<Content> & { type?: number; id?: number; ruleType?: number };
/**
 * A batch names the supplier, category and so on once and carries one entry in `subVos` for each
 * rule judged.
 */
type Batch = Omit<Written, keyof Judged> & { subVos?: Judged[] };
type Judged = Pick<
  Partial<Content>,
  'ruleId' | 'ruleAttrs' | 'creditResultVo' | 'score' | 'engineOutputScore' | 'attachments' | 'explain'
>;

/**
 * The order decides which missing field is reported first. Any falsy value counts as missing, so a
 * `ruleId` of 0 is refused too.
 */
const required: [keyof Written, string][] = [
  ['organizationCode', '所属组织'],
  ['categoryCode', '品类'],
  ['supplierCode', '考核分供方'],
  ['ruleId', '评价规则'],
];

type SupplierQuery = {
  ruleType?: number;
  organizationCode?: string;
  containSub?: boolean;
  categoryCodeList?: string[];
  projectSysNo?: number;
  pjSupplierName?: string;
};

/** Days for which an assessment stands, by the code of its cycle; the others are made once. */
const cycles: Record<number, number> = { 10: 31, 20: 92, 30: 183, 40: 366 };
const DAY = 86_400_000;

/** Writing assessments, and whom to assess. */
export function addEntry({ creditscore }: Services, assessments: Assessments, contracts: Contracts) {
  creditscore.get('/assess/v1/assessResult/hasAssessed', requires(EDIT), c => {
    const { cycle, ruleId, categoryCode, organizationCode, supplierCode, projectCode = '' } = c.req.query();
    // Cycle 10 looks back 31 days. A cycle without an entry gives Infinity, so `since` is
    // -Infinity and an assessment of any age counts.
    const since = Date.now() - (cycles[Number(cycle)] ?? Number.POSITIVE_INFINITY) * DAY;
    // All the keys must agree. A missing project is compared as an empty string on both sides, so
    // a request without a project matches only assessments without one.
    const isSame = assessments
      .listFor(c.var.account)
      .some(
        each =>
          each.status === Status.IN_FORCE &&
          each.ruleId === Number(ruleId) &&
          each.supplierCode === supplierCode &&
          each.organizationCode === organizationCode &&
          each.categoryCode === categoryCode &&
          String(each.projectCode ?? '') === projectCode &&
          Date.parse(each.time) >= since,
      );
    return c.json({ code: 200, data: isSame });
  });

  function write(account: Account, written: Written) {
    const { type, id, ruleType, ...content } = written;
    // A type other than 1, 2 or 3 gives undefined, which is refused below.
    const status = statuses[type as keyof typeof statuses];
    const rule = ruleRow(content.ruleId);
    // `find` gives undefined when nothing is missing; the empty array then lets the destructuring
    // yield an undefined `missing`.
    const [, missing] = required.find(([name]) => !written[name]) ?? [];
    if (!status) return '操作类型不正确';
    if (missing) return `请选择${missing}`;
    if (!rule || rule.ruleType !== Number(ruleType)) return '评价规则不存在或已停用';
    if (rule.ruleType === PERFORMANCE && !content.projectCode) return '履约评价请选择项目';
    // Refuses a missing score and one sent as text, but accepts 0 and negative numbers, which
    // credit deductions need.
    if (!Number.isFinite(content.score)) return '请先完成评分';
    if (content.attachments?.some(({ fileUrl }) => !fileUrl)) return '附件缺少文件地址';
    const needsApproval =
      rule.selectRatingRuleVo.rateApproveFlag && hasApprovals(account, content.organizationCode ?? '');
    // Only publishing directly is refused. Saving a draft and submitting for approval pass, so the
    // purchaser can still go on.
    if (type === 2 && needsApproval) return '该规则的评价需要审批，请提交审批';

    // The empty lists come first so that lists from the client replace them, and later code can
    // rely on the lists when the client leaves them out.
    const entered = { ruleAttrs: [], creditResultVo: [], attachments: [], ...content } as unknown as Content;
    if (!id) {
      return assessments.add({ ...entered, status, origin: Origin.PURCHASER, author: authorFrom(account) }).id;
    }
    // The lookup is limited to what the account may see, so another organisation's record is
    // answered like one that doesn't exist.
    const stored = assessments.find(account, id);
    if (!stored) return '评价记录不存在';
    // Statuses not listed, such as `IN_FORCE`, can't be edited here.
    const isOpen = [Status.DRAFT, Status.AWAITS_SUBMISSION, Status.DISMISSED, Status.IN_APPROVAL].some(
      open => open === stored.status,
    );
    // What has been submitted takes nothing but being saved again, until its approval begins.
    const isHeld = stored.status === Status.IN_APPROVAL && status !== Status.DRAFT;
    // For example, a record with status `IN_APPROVAL` and no running approval accepts type 1 and
    // becomes a draft again, but refuses types 2 and 3.
    if (!isOpen || isHeld || assessments.isBeingApproved(stored)) return '评价状态已变化，请刷新后查看';
    // Saving what has once been submitted doesn't make a draft of it again.
    const isReturned = stored.status === Status.AWAITS_SUBMISSION || stored.status === Status.DISMISSED;
    // A dismissed record saved with type 1 stays `DISMISSED`; submitted with type 3 it becomes
    // `IN_APPROVAL`.
    const next = status === Status.DRAFT && isReturned ? stored.status : status;
    // Publishing or submitting renews the time, while saving a draft keeps it. Approvals that
    // started before this time are ignored, so the outcome of an earlier round isn't applied to
    // the new submission.
    const time = status === Status.DRAFT ? stored.time : minutesFromNow(0);
    // Changes the stored object itself, so the list needs no update. Lists that the client left
    // out are emptied by the defaults in `entered`, while other omitted fields keep their stored
    // values. The editor is recorded as `writer`, separately from the author.
    Object.assign(stored, entered, { status: next, writer: account.loginName, time });
    return stored.id;
  }

  creditscore.post('/assess/v1/assessResult/edit', requires(EDIT), async c => {
    const result = write(c.var.account, await c.req.json<Written>());
    return c.json(typeof result === 'string' ? codedRefused(result) : codedDone(result));
  });

  creditscore.post('/assess/v1/assessResult/insertBatch', requires(EDIT), async c => {
    const { subVos = [], ...shared } = await c.req.json<Batch>();
    if (subVos.length === 0) return c.json(codedRefused('请选择评价规则'));
    // `id: undefined` comes last and overrides any id sent along, so every entry creates a new
    // record.
    const results = subVos.map(judged => write(c.var.account, { ...shared, ...judged, id: undefined }));
    const refusal = results.find(result => typeof result === 'string');
    return c.json(refusal ? codedRefused(String(refusal)) : codedDone(results));
  });

  creditscore.get('/assess/v1/assessResult/appealNewId', c => {
    const made = assessments.appealAgainst(Number(c.req.query('id')));
    return c.json(made ? given(made.id) : { desc: '未找到申诉记录' });
  });

  creditscore.get('/assess/v1/assessResult/detail', c => {
    const found = assessments.find(c.var.account, c.req.query('id'));
    // An appeal against this assessment is stored on another record, so it is looked up and passed
    // along for the detail.
    return c.json(
      found ? toldDone(detailOf(found, assessments.appealAgainst(found.id)?.appeal)) : toldRefused('评价记录不存在'),
    );
  });

  creditscore.post('/supplier/v1/assess/supplierPageList', requires(EDIT), async c => {
    const query = await c.req.json<PageQuery<SupplierQuery>>();
    const {
      ruleType,
      organizationCode = '',
      containSub,
      categoryCodeList,
      projectSysNo,
      pjSupplierName = '',
    } = query.param ?? {};
    // Performance is judged per project, so its rows pair suppliers with projects, from contracts
    // first and then the samples. Other rule types list the registered suppliers.
    const rows =
      Number(ruleType) === PERFORMANCE
        ? [...contractorsUnder(contracts.purchasedBy(c.var.account)), ...contractors]
        : registered;
    // With `containSub` the organisation's code is a prefix, so its branches are included;
    // otherwise it must be equal, or empty for no limit. Rows without a category drop out once
    // categories are asked for, as do registered suppliers once a project is.
    const found = rows.filter(
      row =>
        (containSub
          ? row.organizationCode.startsWith(organizationCode)
          : !organizationCode || row.organizationCode === organizationCode) &&
        (!categoryCodeList?.length || categoryCodeList.includes(row.categoryCode ?? '')) &&
        (!projectSysNo || row.pjProjectCode === String(projectSysNo)) &&
        row.pjSupplierName.includes(pjSupplierName.trim()),
    );
    return c.json(
      codedDone(
        pageOf(
          found.map(row => scored(row, c.var.account.merridanOrgCode)),
          query,
        ),
      ),
    );
  });

  /** With what the supplier's assessments by the purchaser come to; credit is what is left of a hundred points. */
  function scored(row: (typeof contractors | typeof registered)[number], organizationCode: string) {
    // Limited to assessments within the account's own organisation, so the scores of other
    // purchasers don't count.
    const own = assessments
      .inForce()
      .filter(each => each.supplierCode === row.pjSupplierCode && each.organizationCode.startsWith(organizationCode));
    // A row without a project is a registered supplier and gets a credit score; contractor rows
    // get performance averages.
    if (!row.pjProjectCode) {
      const credit = own.filter(({ ruleId }) => ruleRow(ruleId)?.ruleType !== PERFORMANCE);
      // Scores of -10 and 5 leave 100 - 10 + 5 = 95. The limit applies to the final sum, so
      // bonuses can offset deductions but not lift the result above 100.
      return {
        ...row,
        resultScore: Math.min(
          100,
          credit.reduce((rest, { score }) => rest + score, 100),
        ),
      };
    }
    const judged = own.filter(isJudgement(PERFORMANCE));
    // The first seven characters are "yyyy-mm", so the prefix test picks the current calendar
    // month rather than the last 30 days.
    const month = minutesFromNow(0).slice(0, 7);
    return {
      ...row,
      avgMonthScore: averageScore(judged),
      monthScore: averageScore(judged.filter(({ time }) => time.startsWith(month))),
    };
  }
}

const registered = suppliers.map(({ id, supplierCode, supplierName, categoryCodes }, index) => {
  // Some are registered without saying what they supply.
  const category = index % 4 === 3 ? undefined : categories.find(({ code }) => categoryCodes.includes(code));
  // Uses the same field names as contractor rows so that both can be filtered by the same code.
  // The undefined `pjProjectCode` is what `scored` checks to choose the credit score.
  return {
    id,
    pjSupplierCode: supplierCode,
    pjSupplierName: supplierName,
    organizationCode: purchaser.code,
    organizationName: purchaser.name,
    categoryCode: category?.code,
    categoryName: category?.name,
    pjProjectCode: undefined,
    projectOrgCode: undefined,
    srcFrom: index % 3 ? '招标入库' : '自主注册',
  };
});
