/**
 * Event that is emitted after the user has applied to revert a misconduct record. Other apps that use this package can
 * listen for it.
 */
export const KEY_REFRESH_MISCONDUCT_STATUS = 'KEY_REFRESH_MISCONDUCT_STATUS';

export const RevertStatusEnum = {
  REVERT_PENDING: 'REVERT_PENDING',
  REVIEW_DOING: 'REVIEW_DOING',
  REVIEW_REJECT: 'REVIEW_REJECT',
  REVERT: 'REVERT',
} as const;
export type RevertStatus = keyof typeof RevertStatusEnum;

export const BadBehaviorTypeEnum = { BAD: 'BAD', MALICIOUS: 'MALICIOUS', LAWSUIT: 'LAWSUIT' } as const;
export type BadBehaviorType = keyof typeof BadBehaviorTypeEnum;

/** Whether a misconduct record was entered manually or is an upgraded one, which combines several other records. */
export const BadBehaviorSourceEnum = { MANUAL: 'MANUAL', UPGRADE: 'UPGRADE' } as const;
export type BadBehaviorSource = keyof typeof BadBehaviorSourceEnum;

export type RevertStatusOption = { title: string; value: RevertStatus };

export const REVERT_STATUS_LIST: RevertStatusOption[] = [
  { title: '待解除', value: RevertStatusEnum.REVERT_PENDING },
  { title: '审核中', value: RevertStatusEnum.REVIEW_DOING },
  { title: '已拒绝', value: RevertStatusEnum.REVIEW_REJECT },
  { title: '已解除', value: RevertStatusEnum.REVERT },
];

const titles: Record<BadBehaviorType, string> = {
  BAD: '不良行为记录详情',
  MALICIOUS: '恶意行为记录详情',
  LAWSUIT: '法律纠纷记录详情',
};

export const getMisconductTitle = (type?: BadBehaviorType) => (type && titles[type]) ?? titles.BAD;
