import type {
  BEXMONT_AUTH_TYPE,
  ContractNodeEnum,
  ContractSignWayEnum,
  ContractStatusEnum,
  ProcessNodeStatusEnum,
  SupplierContractStatus,
} from '@pelloq/records/contract-codes';

export type ContractStatusCount = { status?: string | number; statusMessage?: string; count?: number };

export type ContractListRecord = {
  sysNo: string | number;
  name?: string;
  customNo?: string;
  partyAName?: string;
  /** Contract amount in units of 10,000 yuan. */
  amount?: number;
  contractCategoryName?: string;
  tenderName?: string;
  supplierStatus?: SupplierContractStatus;
  signType?: string;
  signTypeName?: string;
  correlatedList?: ContractListRecord[];
};

/** Attachment of a contract. `ossUrl` is its path in the file storage, which can be opened only with a signed URL. */
export type ContractAttachment = { fileName?: string; ossUrl?: string };

export type BexmontAuthInfo = {
  bexmontCompanyId?: string | number;
  bexmontAuth?: BEXMONT_AUTH_TYPE;
  havePermissionView?: boolean;
  havePermissionSign?: boolean;
};

type Moment = string | number;

export type ContractDetailRecord = {
  name?: string;
  customNo?: string;
  partyAName?: string;
  amount?: number | string;
  contractCategoryName?: string;
  tenderName?: string;
  effectiveStartTime?: Moment;
  effectiveEndTime?: Moment;
  signTime?: Moment;
  projectList?: { projectName?: string }[];
  pendingSignAttachmentList?: ContractAttachment[];
  signedAttachmentList?: ContractAttachment[];
  terminatedAttachmentList?: ContractAttachment[];
  otherAttachmentList?: ContractAttachment[];
  /** Note on the contract's changes. Null hides the note, while undefined displays it as empty. */
  changelog?: string | null;
  supplierStatus?: SupplierContractStatus;
  status?: ContractStatusEnum;
  signWay?: ContractSignWayEnum;
  originalContractSignatureNo?: string;
  terminatedContractSignatureNo?: string;
  source?: unknown;
  bexmontAuthInfos?: BexmontAuthInfo[];
};

export type ContractProcessNode = {
  node?: ContractNodeEnum;
  nodeName?: string;
  status?: ProcessNodeStatusEnum;
  note?: string;
  itemList?: { time?: string; itemName?: string }[];
};
