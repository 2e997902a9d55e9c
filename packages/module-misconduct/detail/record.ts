import type { BadBehaviorSource, BadBehaviorType, RevertStatus } from '../codes';

/** File attached to a misconduct record. `key` is its path in the file storage service. */
export type MisconductAttachment = { key: string; filename?: string };

export type TraceLogEntry = {
  createTime?: string;
  logContent?: string;
  /** How the misconduct record of this event was created. */
  badBehaviorSource?: BadBehaviorSource;
  supBadBehaviorNo: string;
  dataSource?: string;
};

/** Details of a misconduct record. Its times are strings that are displayed without formatting. */
export type MisconductDetail = {
  orgName?: string;
  supCategoryName?: string;
  judgeStatusDesc?: string;
  judgeEffectTime?: string;
  expireTime?: string;
  longTerm?: boolean;
  badBehaviorLevelDesc?: string;
  badBehaviorItemList?: { badBehaviorItemText: string }[];
  disableRangeDesc?: string;
  litigationRemark?: string;
  judgeReason?: string;
  judgeAttachmentList?: MisconductAttachment[];
  revertStatus?: RevertStatus;
  revertStatusDesc?: string;
  revertEffectTime?: string;
  revertApplyTime?: string;
  revertApplyReason?: string;
  revertAttachmentList?: MisconductAttachment[];
  revertReviewRemark?: string;
  revertReviewTime?: string;
  /** Whether the supplier may currently apply to have the record reverted. */
  supCanRevert?: boolean;
  badBehaviorSource?: BadBehaviorSource;
  badBehaviorSourceDesc?: string;
  traceLogList?: TraceLogEntry[];
};

/** Label and value of a row on the detail screen. The value is either a string or a list of files. */
export type DetailRow = { title: string; value?: string | MisconductAttachment[] };

export function getMisconductInfoRows(detail: MisconductDetail, type?: BadBehaviorType): DetailRow[] {
  const showsExpiry = type === 'MALICIOUS' && !['REVERT_PENDING', 'REVERT'].includes(detail.revertStatus ?? '');
  return [
    { title: '判定组织', value: detail.orgName },
    { title: '判定分类', value: detail.supCategoryName },
    { title: '判定状态', value: detail.judgeStatusDesc },
    { title: '生效时间', value: detail.judgeEffectTime },
    ...(showsExpiry ? [{ title: '有效期', value: detail.expireTime }] : []),
    ...(type === 'LAWSUIT' ? [] : getRevertRows(detail)),
  ];
}

const getRevertRows = (detail: MisconductDetail): DetailRow[] => [
  { title: '解除状态', value: detail.revertStatusDesc },
  { title: '解除时间', value: detail.revertEffectTime },
];

export function getMisconductInfoRowsV2(detail: MisconductDetail, type?: BadBehaviorType): DetailRow[] {
  if (type === 'LAWSUIT') return getMisconductInfoRows(detail, type);
  return [
    { title: '不良范围', value: detail.orgName },
    { title: '不良级别', value: detail.badBehaviorLevelDesc },
    { title: '不良来源', value: detail.badBehaviorSourceDesc },
    { title: '判定分类', value: detail.supCategoryName },
    { title: '判定状态', value: detail.judgeStatusDesc },
    { title: '生效时间', value: detail.judgeEffectTime },
    ...getRevertRows(detail),
  ];
}

export function getJudgementRows(detail: MisconductDetail, type?: BadBehaviorType): DetailRow[] {
  const items = detail.badBehaviorItemList?.map(({ badBehaviorItemText }) => badBehaviorItemText).join('；');
  const behaviour = { title: '不良行为', value: items };
  const lawsuit = [
    { title: '诉讼说明', value: detail.litigationRemark },
    { title: '依据/原因', value: detail.judgeReason },
  ];
  const files = { title: '附件', value: detail.judgeAttachmentList };

  if (type === 'LAWSUIT') return [...lawsuit, files];
  if (type === 'MALICIOUS')
    return [{ title: '禁用范围', value: detail.disableRangeDesc }, behaviour, ...lawsuit, files];
  return [
    { title: '不良级别', value: detail.badBehaviorLevelDesc },
    { title: '不良有效期', value: detail.longTerm ? '长期' : detail.expireTime },
    behaviour,
    files,
  ];
}

/** Returns the rows about the application to revert the record, or undefined if there is no application. */
export function getMisconductRevertApplicationRows(
  detail: MisconductDetail,
  type?: BadBehaviorType,
): DetailRow[] | undefined {
  if (type === 'LAWSUIT' || detail.revertStatus === 'REVERT_PENDING') return undefined;
  const reason = { title: '申请解除说明', value: detail.revertApplyReason };
  if (type === 'MALICIOUS') return [reason];
  const rejection = [
    { title: '拒绝原因', value: detail.revertReviewRemark },
    { title: '拒绝时间', value: detail.revertReviewTime },
  ];
  return [
    { title: '申请时间', value: detail.revertApplyTime },
    ...(detail.badBehaviorSource === 'UPGRADE' ? [{ title: '审核单位', value: detail.orgName }] : []),
    reason,
    { title: '申请解除附件', value: detail.revertAttachmentList },
    ...(detail.revertStatus === 'REVIEW_REJECT' ? rejection : []),
  ];
}
