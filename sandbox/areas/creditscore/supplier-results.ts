import type { Account } from '../../accounts';
import { codedDone, done, given, type PageQuery, refused } from '../../envelopes';
import { group, purchaser } from '../../samples/cast';
import type { Services } from '../../services';
import { findOrganization, organizationsBelow } from '../master-data/organizations';
import { isPurchaser, noPermission, supplierCodeOf } from './access';
import { AppealStatus, type Assessment, type Attachment, type Content, Origin, Status } from './assessment-records';
import { detailOf } from './assessment-views';
import { type Assessments, authorFrom } from './assessments';
import { labelOf } from './dictionary';
import { toldDone, toldRefused } from './envelopes';
import { pageOf } from './master-data';
import { allRules, dimensionCodeOf, PERFORMANCE, ruleRow } from './rules';
import { ratings, warnings } from './supplier-samples';

const SUBMIT = 3;
const LONGEST_TEXT = 200;

type Where = { organizationCode?: string; categoryCodeList?: string[] };
type AssessQuery = Where & {
  ruleType?: number;
  dimensionCodeList?: string[];
  validStartDate?: string;
  validEndDate?: string;
};
type WarningQuery = Where & {
  warningType?: number;
  warningLevels?: number[];
  warningStartTime?: string;
  warningEndTime?: string;
};

type Bonus = Partial<Content> & { type?: number; ruleType?: string | number };
type Appeal = { oldResultId?: number; explainReason?: string; attachments?: Attachment[] };

/** Organisations and categories count with all that lies below them. */
const isAt = ({ organizationCode = '', categoryCodeList: codes }: Where, record: Partial<Content>) =>
  (record.organizationCode ?? '').startsWith(organizationCode) &&
  (!codes?.length || codes.some(code => record.categoryCode?.startsWith(code)));

const isBetween = (time: string, start = '', end = '9') => time.slice(0, 10) >= start && time.slice(0, 10) <= end;

const oneOf = <Value>(wanted: Value[] | undefined, value: Value) => !wanted?.length || wanted.includes(value);

/** What the supplier may do about a result: its last place stands for an appeal. */
export const buttonOf = ({ id, status }: Assessment, { appealAgainst }: Assessments) =>
  `00${Number(status === Status.IN_FORCE && !appealAgainst(id))}`;

const lacksAddress = (files: Attachment[] = []) => files.some(({ fileUrl }) => !fileUrl);

/** What suppliers see of their own evaluation, and what they can do about it. */
export function addSupplierResults({ creditscore }: Services, assessments: Assessments) {
  for (const kind of ['assessResult', 'warningResult', 'ratingResult']) {
    creditscore.use(`/supplier/wb/${kind}/*`, async (c, next) =>
      isPurchaser(c.var.account) ? c.json(noPermission(), 403) : next(),
    );
  }

  function describe(assessment: Assessment) {
    const { id, status, time } = assessment;
    const appeal = assessments.appealAgainst(id)?.appeal;
    return {
      id,
      uniqueId: id,
      dimension: ruleRow(assessment.ruleId)?.dimension,
      score: assessment.score,
      statusDesc: appeal ? labelOf('AppealStatusEnum', appeal.status) : labelOf('AssessStatusEnum', status),
      projectName: assessment.projectName,
      organizationName: assessment.organizationName,
      categoryName: assessment.categoryName,
      validTimeDesc: status === Status.IN_FORCE ? time.slice(0, 10) : undefined,
      button: buttonOf(assessment, assessments),
      appealFlag: appeal !== undefined,
      appealStatus: appeal?.status,
    };
  }

  creditscore.post('/supplier/wb/assessResult/resultList', async c => {
    const query = await c.req.json<PageQuery<AssessQuery>>();
    const param = query.param ?? {};
    const found = assessments.listFor(c.var.account).filter(assessment => {
      const rule = ruleRow(assessment.ruleId);
      return (
        isAt(param, assessment) &&
        (!param.ruleType || rule?.ruleType === param.ruleType) &&
        oneOf(param.dimensionCodeList, dimensionCodeOf(rule?.dimension ?? '')) &&
        isBetween(assessment.time, param.validStartDate, param.validEndDate)
      );
    });
    return c.json(codedDone(pageOf(found.map(describe), query)));
  });

  creditscore.post('/supplier/wb/warningResult/resultList', async c => {
    const query = await c.req.json<PageQuery<WarningQuery>>();
    const param = query.param ?? {};
    const found = warnings.filter(
      warning =>
        warning.supplierCode === supplierCodeOf(c.var.account) &&
        isAt(param, warning) &&
        (!param.warningType || warning.warningType === param.warningType) &&
        oneOf(param.warningLevels, warning.warningLevel) &&
        isBetween(warning.triggerDateDesc, param.warningStartTime, param.warningEndTime),
    );
    return c.json(codedDone(pageOf(found, query)));
  });

  creditscore.post('/supplier/wb/ratingResult/resultList', async c => {
    const query = await c.req.json<PageQuery<Where & { appealStatusList?: number[] }>>();
    const param = query.param ?? {};
    const found = ratings.filter(
      rating =>
        rating.supplierCode === supplierCodeOf(c.var.account) &&
        isAt(param, rating) &&
        oneOf(param.appealStatusList, rating.appealStatus),
    );
    return c.json(codedDone(pageOf(found, query)));
  });

  creditscore.get('/supplier/wb/assessResult/resultDetail', c => {
    const found = assessments.find(c.var.account, c.req.query('id'));
    return c.json(found ? toldDone(detailOf(found)) : toldRefused('评价记录不存在'));
  });

  function apply(account: Account, { type, ruleType, ...content }: Bonus) {
    const bonus = allRules.find(({ rule, row }) => rule.isBonus && row.ruleId === content.ruleId)?.row;
    if (type !== SUBMIT) return '操作类型不正确';
    if (!findOrganization(content.organizationCode ?? '')) return '请选择所属组织';
    if (!content.categoryCode) return '请选择所属品类';
    if (!bonus || bonus.ruleType !== Number(ruleType)) return '加分规则不存在或已停用';
    if (bonus.ruleType === PERFORMANCE && !content.projectCode) return '履约加分请选择项目';
    if (content.supplierCode !== supplierCodeOf(account)) return '只能为本企业申请加分';
    if (!Number.isFinite(content.score)) return '请先完成评分';
    if (lacksAddress(content.attachments)) return '附件缺少文件地址';
    const entered = { ruleAttrs: [], creditResultVo: [], attachments: [], ...content } as unknown as Content;
    return assessments.add({
      ...entered,
      status: Status.AWAITS_CONFIRMATION,
      origin: Origin.SUPPLIER,
      author: authorFrom(account),
    }).id;
  }

  creditscore.post('/supplier/wb/assessResult/extraPoints', async c => {
    const result = apply(c.var.account, await c.req.json<Bonus>());
    return c.json(typeof result === 'string' ? toldRefused(result) : toldDone(result));
  });

  function appeal(account: Account, { oldResultId, explainReason = '', attachments = [] }: Appeal) {
    const original = assessments.find(account, oldResultId);
    if (!original) return '评价记录不存在';
    if (original.status !== Status.IN_FORCE || assessments.appealAgainst(original.id)) return '该评价结果不能申诉';
    if (attachments.length === 0 || lacksAddress(attachments)) return '请上传申诉材料';
    if (!explainReason.trim() || explainReason.length > LONGEST_TEXT) return '申诉说明应为1至200字';
    const { id: of, time, decision, ...judged } = original;
    const made = assessments.add({
      ...judged,
      origin: Origin.APPEAL,
      appeal: {
        of,
        status: AppealStatus.AWAITS_CONFIRMATION,
        author: authorFrom(account),
        time: '',
        explain: explainReason,
        attachments,
      },
    });
    Object.assign(made.appeal ?? {}, { time: made.time });
  }

  creditscore.post('/supplier/wb/assessResult/resultAppeal', async c => {
    const refusal = appeal(c.var.account, await c.req.json<Appeal>());
    return c.json(refusal ? refused(refusal) : done());
  });

  creditscore.post('/supplier/wb/mdm/organization', async c => {
    const { organizationName = '' } = await c.req.json<{ organizationName?: string }>();
    const found = purchasers.filter(organization => organization?.name.includes(organizationName.trim()));
    return c.json(
      given(
        found.map(organization => ({
          sysNo: organization?.id,
          organizationCode: organization?.code,
          organizationName: organization?.name,
        })),
      ),
    );
  });
}

const purchasers = [...organizationsBelow(purchaser.code), ...organizationsBelow(group.code)];
