/*
 * Handles the writing of assessments by purchasing staff and the search for suppliers to assess.
 * Single and batch requests both pass through `saveAssessment`, which returns an id on success and
 * a message on failure; the routes choose the envelope by that type. The supplier search picks its
 * rows by rule type, filters them and adds scores computed from the assessments in force. Writing
 * and scoring use the same `assessments` store, so a published assessment counts in the next
 * search.
 */
import type { Account } from '../../accounts';
import { getTimeFromNow } from '../../dates';
import { codeFailure, codeSuccess, dataOnly, type PageQuery } from '../../envelopes';
import { purchaser } from '../../samples/companies';
import type { Services } from '../../services';
import type { Contracts } from '../contracts/store';
import { canBeApproved, requirePermission } from './access';
import { type Content, Origin, Status } from './assessment-records';
import { getAssessmentDetail } from './assessment-views';
import { type Assessments, toAuthor } from './assessments';
import { contractors, getContractors } from './contractors';
import { messageFailure, messageSuccess } from './envelopes';
import { categories, getListPage, suppliers } from './master-data';
import { getRule, PERFORMANCE } from './rules';
import { getAverageScore, isScoredByPurchaser } from './standing';

const EDIT = 'quessa_evaluation-manage_edit';

/** Status of an assessment by the operation: 1 saves, 2 publishes and 3 submits it. */
const statuses = { 1: Status.DRAFT, 2: Status.IN_FORCE, 3: Status.IN_APPROVAL } as const;

/**
 * All fields are optional because the form comes straight from the request body; `saveAssessment`
 * checks what must be present.
 */
type AssessmentForm = Partial<Content> & { type?: number; id?: number; ruleType?: number };
/**
 * A batch scores one supplier by several rules: the fields that depend on the rule move into
 * `subVos`, and the rest is shared.
 */
type Batch = Omit<AssessmentForm, keyof ScoreFields> & { subVos?: ScoreFields[] };
type ScoreFields = Pick<
  Partial<Content>,
  'ruleId' | 'ruleAttrs' | 'creditResultVo' | 'score' | 'engineOutputScore' | 'attachments' | 'explain'
>;

/**
 * The order matters, because only the first missing field is reported. An empty string or 0 counts
 * as missing.
 */
const required: [keyof AssessmentForm, string][] = [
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

/**
 * Number of days for which an assessment is valid, by the code of its cycle. Rules without a cycle are assessed only
 * once.
 */
const cycles: Record<number, number> = { 10: 31, 20: 92, 30: 183, 40: 366 };
const DAY = 86_400_000;

/** Adds the endpoints for creating assessments and finding suppliers to assess. */
export function addEntryRoutes({ creditscore }: Services, assessments: Assessments, contracts: Contracts) {
  creditscore.get('/assess/v1/assessResult/hasAssessed', requirePermission(EDIT), c => {
    const { cycle, ruleId, categoryCode, organizationCode, supplierCode, projectCode = '' } = c.req.query();
    // Cycle 20 looks back 92 days. A missing or unknown cycle gives minus infinity, so an
    // assessment of any age counts.
    const since = Date.now() - (cycles[Number(cycle)] ?? Number.POSITIVE_INFINITY) * DAY;
    // Query values are strings, hence the conversions. A missing project becomes an empty string
    // on both sides, so assessments without a project match each other.
    const isSame = assessments
      .listVisible(c.var.account)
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

  // Returns the id of the saved assessment, or a message if a check fails. All checks come before
  // the first write, so a refused form changes nothing.
  function saveAssessment(account: Account, written: AssessmentForm) {
    // These three fields control the operation and are split off so that they don't end up in the
    // stored content.
    const { type, id, ruleType, ...content } = written;
    const status = statuses[type as keyof typeof statuses];
    const rule = getRule(content.ruleId);
    // Without a missing field, `find` returns undefined and the empty array leaves `missing`
    // undefined. An empty `categoryCode` would give the label 品类.
    const [, missing] = required.find(([name]) => !written[name]) ?? [];
    if (!status) return '操作类型不正确';
    if (missing) return `请选择${missing}`;
    if (!rule || rule.ruleType !== Number(ruleType)) return '评价规则不存在或已停用';
    if (rule.ruleType === PERFORMANCE && !content.projectCode) return '履约评价请选择项目';
    // The score isn't in `required` because 0 would count as missing there. Zero and negative
    // scores such as -10 pass here, while undefined, null and numeric strings don't.
    if (!Number.isFinite(content.score)) return '请先完成评分';
    if (content.attachments?.some(({ fileUrl }) => !fileUrl)) return '附件缺少文件地址';
    // A rule that asks for approval can still be published directly if no approval is available to
    // this account in the organisation.
    const needsApproval =
      rule.selectRatingRuleVo.rateApproveFlag && canBeApproved(account, content.organizationCode ?? '');
    if (type === 2 && needsApproval) return '该规则的评价需要审批，请提交审批';

    // Lists left out of the form become empty and so replace the stored lists on an update. Other
    // omitted fields keep their stored value.
    const entered = { ruleAttrs: [], creditResultVo: [], attachments: [], ...content } as unknown as Content;
    if (!id) {
      return assessments.add({ ...entered, status, origin: Origin.PURCHASER, author: toAuthor(account) }).id;
    }
    const stored = assessments.find(account, id);
    if (!stored) return '评价记录不存在';
    const isOpen = [Status.DRAFT, Status.AWAITS_SUBMISSION, Status.DISMISSED, Status.IN_APPROVAL].some(
      open => open === stored.status,
    );
    // Submitted assessments can only be saved as a draft, and only until their approval starts.
    const isHeld = stored.status === Status.IN_APPROVAL && status !== Status.DRAFT;
    if (!isOpen || isHeld || assessments.isBeingApproved(stored)) return '评价状态已变化，请刷新后查看';
    // Saving a returned assessment keeps its status instead of turning it into a draft.
    const isReturned = stored.status === Status.AWAITS_SUBMISSION || stored.status === Status.DISMISSED;
    // A dismissed assessment (70) saved with type 1 stays at 70, and submitted with type 3 it
    // becomes 60. One already submitted (60) and saved with type 1 becomes a draft (10).
    const next = status === Status.DRAFT && isReturned ? stored.status : status;
    // Saving a draft keeps the old time. Publishing or submitting sets the current one, from which
    // `hasAssessed` measures the cycle.
    const time = status === Status.DRAFT ? stored.time : getTimeFromNow(0);
    // Changes the stored object in place. `writer` takes precedence over the author when
    // `usesApprovalCenter` chooses the approval flow.
    Object.assign(stored, entered, { status: next, writer: account.loginName, time });
    return stored.id;
  }

  creditscore.post('/assess/v1/assessResult/edit', requirePermission(EDIT), async c => {
    const result = saveAssessment(c.var.account, await c.req.json<AssessmentForm>());
    return c.json(typeof result === 'string' ? codeFailure(result) : codeSuccess(result));
  });

  creditscore.post('/assess/v1/assessResult/insertBatch', requirePermission(EDIT), async c => {
    const { subVos = [], ...shared } = await c.req.json<Batch>();
    if (subVos.length === 0) return c.json(codeFailure('请选择评价规则'));
    // Clearing the id makes each entry a new assessment, even if the request contains an id.
    const results = subVos.map(judged => saveAssessment(c.var.account, { ...shared, ...judged, id: undefined }));
    const error = results.find(result => typeof result === 'string');
    return c.json(error ? codeFailure(String(error)) : codeSuccess(results));
  });

  creditscore.get('/assess/v1/assessResult/appealNewId', c => {
    const made = assessments.findAppeal(Number(c.req.query('id')));
    return c.json(made ? dataOnly(made.id) : { desc: '未找到申诉记录' });
  });

  creditscore.get('/assess/v1/assessResult/detail', c => {
    const found = assessments.find(c.var.account, c.req.query('id'));
    return c.json(
      found
        ? messageSuccess(getAssessmentDetail(found, assessments.findAppeal(found.id)?.appeal))
        : messageFailure('评价记录不存在'),
    );
  });

  creditscore.post('/supplier/v1/assess/supplierPageList', requirePermission(EDIT), async c => {
    const query = await c.req.json<PageQuery<SupplierQuery>>();
    const {
      ruleType,
      organizationCode = '',
      containSub,
      categoryCodeList,
      projectSysNo,
      pjSupplierName = '',
    } = query.param ?? {};
    // Performance is judged per project, so these rows come from the account's own contracts and
    // the sample contractors. Other rule types list the registered suppliers.
    const rows =
      Number(ruleType) === PERFORMANCE
        ? [...getContractors(contracts.getPurchased(c.var.account)), ...contractors]
        : registeredSuppliers;
    // Subordinate organisations are found by prefix: `0001` also matches `00010005`. Empty filters
    // let all rows through, but a row without a category fails a category filter, and one without
    // a project fails a project filter.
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
      codeSuccess(
        getListPage(
          found.map(row => addScores(row, c.var.account.merridanOrgCode)),
          query,
        ),
      ),
    );
  });

  /** Adds the scores that a supplier has received from the purchaser. The credit score starts at 100 points. */
  function addScores(row: (typeof contractors | typeof registeredSuppliers)[number], organizationCode: string) {
    // The prefix also takes in assessments by organisations below the account's own.
    const own = assessments
      .listInForce()
      .filter(each => each.supplierCode === row.pjSupplierCode && each.organizationCode.startsWith(organizationCode));
    if (!row.pjProjectCode) {
      // Deductions are negative scores, so they are simply added: -10 and 6 give 96. The cap
      // applies to the final sum, so a bonus of 6 alone still gives 100.
      const credit = own.filter(({ ruleId }) => getRule(ruleId)?.ruleType !== PERFORMANCE);
      return {
        ...row,
        resultScore: Math.min(
          100,
          credit.reduce((rest, { score }) => rest + score, 100),
        ),
      };
    }
    const judged = own.filter(isScoredByPurchaser(PERFORMANCE));
    // The first seven characters are the year and month, so `startsWith` selects the assessments
    // of the current calendar month.
    const month = getTimeFromNow(0).slice(0, 7);
    return {
      ...row,
      avgMonthScore: getAverageScore(judged),
      monthScore: getAverageScore(judged.filter(({ time }) => time.startsWith(month))),
    };
  }
}

/**
 * `pjProjectCode` stays undefined on purpose of shape: it matches the contractors' rows and sends
 * these suppliers to the credit branch of `addScores`.
 */
const registeredSuppliers = suppliers.map(({ id, supplierCode, supplierName, categoryCodes }, index) => {
  // Some suppliers are registered without a category.
  const category = index % 4 === 3 ? undefined : categories.find(({ code }) => categoryCodes.includes(code));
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
