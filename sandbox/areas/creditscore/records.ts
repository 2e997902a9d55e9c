/*
 * Lets purchasing staff work through assessments after they were entered: find them, delete
 * drafts, decide on what suppliers sent in, and score appeals again. Each change first looks up
 * the record for the account and checks its present status, then modifies the shared object in
 * place, so that all other endpoints see it. An appeal that passes confirmation awaits submission,
 * and from there it can be edited, published or sent for approval. Failures are reported in the
 * response envelope, before anything is changed.
 */
import { getTimeFromNow } from '../../dates';
import { codeFailure, codeSuccess, type PageQuery } from '../../envelopes';
import type { Services } from '../../services';
import { canBeApproved, requirePermission } from './access';
import { AppealStatus, type Content, Status } from './assessment-records';
import { summariseAssessment } from './assessment-views';
import type { Assessments } from './assessments';
import { messageFailure, messageSuccess } from './envelopes';
import { getListPage } from './master-data';
import { getDimensionCode, getRule } from './rules';

/**
 * Prefix of the permission names; each endpoint adds its own action.
 */
const MANAGE = 'quessa_evaluation-manage';

type ListQuery = {
  appealFlag?: boolean;
  appealStatus?: number;
  status?: number;
  businessType?: number;
  categoryCode?: string[];
  dimension?: string[];
  startTime?: string;
  endTime?: string;
  includeChildrenOrg?: boolean;
  organizationCode?: string;
  ruleType?: number;
  supplierName?: string;
};

const PASS = 4;
const REJECT = 5;
type Confirmation = { id?: number; operateType?: number; dealComments?: string };

/** Status of an appeal by the purchaser's operation: 1 saves, 2 publishes and 3 submits the new assessment. */
const appealStatuses = {
  1: AppealStatus.AWAITS_SUBMISSION,
  2: AppealStatus.SUCCEEDED,
  3: AppealStatus.IN_APPROVAL,
} as const;
/**
 * The form's `creditResultVoList` and `explainReason` are stored under other names, as
 * `creditResultVo` and `explain`.
 */
type AppealForm = Pick<Content, 'ruleAttrs' | 'score' | 'engineOutputScore' | 'attachments'> & {
  newResultId?: number;
  operateType?: number;
  creditResultVoList?: Content['creditResultVo'];
  explainReason?: string;
};

/** Adds the endpoints with which purchasing staff list, delete and confirm assessments and handle appeals. */
export function addRecordRoutes({ creditscore }: Services, assessments: Assessments) {
  creditscore.post('/assess/v1/assessResult/list', requirePermission(`${MANAGE}_list`), async c => {
    const query = await c.req.json<PageQuery<ListQuery>>();
    const wanted = query.param ?? {};
    const found = assessments.listVisible(c.var.account).filter(assessment => {
      // Assessments without an appeal give undefined here. A request that leaves out `appealFlag`
      // therefore lists only those without an appeal.
      const { appeal } = assessments.findAppeal(assessment.id) ?? {};
      // If the rule is unknown, its dimension becomes '', which gives the code WD000 and matches
      // no real dimension.
      const rule = getRule(assessment.ruleId);
      const day = assessment.time.slice(0, 10);
      // Dates are compared as text, and both ends are included. The default '9' sorts after every
      // date of this millennium, such as '2026-05-01', and so means no end.
      const { organizationCode = '', startTime = '', endTime = '9' } = wanted;
      return (
        Boolean(appeal) === Boolean(wanted.appealFlag) &&
        (wanted.appealStatus === undefined || appeal?.status === wanted.appealStatus) &&
        (wanted.status === undefined || assessment.status === wanted.status) &&
        (wanted.businessType === undefined || assessment.origin === wanted.businessType) &&
        (!wanted.categoryCode?.length || wanted.categoryCode.includes(assessment.categoryCode ?? '')) &&
        (!wanted.dimension?.length || wanted.dimension.includes(getDimensionCode(rule?.dimension ?? ''))) &&
        (wanted.ruleType === undefined || rule?.ruleType === wanted.ruleType) &&
        (wanted.includeChildrenOrg
          ? assessment.organizationCode.startsWith(organizationCode)
          : !organizationCode || assessment.organizationCode === organizationCode) &&
        assessment.supplierName.includes(wanted.supplierName?.trim() ?? '') &&
        day >= startTime &&
        day <= endTime
      );
    });
    // Pages first, so that only the rows sent back are summarised.
    const { list, totalNum } = getListPage(found, query);
    return c.json(codeSuccess({ list: list.map(each => summariseAssessment(each, assessments)), totalNum }));
  });

  creditscore.get('/assess/v1/assessResult/delete', requirePermission(`${MANAGE}_delete`), c => {
    const found = assessments.find(c.var.account, c.req.query('id'));
    // An unknown id fails here too, because undefined isn't the draft status.
    if (found?.status !== Status.DRAFT) return c.json(codeFailure('只能删除草稿'));
    assessments.remove(found);
    return c.json(codeSuccess());
  });

  creditscore.post('/assess/v1/assessResult/confirm', requirePermission(`${MANAGE}_confirm`), async c => {
    const { id, operateType, dealComments = '' } = await c.req.json<Confirmation>();
    // Rejects other operations first, since everything below treats whatever isn't PASS as a
    // rejection.
    if (operateType !== PASS && operateType !== REJECT) return c.json(messageFailure('操作类型不正确'));
    const found = assessments.find(c.var.account, id);
    const isPassed = operateType === PASS;
    const by = c.var.account.user.name;
    const decision = { by, time: getTimeFromNow(0), comment: dealComments, isPassed };

    // Appeals come first because their progress is kept in `appeal.status`. The `!found.appeal`
    // below stops an appeal that was already decided from being handled as an ordinary assessment.
    // A decision changes the status, so repeating it ends in the failure branch.
    if (found?.appeal?.status === AppealStatus.AWAITS_CONFIRMATION) {
      const status = isPassed ? AppealStatus.AWAITS_SUBMISSION : AppealStatus.REJECTED;
      Object.assign(found.appeal, { status, decision });
    } else if (found && !found.appeal && found.status === Status.AWAITS_CONFIRMATION) {
      // Passing doesn't put the assessment into force. It still has to be submitted.
      const status = isPassed ? Status.AWAITS_SUBMISSION : Status.REJECTED;
      Object.assign(found, { status, decision });
    } else {
      return c.json(messageFailure('评价状态已变化，请刷新后查看'));
    }
    return c.json(messageSuccess());
  });

  creditscore.post('/assess/v1/assessResult/editAppeal', requirePermission(`${MANAGE}_edit`), async c => {
    const { account } = c.var;
    const form = await c.req.json<AppealForm>();
    const { newResultId, operateType, creditResultVoList = [], explainReason, ruleAttrs = [], attachments } = form;
    const found = assessments.find(account, newResultId);
    const status = appealStatuses[operateType as keyof typeof appealStatuses];
    // Typed as numbers so that `includes` accepts any appeal status. An appeal in approval is in
    // the list, but is refused as long as `isBeingApproved` holds for its record.
    const open: number[] = [AppealStatus.AWAITS_SUBMISSION, AppealStatus.IN_APPROVAL];
    if (!status) return c.json(codeFailure('操作类型不正确'));
    if (!found?.appeal || !open.includes(found.appeal.status) || assessments.isBeingApproved(found)) {
      return c.json(codeFailure('申诉状态已变化，请刷新后查看'));
    }
    // A missing score or one sent as text, such as '80', fails, because `Number.isFinite` doesn't
    // convert. Zero and negative scores pass.
    if (!Number.isFinite(form.score)) return c.json(codeFailure('请先完成评分'));
    if (attachments?.some(({ fileUrl }) => !fileUrl)) return c.json(codeFailure('附件缺少文件地址'));
    const needsApproval = getRule(found.ruleId)?.selectRatingRuleVo.rateDisputeApproveFlag;
    // Publishing directly is refused only if the rule requires approval for appeals and the
    // account's result can be approved for this organisation. Otherwise publishing remains
    // possible, so the appeal can't get stuck.
    if (operateType === 2 && needsApproval && canBeApproved(account, found.organizationCode)) {
      return c.json(codeFailure('该规则的申诉结果需要审批，请提交审批'));
    }

    const { score, engineOutputScore } = form;
    const content = { ruleAttrs, score, engineOutputScore, attachments: attachments ?? [], explain: explainReason };
    // Replaces the earlier content as a whole: if the form has no attachments or explanation, the
    // stored ones are cleared.
    Object.assign(found, content, {
      creditResultVo: creditResultVoList,
      writer: account.loginName,
      time: getTimeFromNow(0),
    });
    found.appeal.status = status;
    return c.json(codeSuccess(found.id));
  });
}
