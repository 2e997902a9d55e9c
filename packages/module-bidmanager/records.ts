/** A moment as the services write it: a date text, or milliseconds. */
export type Moment = string | number | null;

/** A tender as this app's services describe it. */
export type BidBasicInfo = {
  title?: string;
  systemCategory?: { systemCategoryName1?: string } | null;
  bidStatusMessage?: string;
  projectInfos?: { projectName?: string }[] | null;
  areas?: { areaName?: string }[] | null;
  bidBasicInfoNo?: string;
  orgName?: string;
  publishTime?: Moment;
};

/** A tender as the sibling app's services describe it. */
export type OldTenderDetail = {
  tenderName?: string;
  categoryTypeName?: string;
  tenderStatusName?: string;
  publishDate?: Moment;
  projectName?: string;
  projectId?: string | number;
  bizTenderCode?: string;
  purchaserUserName?: string;
  areaList?: { name?: string }[] | null;
  /** Whether the announcement has been signed for. */
  isSign?: boolean;
  /** HTML */
  tenderContent?: string;
  attachmentList?: { fileName?: string; absoluteUrl?: string }[] | null;
};

export type TenderDetails = BidBasicInfo &
  OldTenderDetail & { tenderEndDate?: Moment; signUpEndDate?: Moment; bidStatus?: string | number };

/** Whether the supplier may take part in a tender at all, and if not, why. */
export type EntryCheck = { isEntry?: boolean; note?: string };

export type Contact = { name?: string; phone?: string; email?: string };

export type ChangeEntry = {
  timeStamp?: number;
  content?: string;
  /** The change's key in the older services; 0 when there is nothing to look at. */
  sysNo?: number | string;
  bidChangeNo?: string;
  isRead?: boolean;
};

export type AdjustPriceRound = {
  order?: number;
  startAdjustPrice?: boolean;
  abandonAdjustPrice?: boolean;
  hasAdjustPrice?: boolean;
  hasAdjustAttachment?: boolean;
};

/** A step of a tender, as it stands for this supplier. */
export type TenderNode = {
  nodeName: string;
  nodeCode: number;
  /** Whether the tender has come to this step. */
  arrive?: boolean;
  /** Whether the supplier has done it, or passed it. */
  success?: boolean | null;
  note?: string;
  tips?: string;
  deadLine?: Moment;
  deadLineStamp?: number | null;
  /** Milliseconds left until the deadline, as of the answer. */
  deadLineStampBuffer?: number | null;
  /** 0 while the step waits for the purchaser, as is `releasTime`. */
  releasTimeStamp?: number | null;
  releasTime?: Moment;
  changeInfo?: ChangeEntry[] | null;
  contactInfo?: Contact | null;
  adjustPriceInfo?: AdjustPriceRound[] | null;
  hasSubmitAttachment?: boolean;
};

/** `name` has the file's ending. */
export type Attachment = { name?: string; url?: string };

/** What a change notice has changed. */
export type ChangeRecord = {
  oldReplyTenderDeadLine?: Moment;
  oldSignUpDeadLine?: Moment;
  replyTenderDeadLine?: Moment;
  signUpDeadLine?: Moment;
  /** HTML */
  remark?: string;
  haveListChange?: boolean;
  fileAttachments?: Attachment[] | null;
};
