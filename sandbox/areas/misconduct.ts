/*
 * Generates a supplier's misconduct records and lets the supplier list them, inspect them and
 * apply to have them revoked. The records are built from their index, kept by account in
 * getRecords, and changed only by an application, which writes into the stored object. Stored
 * records hold bare codes; `describe` adds the wording and the right to apply when answering, and
 * `summarise` then strips some lists for the overview rows. As these are derived anew each time, a
 * changed status shows in later answers.
 */
import { memoizeByAccount } from '../accounts';
import { formatToSeconds, getDateFromToday, getTimeFromNow } from '../dates';
import { dataOnly, failure, type PageQuery, page, success } from '../envelopes';
import { createRandom } from '../random';
import { group } from '../samples/companies';
import type { Services } from '../services';
import { findOrganization } from './master-data/organizations';

type Attachment = { key: string; filename: string };

const categories = [
  { supplierCategoryNo: 'FL01', supplierCategoryName: '物资采购' },
  { supplierCategoryNo: 'FL02', supplierCategoryName: '专业分包' },
  { supplierCategoryNo: 'FL03', supplierCategoryName: '劳务分包' },
  { supplierCategoryNo: 'FL04', supplierCategoryName: '设备租赁' },
  { supplierCategoryNo: 'FL05', supplierCategoryName: '专业服务' },
];

const types = { BAD: '不良行为', MALICIOUS: '恶意行为', LAWSUIT: '法律纠纷' };
/**
 * The order of the keys matters: createRecords deals them out by index, so 'REVERT' falls on
 * indexes 3, 7, 11 and so on. The grave records at 3, 11 and 19 depend on that.
 */
const revertStatuses = { REVERT_PENDING: '待解除', REVIEW_DOING: '审核中', REVIEW_REJECT: '已拒绝', REVERT: '已解除' };
const behaviours = [
  '未按合同约定时间供货，延误关键线路工期超过15天',
  '进场材料抽检不合格且拒绝退换',
  '特种作业人员无证上岗',
  '拖欠劳务人员工资引发聚集讨薪',
  '中标后无正当理由拒绝签订合同',
];

type Type = keyof typeof types;
type RevertStatus = keyof typeof revertStatuses;

const day = (days: number) => getDateFromToday(days).slice(0, 10);
const time = (days: number, clock: string) => formatToSeconds(getDateFromToday(days, clock));

/**
 * Several records refer to this same array, so it mustn't be changed in place.
 */
const judgement: Attachment[] = [
  { key: '/documents/tender-document.pdf', filename: '关于延误供货的处理决定（第三次约谈纪要及现场影像资料说明）.pdf' },
  { key: '/photos/site-1.jpg', filename: '现场照片.jpg' },
  { key: '/documents/prices.xlsx', filename: '延误损失测算.xlsx' },
];

function createRecords(ownOrgCode: string, count: number) {
  const random = createRandom('misconduct');
  return Array.from({ length: count }, (_, index) => {
    const badBehaviorType = (['BAD', 'BAD', 'MALICIOUS', 'LAWSUIT', 'BAD'] as Type[])[index % 5];
    const upgraded = index % 7 === 1;
    const revertStatus = (Object.keys(revertStatuses) as RevertStatus[])[index % 4];
    // Codes below the own organisation extend its code by four digits, which lets `matches` find
    // them by prefix.
    const orgCode = index % 3 === 0 ? ownOrgCode : `${ownOrgCode}000${random.whole(1, 7)}`;
    // Start days run backwards, so the array is newest first: index 0 began 10 days ago, index 21
    // began 199 days ago. Later steps follow at most 9 days after the start, which keeps them all
    // in the past.
    const started = -10 - index * 9;
    // Every status but the first implies that an application was made, which fills its time,
    // reason and attachment below.
    const applied = revertStatus !== 'REVERT_PENDING';
    const orgName = findOrganization(orgCode)?.name ?? group.name;
    // Records in force never ban a supplier from the whole group, because it couldn't win any tenders then.
    const isGrave = revertStatus === 'REVERT' && index % 8 === 3;
    return {
      supBadBehaviorNo: `BL2026${String(1001 + index)}`,
      orgCode,
      orgName,
      badBehaviorType,
      badBehaviorSource: upgraded ? 'UPGRADE' : 'MANUAL',
      category: random.pick(categories),
      revertStatus,
      judgeStatusDesc: revertStatus === 'REVERT' ? '已失效' : '生效中',
      judgeEffectTime: time(started, '10:00'),
      expireTime: day(started + 365),
      longTerm: index % 6 === 0,
      badBehaviorLevelDesc: isGrave ? '严重不良' : upgraded ? '较重不良' : '一般不良',
      badBehaviorItemList: [behaviours[index % 5], behaviours[(index + 2) % 5]].map(badBehaviorItemText => ({
        badBehaviorItemText,
      })),
      disableRangeDesc: isGrave ? '全集团禁用' : `${orgName}禁用`,
      litigationRemark: '因货款结算争议被分包单位起诉，一审判决支付货款及违约金，目前二审审理中。',
      judgeReason: '《供应商不良行为管理办法》第十二条',
      judgeAttachmentList: index % 3 === 2 ? [] : judgement,
      revertEffectTime: revertStatus === 'REVERT' ? time(started + 9, '15:30') : null,
      revertApplyTime: applied ? time(started + 5, '09:20') : null,
      revertApplyReason: applied ? '已完成整改并补齐全部延误供货，项目部已书面确认。' : null,
      revertAttachmentList: applied ? judgement.slice(1, 2) : [],
      revertReviewRemark: revertStatus === 'REVIEW_REJECT' ? '整改证明材料缺少项目部盖章，请补充后重新提交。' : null,
      revertReviewTime: revertStatus === 'REVIEW_REJECT' ? time(started + 7, '17:05') : null,
    };
  });
}

type MisconductRecord = ReturnType<typeof createRecords>[number];

/**
 * `supCanRevert` is true only while no application is under review or granted, and never for
 * lawsuits. The apply endpoint tests this same field, so what the client is told and what the
 * server accepts agree.
 */
const describe = ({ category, ...record }: MisconductRecord) => ({
  ...record,
  supCategoryName: category.supplierCategoryName,
  badBehaviorTypeDesc: types[record.badBehaviorType],
  badBehaviorSourceDesc: record.badBehaviorSource === 'UPGRADE' ? '累计升级' : '人工判定',
  revertStatusDesc: revertStatuses[record.revertStatus],
  supCanRevert:
    record.badBehaviorType !== 'LAWSUIT' && ['REVERT_PENDING', 'REVIEW_REJECT'].includes(record.revertStatus),
});

/**
 * Takes the result of `describe`, so records must pass through that first. The three lists are
 * left to the detail endpoints.
 */
const summarise = ({
  badBehaviorItemList,
  judgeAttachmentList,
  revertAttachmentList,
  ...row
}: ReturnType<typeof describe>) => row;

type ListParam = {
  orgCode?: string;
  includeSubOrg?: boolean;
  judgeEffectStartTime?: string;
  judgeEffectEndTime?: string;
  revertEffectStartTime?: string;
  revertEffectEndTime?: string;
  revertStatus?: RevertStatus;
  supplierCategoryNo?: string;
};

/**
 * Both limits are inclusive and are compared with the day alone, the first ten characters. For
 * '2026-03-05 10:00:00' and the end '2026-03-05', the cut text equals the end and passes, while
 * the full text would sort after it. A null moment passes only if no limit is set.
 */
const isBetween = (moment: string | null, start?: string, end?: string) =>
  (!start && !end) ||
  (moment !== null && (!start || moment.slice(0, 10) >= start) && (!end || moment.slice(0, 10) <= end));

const matches = (record: MisconductRecord, param: ListParam) =>
  record.orgCode.startsWith(param.orgCode ?? '') &&
  (!param.revertStatus || record.revertStatus === param.revertStatus) &&
  (!param.supplierCategoryNo || record.category.supplierCategoryNo === param.supplierCategoryNo) &&
  isBetween(record.judgeEffectTime, param.judgeEffectStartTime, param.judgeEffectEndTime) &&
  isBetween(record.revertEffectTime, param.revertEffectStartTime, param.revertEffectEndTime);

/**
 * Accounts not named here get no records.
 */
const counts: Record<string, number> = { supplier: 22, supplier2: 1 };

/** Adds the endpoints for a supplier's misconduct records and for applying to have them revoked. */
export function addMisconductRoutes({ dorvel }: Services) {
  const getRecords = memoizeByAccount(account =>
    createRecords(account.merridanOrgCode, counts[account.loginName] ?? 0),
  );

  dorvel.post('/sup/badBehavior/page', async c => {
    const query = await c.req.json<PageQuery<ListParam>>();
    // Filtering comes before `describe`, because `matches` needs the category number that
    // `describe` removes.
    const found = getRecords(c.var.account).filter(record => matches(record, query.param ?? {}));
    return c.json(
      success(
        page(
          found.map(record => summarise(describe(record))),
          query,
        ),
      ),
    );
  });

  dorvel.get('/sup/badBehavior/detail', c => {
    const record = getRecords(c.var.account).find(one => one.supBadBehaviorNo === c.req.query('supBadBehaviorNo'));
    return c.json(record ? success(describe(record)) : failure('记录不存在'));
  });

  dorvel.get('/sup/badBehavior/upgradeBadBehaviorDetail', c => {
    const records = getRecords(c.var.account);
    const record = records.find(one => one.supBadBehaviorNo === c.req.query('supBadBehaviorNo'));
    if (!record) return c.json(failure('记录不存在'));
    // Records are newest first, so the cut keeps the latest three manual records of the same type
    // from before this one. For the record at index 1, of type 'BAD', these are indexes 4, 5 and
    // 6; index 0 is too recent.
    const behind = records
      .filter(
        one =>
          one.badBehaviorSource === 'MANUAL' &&
          one.badBehaviorType === record.badBehaviorType &&
          one.judgeEffectTime < record.judgeEffectTime,
      )
      .slice(0, 3);
    const traceLogList = [
      { ...record, logContent: `一年内累计${behind.length}次不良行为，自动升级为${record.badBehaviorLevelDesc}` },
      ...behind.map(one => ({ ...one, logContent: `${one.orgName}判定${one.badBehaviorLevelDesc}` })),
    ].map(({ logContent, badBehaviorSource, supBadBehaviorNo, judgeEffectTime }) => ({
      logContent,
      badBehaviorSource,
      supBadBehaviorNo,
      createTime: judgeEffectTime,
      dataSource: 'QUENBY',
    }));
    return c.json(success({ ...describe(record), traceLogList }));
  });

  dorvel.post('/sup/badBehavior/revert/apply', async c => {
    const body = await c.req.json<{
      supBadBehaviorNo?: string;
      revertApplyReason?: string;
      revertApplyAttachmentList?: Partial<Attachment>[];
    }>();
    const record = getRecords(c.var.account).find(one => one.supBadBehaviorNo === body.supBadBehaviorNo);
    if (!record || !describe(record).supCanRevert) return c.json(failure('该记录当前不能申请解除'));
    if (!body.revertApplyReason || !body.revertApplyAttachmentList?.length)
      return c.json(failure('请填写说明并上传附件'));
    if (body.revertApplyAttachmentList.some(({ key, filename }) => !key || !filename))
      return c.json(failure('附件信息不完整'));
    // Writes into the stored record, so the list shows the review at once and a second application
    // is refused, as 'REVIEW_DOING' doesn't allow one.
    Object.assign(record, {
      revertStatus: 'REVIEW_DOING',
      revertApplyTime: formatToSeconds(getTimeFromNow(0)),
      revertApplyReason: body.revertApplyReason,
      revertAttachmentList: body.revertApplyAttachmentList,
    });
    return c.json(success());
  });

  dorvel.get('/sup/supplierCategory/entryRequestOrgFirstLevelCategoryList', c => c.json(dataOnly(categories)));
}
