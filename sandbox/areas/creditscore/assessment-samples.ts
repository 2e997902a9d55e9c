/*
 * Generates the sample assessments and the appeals against some of them, without any randomness.
 * The tables below fix which statuses occur and how often, and `sample` derives the remaining
 * fields from the position in the combined list by modulo arithmetic. Appeals are then copied from
 * the originals at known positions. Adding or moving an entry in `plan` therefore shifts the ids,
 * dates, rules and suppliers of all samples after it.
 */
import { createAccounts } from '../../accounts';
import { addDays, getDateFromToday } from '../../dates';
import { people } from '../approvals/people';
import { findOrganization } from '../master-data/organizations';
import { AppealStatus, type Assessment, type Author, type Decision, Origin, Status } from './assessment-records';
import { toAuthor } from './assessments';
import { categories, type Project, projects, suppliers } from './master-data';
import { calculateScore } from './rules';

const files = [
  { fileName: '现场检查照片.jpg', fileUrl: 'photos/site-1.jpg' },
  { fileName: '到货验收单.pdf', fileUrl: 'documents/contract.pdf' },
  { fileName: '批次明细.xlsx', fileUrl: 'documents/prices.xlsx' },
];

/**
 * The order of the accounts matters: the first two are taken as supplier staff and the next two as
 * buyers.
 */
const authors = createAccounts().map(toAuthor);
const supplierStaff = authors.slice(0, 2);
const [buyer, secondBuyer] = authors.slice(2);
/**
 * The repetition is a weight: the first buyer writes four of five assessments, and the second gets
 * those whose index ends in 4 or 9.
 */
const buyers = [buyer, buyer, buyer, buyer, secondBuyer];
/**
 * Authors of assessments that need an approval. Most have no sandbox account, because users can't approve their own
 * assessments.
 */
const colleagues = [...people.slice(3, 8), people[1], ...people.slice(8, 14)].map(
  ({ loginName, name, mobile, orgName }): Author => ({ loginName, name, phone: mobile, company: orgName }),
);

/**
 * `chosen` takes precedence over the calculated score. It is required where `calculateScore`
 * returns no score, because the result would otherwise be NaN.
 */
type Judgement = { ruleId: number; values: Record<string, string>; chosen?: number; explain: string };

/** Placeholder for the date of the assessment. */
const SAME_DAY = 'same day';

/**
 * The second entry is reused by position in `withApproval`, so keep it in place when adding
 * others.
 */
const performance: Judgement[] = [
  { ruleId: 6001, values: { dueBatches: '24', timelyBatches: '23' }, explain: '仅一批钢筋因道路管制晚到半天。' },
  {
    ruleId: 6002,
    values: { passRate: '97', checkedOn: SAME_DAY },
    chosen: 92,
    explain: '抽检34批，33批一次合格，不合格批次已退场更换。',
  },
  { ruleId: 6003, values: { grade: '良好' }, explain: '材料堆放整齐，个别临边防护需加强。' },
  { ruleId: 6004, values: { responseHours: '3.5' }, chosen: 95, explain: '报修后当天到场，问题一次解决。' },
  {
    ruleId: 6005,
    values: { handedOverOn: SAME_DAY, isComplete: '部分缺失' },
    chosen: 80,
    explain: '缺两批钢筋的质量证明书，已限期补交。',
  },
  { ruleId: 6001, values: { dueBatches: '18', timelyBatches: '13' }, explain: '五批晚到，影响主体结构施工两天。' },
];
/** Sample scores by rules that require an approval. */
const withApproval: Judgement[] = [
  { ruleId: 6002, values: { passRate: '100', checkedOn: SAME_DAY }, chosen: 99, explain: '抽检18批，全部一次合格。' },
  {
    ruleId: 6002,
    values: { passRate: '88', checkedOn: SAME_DAY },
    chosen: 78,
    explain: '抽检25批，3批外观尺寸超差，已退场更换并约谈供货负责人。',
  },
  performance[1],
  {
    ruleId: 6006,
    values: { severity: '较轻', decidedOn: SAME_DAY, decision: '采监〔2026〕17号' },
    explain: '两家投标文件的编制机器码一致，经约谈确认。',
  },
];
/**
 * The first entry is shared with `withApproval`, again by position.
 */
const credit: Judgement[] = [
  withApproval[3],
  { ruleId: 6007, values: { copies: '1' }, chosen: -10, explain: '安全员证书已过期，投标时仍作有效证书提交。' },
  { ruleId: 6008, values: { amount: '45.5' }, explain: '经劳动监察大队查实，已责令限期补发。' },
];
const bonuses: Judgement[] = [
  { ruleId: 6009, values: { level: '省部级', awardedOn: SAME_DAY }, explain: '获评省级守合同重信用企业。' },
  { ruleId: 6010, values: { event: '防汛抢险物资夜间保供' }, chosen: 6, explain: '当晚组织12车次砂石料到场。' },
];

/** Status, origin and number of the assessments that purchasing staff see. */
const plan: [status: Assessment['status'], origin: Assessment['origin'], count: number][] = [
  [Status.DRAFT, Origin.PURCHASER, 3],
  [Status.AWAITS_CONFIRMATION, Origin.SUPPLIER, 5],
  [Status.IN_FORCE, Origin.PURCHASER, 12],
  [Status.IN_FORCE, Origin.SYSTEM, 3],
  [Status.IN_FORCE, Origin.SUPPLIER, 2],
  [Status.REJECTED, Origin.SUPPLIER, 1],
  [Status.AWAITS_SUBMISSION, Origin.SUPPLIER, 1],
  [Status.AWAITS_SUBMISSION, Origin.PURCHASER, 1],
  [Status.IN_APPROVAL, Origin.PURCHASER, 2],
  [Status.DISMISSED, Origin.PURCHASER, 2],
  [Status.INVALID, Origin.PURCHASER, 2],
];
/**
 * Each entry yields two records: an assessment in force and the appeal against it. Statuses listed
 * twice give two such pairs.
 */
const appealStatuses = [
  AppealStatus.IN_FORCE,
  AppealStatus.AWAITS_SUBMISSION,
  AppealStatus.AWAITS_CONFIRMATION,
  AppealStatus.AWAITS_CONFIRMATION,
  AppealStatus.REJECTED,
  AppealStatus.IN_APPROVAL,
  AppealStatus.DISMISSED,
  AppealStatus.SUCCEEDED,
  AppealStatus.IN_APPROVAL,
];
/** Statuses of appeals that have reached the approval center. */
const approvedAppeals = [AppealStatus.IN_APPROVAL, AppealStatus.DISMISSED, AppealStatus.SUCCEEDED];
const waitingForApproval = 13;

/** Most common status and origin of the sample assessments. */
const inForce = { status: Status.IN_FORCE, origin: Origin.PURCHASER };

type Kind = Pick<Assessment, 'status' | 'origin'> & { appealStatus?: (typeof appealStatuses)[number] };

/**
 * Projects of organisations that the purchasing accounts have no access to. The sample suppliers work on the first one.
 */
export const inaccessibleProjects: Project[] = (
  [
    ['0001000100010001', '北京城市副中心安置房项目', '110000', '北京'],
    ['00010005', '西南公司总部基地项目', '510000', '四川'],
  ] as const
).map(([code, projectName, areaCode, areaName], index) => ({
  projectSysNo: 82_001 + index,
  projectName,
  organizationCode: code,
  organizationName: findOrganization(code)?.name ?? '',
  projectOrgCode: code,
  areaCode,
  areaName,
}));

/** Creates assessments in every status, enough for more than two pages, and some of other organisations. */
export function createAssessmentSamples(): Assessment[] {
  // The counts in `plan` add up to 34, so these samples take the indexes 0 to 33.
  const own = plan.flatMap(([status, origin, count]) => Array.from({ length: count }, () => ({ status, origin })));
  const appealed = appealStatuses.map(appealStatus => ({ ...inForce, appealStatus }));
  const waiting = Array.from({ length: waitingForApproval }, () => ({ ...inForce, status: Status.IN_APPROVAL }));
  // The order of the three groups matters, because the appeals below look for their originals
  // directly after `own`. With 34, 9 and 13 entries, the list has 56 in all.
  const listed = [...own, ...appealed, ...waiting].map((kind: Kind, index) =>
    sample(index, projects[(index * 5) % projects.length], kind),
  );
  // Continuing the index after the 56 listed samples keeps the ids unique: these two get 76,057
  // and 76,058.
  const others = inaccessibleProjects.map((project, index) => sample(listed.length + index, project, inForce));

  const appeals = appealStatuses.map((status, index): Assessment => {
    // The first appeal, 77,001, refers to index 34, which has the id 76,035. Supplier and appeal
    // author both alternate by parity, so they stay in step only while `own.length` is even.
    const original = listed[own.length + index];
    const isDecided = status !== AppealStatus.AWAITS_CONFIRMATION;
    // Appeals date from 8 to 16 days ago, and their originals from 35 to 43 days ago, so an appeal
    // always follows its assessment.
    const time = getDateFromToday(-8 - index, '15:32');
    // The copy keeps the original's status, in force; the progress of the appeal is held only in
    // `appeal.status`.
    return {
      ...original,
      id: 77_001 + index,
      origin: Origin.APPEAL,
      appeal: {
        of: original.id,
        status,
        author: supplierStaff[index % 2],
        time,
        explain:
          original.ruleId === 6001
            ? '延误系项目部临时调整收货计划所致，附项目部签认的调整通知，请予复核。'
            : '扣分所依据的问题当日已整改完毕，附经监理确认的复查记录，请予复核。',
        attachments: files.slice(1),
        decision: isDecided ? decide(status !== AppealStatus.REJECTED, time) : undefined,
      },
    };
  });
  return [...listed, ...others, ...appeals];
}

function decide(isPassed: boolean, askedAt: string): Decision {
  const comment = isPassed ? '情况属实，同意。' : '所附材料不能说明原因，不予认可。';
  // A tenth of a day is 2 hours and 24 minutes, so an appeal made at 15:32 is decided at 17:56.
  return { by: buyer.name, time: addDays(askedAt, 0.1), comment, isPassed };
}

function sample(index: number, project: Project, { status, origin, appealStatus }: Kind): Assessment {
  const isBonus = origin === Origin.SUPPLIER;
  // Samples that have reached an approval must use rules that require one, because
  // `createAssessmentApprovals` skips records whose rule doesn't.
  const isReviewed =
    status === Status.IN_APPROVAL || status === Status.DISMISSED || approvedAppeals.some(each => each === appealStatus);
  // Outside approvals, every fourth index (3, 7, 11 and so on) gets a credit rule, and the others
  // get a performance rule.
  const usual = isReviewed ? withApproval : index % 4 === 3 ? credit : performance;
  const kinds = isBonus ? bonuses : usual;
  const writers = isBonus ? supplierStaff : isReviewed ? colleagues : buyers;
  const { ruleId, values, chosen, explain } = kinds[index % kinds.length];
  const { score, behaviours = [] } = calculateScore(ruleId, values);
  // Bonuses and appeals belong to the first two suppliers, because only these have accounts.
  const place = index % (isBonus || appealStatus ? 2 : 7);
  // Places 0 and 1 are the suppliers with accounts. The others spread over positions 2 to 18, so
  // `suppliers` needs at least 19 entries. Index 9 has place 2 and gets supplier 2 + 9 = 11.
  const { supplierCode, supplierName } = suppliers[place < 2 ? place : 2 + (index % 17)];
  const category = categories[(index * 7) % categories.length];
  // Assessments in approval are at most nine days old, as approvals take days rather than weeks.
  const time = getDateFromToday(
    -1 - (status === Status.IN_APPROVAL ? index % 9 : index),
    `${9 + (index % 8)}:${10 + ((index * 7) % 50)}`,
  );

  // The index also sets the id, from 76,001 up, which must stay below the appeals' 77,001. `score`
  // can differ from `engineOutputScore`, which keeps the calculated value. Bonuses have a decision
  // unless they still await confirmation, and it is negative only for rejected ones.
  return {
    id: 76_001 + index,
    status,
    origin,
    author: writers[index % writers.length],
    time,
    organizationCode: project.organizationCode,
    organizationName: project.organizationName,
    projectCode: String(project.projectSysNo),
    projectName: project.projectName,
    areaCode: project.areaCode,
    areaName: project.areaName,
    categoryCode: category.code,
    categoryName: category.name,
    supplierCode,
    supplierName,
    ruleId,
    ruleAttrs: Object.entries(values).map(([attrValueKey, attrValueInput]) => ({
      ruleId,
      attrValueKey,
      attrValueInput: attrValueInput === SAME_DAY ? time.slice(0, 10) : attrValueInput,
    })),
    score: chosen ?? Number(score?.[1]),
    engineOutputScore: score?.[1],
    creditResultVo: behaviours.map(([creditType, ruleComment]) => ({ creditType, ruleComment })),
    explain,
    attachments: files.slice(0, 1 + (index % 3)),
    decision: isBonus && status !== Status.AWAITS_CONFIRMATION ? decide(status !== Status.REJECTED, time) : undefined,
  };
}
