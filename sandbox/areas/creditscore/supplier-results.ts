/*
 * Gives suppliers their own evaluation results and lets them apply for bonuses or appeal. The
 * three result lists follow one path: read `param` from the body, keep the records that belong to
 * the account and match the filters, then hand them to `getListPage`. Assessments come from the
 * shared `assessments` store, while warnings and ratings come from fixed samples. Bonus
 * applications and appeals both end in `assessments.add`, so they become new assessments beside
 * the existing ones. Their helper functions return error texts, which the routes turn into
 * response envelopes.
 */
import type { Account } from '../../accounts';
import { codeSuccess, dataOnly, failure, type PageQuery, success } from '../../envelopes';
import { group, purchaser } from '../../samples/companies';
import type { Services } from '../../services';
import { findOrganization, getOrganizationsBelow } from '../master-data/organizations';
import { getSupplierCode, isPurchaser, permissionFailure } from './access';
import { AppealStatus, type Assessment, type Attachment, type Content, Origin, Status } from './assessment-records';
import { getAssessmentDetail } from './assessment-views';
import { type Assessments, toAuthor } from './assessments';
import { getLabel } from './dictionary';
import { messageFailure, messageSuccess } from './envelopes';
import { getListPage } from './master-data';
import { allRules, getDimensionCode, getRule, PERFORMANCE } from './rules';
import { ratings, warnings } from './supplier-samples';

/**
 * The one value of `type` that `applyForBonus` accepts.
 */
const SUBMIT = 3;
/**
 * Limit for the reason of an appeal, compared with the string's length before trimming.
 */
const LONGEST_TEXT = 200;

type Where = { organizationCode?: string; categoryCodeList?: string[] };
/**
 * The two dates are compared with the date part of an assessment's `time`, and both days are
 * included.
 */
type AssessQuery = Where & {
  ruleType?: number;
  dimensionCodeList?: string[];
  validStartDate?: string;
  validEndDate?: string;
};
/**
 * The two times are compared with the day on which the warning was triggered, not with its full
 * time.
 */
type WarningQuery = Where & {
  warningType?: number;
  warningLevels?: number[];
  warningStartTime?: string;
  warningEndTime?: string;
};

/**
 * `type` and `ruleType` steer the checks in `applyForBonus` and are split off there, so they don't
 * end up in the stored assessment. `ruleType` may arrive as text or number, hence the conversion
 * before it is compared.
 */
type Bonus = Partial<Content> & { type?: number; ruleType?: string | number };
type Appeal = { oldResultId?: number; explainReason?: string; attachments?: Attachment[] };

/** Whether a record matches the filter. Selected organisations and categories include all levels below them. */
const matchesPlace = ({ organizationCode = '', categoryCodeList: codes }: Where, record: Partial<Content>) =>
  (record.organizationCode ?? '').startsWith(organizationCode) &&
  (!codes?.length || codes.some(code => record.categoryCode?.startsWith(code)));

/**
 * Compares dates as text, which works because year, month and day stand in descending order with
 * fixed widths. Both ends are inclusive. A missing start becomes '', which sorts before
 * everything, and a missing end becomes '9', which sorts after a date such as '2026-12-31'. Bounds
 * should be plain ten-character dates: a start with a time appended would sort after its own day.
 */
const isBetween = (time: string, start = '', end = '9') => time.slice(0, 10) >= start && time.slice(0, 10) <= end;

/**
 * A missing or empty list means no restriction, so clearing a filter shows all values again
 * instead of none.
 */
const isWanted = <Value>(wanted: Value[] | undefined, value: Value) => !wanted?.length || wanted.includes(value);

/** Returns the supplier's available actions as digits. The last digit is 1 if the supplier can appeal. */
export const getButtonFlags = ({ id, status }: Assessment, { findAppeal: appealAgainst }: Assessments) =>
  `00${Number(status === Status.IN_FORCE && !appealAgainst(id))}`;

/**
 * An empty or missing list passes, since no file in it lacks an address. Callers that need at
 * least one file have to check the length themselves, as `appeal` does.
 */
const lacksUrl = (files: Attachment[] = []) => files.some(({ fileUrl }) => !fileUrl);

/** Adds the endpoints for suppliers to see their own evaluation, apply for bonuses and appeal. */
export function addSupplierResultRoutes({ creditscore }: Services, assessments: Assessments) {
  // These handlers must be registered before the routes below, because Hono runs matching handlers
  // in order of registration. Purchasers get a 403 response here and don't reach the result
  // routes.
  for (const kind of ['assessResult', 'warningResult', 'ratingResult']) {
    creditscore.use(`/supplier/wb/${kind}/*`, async (c, next) =>
      isPurchaser(c.var.account) ? c.json(permissionFailure(), 403) : next(),
    );
  }

  // Builds a list row from an assessment. Once there is an appeal, its status label replaces the
  // label of the assessment, and the last digit of `button` turns to 0.
  function describe(assessment: Assessment) {
    const { id, status, time } = assessment;
    const appeal = assessments.findAppeal(id)?.appeal;
    return {
      id,
      uniqueId: id,
      dimension: getRule(assessment.ruleId)?.dimension,
      score: assessment.score,
      statusDesc: appeal ? getLabel('AppealStatusEnum', appeal.status) : getLabel('AssessStatusEnum', status),
      projectName: assessment.projectName,
      organizationName: assessment.organizationName,
      categoryName: assessment.categoryName,
      validTimeDesc: status === Status.IN_FORCE ? time.slice(0, 10) : undefined,
      button: getButtonFlags(assessment, assessments),
      appealFlag: appeal !== undefined,
      appealStatus: appeal?.status,
    };
  }

  creditscore.post('/supplier/wb/assessResult/resultList', async c => {
    const query = await c.req.json<PageQuery<AssessQuery>>();
    const param = query.param ?? {};
    // Filters the assessments before they are converted, because rows from `describe` no longer
    // carry the organisation and category codes that `matchesPlace` needs.
    const found = assessments.listVisible(c.var.account).filter(assessment => {
      const rule = getRule(assessment.ruleId);
      return (
        matchesPlace(param, assessment) &&
        (!param.ruleType || rule?.ruleType === param.ruleType) &&
        isWanted(param.dimensionCodeList, getDimensionCode(rule?.dimension ?? '')) &&
        isBetween(assessment.time, param.validStartDate, param.validEndDate)
      );
    });
    return c.json(codeSuccess(getListPage(found.map(describe), query)));
  });

  creditscore.post('/supplier/wb/warningResult/resultList', async c => {
    const query = await c.req.json<PageQuery<WarningQuery>>();
    const param = query.param ?? {};
    const found = warnings.filter(
      warning =>
        warning.supplierCode === getSupplierCode(c.var.account) &&
        matchesPlace(param, warning) &&
        (!param.warningType || warning.warningType === param.warningType) &&
        isWanted(param.warningLevels, warning.warningLevel) &&
        isBetween(warning.triggerDateDesc, param.warningStartTime, param.warningEndTime),
    );
    return c.json(codeSuccess(getListPage(found, query)));
  });

  creditscore.post('/supplier/wb/ratingResult/resultList', async c => {
    const query = await c.req.json<PageQuery<Where & { appealStatusList?: number[] }>>();
    const param = query.param ?? {};
    // The supplier code is taken from the account and not from the query, so the filters can
    // narrow a supplier's own ratings but not reach those of others.
    const found = ratings.filter(
      rating =>
        rating.supplierCode === getSupplierCode(c.var.account) &&
        matchesPlace(param, rating) &&
        isWanted(param.appealStatusList, rating.appealStatus),
    );
    return c.json(codeSuccess(getListPage(found, query)));
  });

  creditscore.get('/supplier/wb/assessResult/resultDetail', c => {
    // The lookup is given the account as well as the id. If it finds nothing, the answer is a
    // failure message with the normal HTTP status.
    const found = assessments.find(c.var.account, c.req.query('id'));
    return c.json(found ? messageSuccess(getAssessmentDetail(found)) : messageFailure('评价记录不存在'));
  });

  // Returns the id of the new assessment, or an error text if a check fails. The checks run in
  // order and the first failure decides the message, so moving one changes what a user with
  // several mistakes sees.
  function applyForBonus(account: Account, { type, ruleType, ...content }: Bonus) {
    const bonus = allRules.find(({ rule, row }) => rule.isBonus && row.ruleId === content.ruleId)?.row;
    if (type !== SUBMIT) return '操作类型不正确';
    if (!findOrganization(content.organizationCode ?? '')) return '请选择所属组织';
    if (!content.categoryCode) return '请选择所属品类';
    // The rule type from the request has to agree with the rule's own type. For a rule of type 2,
    // both '2' and 2 would pass.
    if (!bonus || bonus.ruleType !== Number(ruleType)) return '加分规则不存在或已停用';
    if (bonus.ruleType === PERFORMANCE && !content.projectCode) return '履约加分请选择项目';
    if (content.supplierCode !== getSupplierCode(account)) return '只能为本企业申请加分';
    // `Number.isFinite` doesn't convert its argument, so a missing score and a score sent as text
    // are both rejected.
    if (!Number.isFinite(content.score)) return '请先完成评分';
    if (lacksUrl(content.attachments)) return '附件缺少文件地址';
    // The empty lists come first so that values from the request replace them. Below, status,
    // origin and author follow `entered` for the opposite reason: a request can't override them.
    const entered = { ruleAttrs: [], creditResultVo: [], attachments: [], ...content } as unknown as Content;
    return assessments.add({
      ...entered,
      status: Status.AWAITS_CONFIRMATION,
      origin: Origin.SUPPLIER,
      author: toAuthor(account),
    }).id;
  }

  creditscore.post('/supplier/wb/assessResult/extraPoints', async c => {
    // The result's type tells the two outcomes apart: text is an error, anything else is the new
    // id.
    const result = applyForBonus(c.var.account, await c.req.json<Bonus>());
    return c.json(typeof result === 'string' ? messageFailure(result) : messageSuccess(result));
  });

  // Returns an error text, or undefined if the appeal was stored. The appeal is a second
  // assessment that copies the original's content and points to it through `appeal.of`.
  function appeal(account: Account, { oldResultId, explainReason = '', attachments = [] }: Appeal) {
    const original = assessments.find(account, oldResultId);
    if (!original) return '评价记录不存在';
    // Requires an assessment in force without an appeal, the same condition under which
    // `getButtonFlags` offers the action.
    if (original.status !== Status.IN_FORCE || assessments.findAppeal(original.id)) return '该评价结果不能申诉';
    if (attachments.length === 0 || lacksUrl(attachments)) return '请上传申诉材料';
    // Blank text counts as missing, but the length includes surrounding spaces: 200 characters
    // followed by one space make 201 and are rejected.
    if (!explainReason.trim() || explainReason.length > LONGEST_TEXT) return '申诉说明应为1至200字';
    // Leaves out id, time and decision, which belong to the original and must not be carried over
    // to the copy.
    const { id: of, time, decision, ...judged } = original;
    const made = assessments.add({
      ...judged,
      origin: Origin.APPEAL,
      appeal: {
        of,
        status: AppealStatus.AWAITS_CONFIRMATION,
        author: toAuthor(account),
        time: '',
        explain: explainReason,
        attachments,
      },
    });
    // The time is known only after `add` has returned, so the appeal starts with an empty one and
    // takes over the time of its assessment here.
    Object.assign(made.appeal ?? {}, { time: made.time });
  }

  creditscore.post('/supplier/wb/assessResult/resultAppeal', async c => {
    const error = appeal(c.var.account, await c.req.json<Appeal>());
    return c.json(error ? failure(error) : success());
  });

  creditscore.post('/supplier/wb/mdm/organization', async c => {
    const { organizationName = '' } = await c.req.json<{ organizationName?: string }>();
    // An empty or blank name matches every organisation, because each string includes the empty
    // string.
    const found = purchasers.filter(organization => organization?.name.includes(organizationName.trim()));
    return c.json(
      dataOnly(
        found.map(organization => ({
          sysNo: organization?.id,
          organizationCode: organization?.code,
          organizationName: organization?.name,
        })),
      ),
    );
  });
}

/**
 * Evaluated once when the module loads. The route above can refer to it despite the order, since
 * its handler runs only when a request arrives.
 */
const purchasers = [...getOrganizationsBelow(purchaser.code), ...getOrganizationsBelow(group.code)];
