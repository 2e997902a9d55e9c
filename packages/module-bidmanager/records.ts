/** Time from the services: a date string, or a timestamp in milliseconds. */
export type ServerTime = string | number | null;

/** Tender from this app's services. */
export type BidBasicInfo = {
  title?: string;
  systemCategory?: { systemCategoryName1?: string } | null;
  bidStatusMessage?: string;
  projectInfos?: { projectName?: string }[] | null;
  areas?: { areaName?: string }[] | null;
  bidBasicInfoNo?: string;
  orgName?: string;
  publishTime?: ServerTime;
};

/** Tender from the Tandrel app's services. */
export type OldTenderDetail = {
  tenderName?: string;
  categoryTypeName?: string;
  tenderStatusName?: string;
  publishDate?: ServerTime;
  projectName?: string;
  projectId?: string | number;
  bizTenderCode?: string;
  purchaserUserName?: string;
  areaList?: { name?: string }[] | null;
  /** Whether the supplier has acknowledged the announcement. */
  isSign?: boolean;
  /** Text of the announcement as HTML. */
  tenderContent?: string;
  attachmentList?: { fileName?: string; absoluteUrl?: string }[] | null;
};

export type TenderDetails = BidBasicInfo &
  OldTenderDetail & { tenderEndDate?: ServerTime; signUpEndDate?: ServerTime; bidStatus?: string | number };

/** Whether the supplier may take part in a tender. `note` explains why not. */
export type ParticipationCheck = { isEntry?: boolean; note?: string };

export type Contact = { name?: string; phone?: string; email?: string };

export type ChangeEntry = {
  timeStamp?: number;
  content?: string;
  /** ID of the change notice in the older services. 0 if there is no notice to open. */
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

/** Step of a tender with its status for this supplier. */
export type TenderNode = {
  nodeName: string;
  nodeCode: number;
  /** Whether the tender has reached this step. */
  arrive?: boolean;
  /** Whether the supplier has completed or passed this step. */
  success?: boolean | null;
  note?: string;
  tips?: string;
  deadLine?: ServerTime;
  deadLineStamp?: number | null;
  /** Milliseconds until the deadline at the time of the response. */
  deadLineStampBuffer?: number | null;
  /** Time at which the purchaser released the step. 0 if the step hasn't been released, like `releasTime`. */
  releasTimeStamp?: number | null;
  releasTime?: ServerTime;
  changeInfo?: ChangeEntry[] | null;
  contactInfo?: Contact | null;
  adjustPriceInfo?: AdjustPriceRound[] | null;
  hasSubmitAttachment?: boolean;
};

/** File attached to a tender. `name` includes the file extension. */
export type Attachment = { name?: string; url?: string };

/** Content of a change notice: deadlines, tender file and attachments. */
export type ChangeRecord = {
  oldReplyTenderDeadLine?: ServerTime;
  oldSignUpDeadLine?: ServerTime;
  replyTenderDeadLine?: ServerTime;
  signUpDeadLine?: ServerTime;
  /** Changes to the tender file as HTML. */
  remark?: string;
  haveListChange?: boolean;
  fileAttachments?: Attachment[] | null;
};
