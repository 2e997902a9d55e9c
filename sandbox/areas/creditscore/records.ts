import { minutesFromNow } from '../../dates';
import { codedDone, codedRefused, type PageQuery } from '../../envelopes';
import type { Services } from '../../services';
import { hasApprovals, requires } from './access';
import { AppealStatus, type Content, Status } from './assessment-records';
import { summarise } from './assessment-views';
import type { Assessments } from './assessments';
import { toldDone, toldRefused } from './envelopes';
import { pageOf } from './master-data';
import { dimensionCodeOf, ruleRow } from './rules';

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

/** What an appeal is answered with: kept for later, published, or submitted for approval. */
const answered = {
  1: AppealStatus.AWAITS_SUBMISSION,
  2: AppealStatus.SUCCEEDED,
  3: AppealStatus.IN_APPROVAL,
} as const;
type AppealAnswer = Pick<Content, 'ruleAttrs' | 'score' | 'engineOutputScore' | 'attachments'> & {
  newResultId?: number;
  operateType?: number;
  creditResultVoList?: Content['creditResultVo'];
  explainReason?: string;
};

/** What purchasing staff does with assessments that are there. */
export function addRecords({ creditscore }: Services, assessments: Assessments) {
  creditscore.post('/assess/v1/assessResult/list', requires(`${MANAGE}_list`), async c => {
    const query = await c.req.json<PageQuery<ListQuery>>();
    const wanted = query.param ?? {};
    const found = assessments.listFor(c.var.account).filter(assessment => {
      const { appeal } = assessments.appealAgainst(assessment.id) ?? {};
      const rule = ruleRow(assessment.ruleId);
      const day = assessment.time.slice(0, 10);
      const { organizationCode = '', startTime = '', endTime = '9' } = wanted;
      return (
        Boolean(appeal) === Boolean(wanted.appealFlag) &&
        (wanted.appealStatus === undefined || appeal?.status === wanted.appealStatus) &&
        (wanted.status === undefined || assessment.status === wanted.status) &&
        (wanted.businessType === undefined || assessment.origin === wanted.businessType) &&
        (!wanted.categoryCode?.length || wanted.categoryCode.includes(assessment.categoryCode ?? '')) &&
        (!wanted.dimension?.length || wanted.dimension.includes(dimensionCodeOf(rule?.dimension ?? ''))) &&
        (wanted.ruleType === undefined || rule?.ruleType === wanted.ruleType) &&
        (wanted.includeChildrenOrg
          ? assessment.organizationCode.startsWith(organizationCode)
          : !organizationCode || assessment.organizationCode === organizationCode) &&
        assessment.supplierName.includes(wanted.supplierName?.trim() ?? '') &&
        day >= startTime &&
        day <= endTime
      );
    });
    const { list, totalNum } = pageOf(found, query);
    return c.json(codedDone({ list: list.map(each => summarise(each, assessments)), totalNum }));
  });

  creditscore.get('/assess/v1/assessResult/delete', requires(`${MANAGE}_delete`), c => {
    const found = assessments.find(c.var.account, c.req.query('id'));
    if (found?.status !== Status.DRAFT) return c.json(codedRefused('只能删除草稿'));
    assessments.remove(found);
    return c.json(codedDone());
  });

  creditscore.post('/assess/v1/assessResult/confirm', requires(`${MANAGE}_confirm`), async c => {
    const { id, operateType, dealComments = '' } = await c.req.json<Confirmation>();
    if (operateType !== PASS && operateType !== REJECT) return c.json(toldRefused('操作类型不正确'));
    const found = assessments.find(c.var.account, id);
    const isPassed = operateType === PASS;
    const by = c.var.account.user.name;
    const decision = { by, time: minutesFromNow(0), comment: dealComments, isPassed };

    if (found?.appeal?.status === AppealStatus.AWAITS_CONFIRMATION) {
      const status = isPassed ? AppealStatus.AWAITS_SUBMISSION : AppealStatus.REJECTED;
      Object.assign(found.appeal, { status, decision });
    } else if (found && !found.appeal && found.status === Status.AWAITS_CONFIRMATION) {
      const status = isPassed ? Status.AWAITS_SUBMISSION : Status.REJECTED;
      Object.assign(found, { status, decision });
    } else {
      return c.json(toldRefused('评价状态已变化，请刷新后查看'));
    }
    return c.json(toldDone());
  });

  creditscore.post('/assess/v1/assessResult/editAppeal', requires(`${MANAGE}_edit`), async c => {
    const { account } = c.var;
    const written = await c.req.json<AppealAnswer>();
    const { newResultId, operateType, creditResultVoList = [], explainReason, ruleAttrs = [], attachments } = written;
    const found = assessments.find(account, newResultId);
    const status = answered[operateType as keyof typeof answered];
    const open: number[] = [AppealStatus.AWAITS_SUBMISSION, AppealStatus.IN_APPROVAL];
    if (!status) return c.json(codedRefused('操作类型不正确'));
    if (!found?.appeal || !open.includes(found.appeal.status) || assessments.isBeingApproved(found)) {
      return c.json(codedRefused('申诉状态已变化，请刷新后查看'));
    }
    if (!Number.isFinite(written.score)) return c.json(codedRefused('请先完成评分'));
    if (attachments?.some(({ fileUrl }) => !fileUrl)) return c.json(codedRefused('附件缺少文件地址'));
    const needsApproval = ruleRow(found.ruleId)?.selectRatingRuleVo.rateDisputeApproveFlag;
    if (operateType === 2 && needsApproval && hasApprovals(account, found.organizationCode)) {
      return c.json(codedRefused('该规则的申诉结果需要审批，请提交审批'));
    }

    const { score, engineOutputScore } = written;
    const content = { ruleAttrs, score, engineOutputScore, attachments: attachments ?? [], explain: explainReason };
    Object.assign(found, content, {
      creditResultVo: creditResultVoList,
      writer: account.loginName,
      time: minutesFromNow(0),
    });
    found.appeal.status = status;
    return c.json(codedDone(found.id));
  });
}
