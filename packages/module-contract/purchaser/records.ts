/*
 * Describes the purchaser's contract data: the statuses to filter by, the entries of the lists and
 * the parts of a contract's details. Nearly all fields are optional, so views have to cope with
 * their absence. These are compile-time types only; nothing here checks a response.
 */
import type { ContractSource } from '@pelloq/records/contract-codes';
import type { ContractAttachment } from '../records';

/**
 * `statusValue` is what the list is filtered by and what identifies the selection, while
 * `statusName` is displayed and decides whether the status gets a tab. The added entry "全部" has no
 * value.
 */
export type PALVEXStatusOption = { statusName: string; statusValue?: string };

/**
 * `sysNo` is the only field that is sure to be there. It identifies the contract in lists and is
 * the parameter that opens its details.
 */
export type PALVEXContractListItem = {
  sysNo: string | number;
  name?: string;
  partyAName?: string;
  customNo?: string;
  partyBName?: string;
  contractCategoryName?: string;
  /**
   * Correlated contracts have the same shape and can nest further, so code that walks them has to
   * be recursive.
   */
  correlatedList?: PALVEXContractListItem[];
};

/** Amount or percentage, displayed exactly as the service sends it. */
type Value = string | number;

export type PurchaserTender = {
  tenderOrgName?: string;
  tenderName?: string;
  tenderSupplierName?: string;
  tenderCategoryName?: string;
};

/**
 * Has all the fields of PurchaserTender and more. TypeScript therefore accepts a framework where a
 * tender is expected, and doesn't report a mix-up of the two.
 */
export type PurchaserFramework = {
  tenderOrgName?: string;
  frameworkName?: string;
  tenderName?: string;
  frameworkPartyBName?: string;
  frameworkPartyAName?: string;
  firstCategoryName?: string;
  tenderCategoryName?: string;
};

/**
 * Merged into PurchaserContractBasics, so the lists lie directly beside the contract's other
 * fields and not under a key of their own.
 */
export type AttachmentLists = {
  frameworkAttachmentList?: ContractAttachment[];
  purchaserAttachmentList?: ContractAttachment[];
  supplierAttachmentList?: ContractAttachment[];
  stampAttachmentList?: ContractAttachment[];
  pendingSignAttachmentList?: ContractAttachment[];
  otherAttachmentList?: ContractAttachment[];
  signedAttachmentList?: ContractAttachment[];
  terminatedAttachmentList?: ContractAttachment[];
};

export type PurchaserContractBasics = AttachmentLists & {
  sysNo?: string | number;
  name?: string;
  status?: string;
  contractTypeName?: string;
  customNo?: string;
  signOrgName?: string;
  orgNames?: string[];
  projectList?: { projectName?: string }[];
  areaList?: { areaName?: string }[];
  currency?: string;
  /**
   * May be a string, so convert it before calculating: "100" + 1 would give "1001".
   */
  amount?: Value;
  advancePaymentAmount?: Value;
  advancePaymentPercent?: Value;
  paymentProportion?: Value;
  paymentMethod?: string;
  paymentTypeAndMemo?: string;
  effectiveStartTime?: string;
  effectiveEndTime?: string;
  signTime?: string;
  createTime?: string;
  createName?: string;
  partyAName?: string;
  partyAManager?: string;
  partyAPhone?: string;
  partyBName?: string;
  partyBContact?: string;
  partyBPhone?: string;
  orderAmount?: Value;
  settlementAmount?: Value;
  executedAmount?: Value;
  bizType?: string;
  settlementAfterInspection?: boolean;
  remark?: string;
  presentationStatus?: string;
  /**
   * Entries are typed without any fields, so reading one needs a narrower type first.
   */
  bondPeriodList?: object[];
  paymentList?: object[];
  signWay?: string;
  changelog?: string;
  displayAttachmentsTypeName?: string[];
};

export type PurchaserDisclosure = {
  presentationId?: string | number;
  createTime?: string;
  type?: string;
  /**
   * Text of the briefing on the contract's terms. HTML from the older purchasing system, plain text from the newer one.
   */
  info?: string;
  attachmentList?: ContractAttachment[];
  presentedUserList?: object[];
};

/**
 * The details arrive in separate parts, each of which can be missing, so reach their fields with
 * optional chaining.
 */
export type PALVEXContractDetail = {
  contractSource?: ContractSource;
  passwordRequired?: boolean;
  showConfirmPresentation?: boolean;
  purchaserAppTenderVO?: PurchaserTender;
  purchaserAppFrameworkVO?: PurchaserFramework;
  purchaserAppContractBasicVO?: PurchaserContractBasics;
  purchaserAppPresentationVO?: PurchaserDisclosure;
  /**
   * Values are unknown and have to be checked before they are displayed.
   */
  customField?: { customFieldValues?: Record<string, unknown> };
};
