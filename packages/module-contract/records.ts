import type {
  BEXMONT_AUTH_TYPE,
  ContractNodeEnum,
  ContractSignWayEnum,
  ContractStatusEnum,
  ProcessNodeStatusEnum,
  SupplierContractStatus,
} from '@pelloq/business/contract-codes';

export type ContractStatusCount = { status?: string | number; statusMessage?: string; count?: number };

export type ContractListRecord = {
  sysNo: string | number;
  name?: string;
  customNo?: string;
  partyAName?: string;
  /** In ten-thousands of yuan. */
  amount?: number;
  contractCategoryName?: string;
  tenderName?: string;
  supplierStatus?: SupplierContractStatus;
  signType?: string;
  signTypeName?: string;
  correlatedList?: ContractListRecord[];
};

/** `ossUrl`: its path in the file store, which only a signed address opens. */
export type ContractAttachment = { fileName?: string; ossUrl?: string };

export type BexmontAuthInfo = {
  bexmontCompanyId?: string | number;
  bexmontAuth?: BEXMONT_AUTH_TYPE;
  havePermissionView?: boolean;
  havePermissionSign?: boolean;
};

type Moment = string | number | null;

export type ContractDetailRecord = {
  name?: string | null;
  customNo?: string | null;
  partyAName?: string | null;
  amount?: number | string | null;
  contractCategoryName?: string | null;
  tenderName?: string | null;
  effectiveStartTime?: Moment;
  effectiveEndTime?: Moment;
  signTime?: Moment;
  projectList?: { projectName?: string | null }[] | null;
  pendingSignAttachmentList?: ContractAttachment[] | null;
  signedAttachmentList?: ContractAttachment[] | null;
  terminatedAttachmentList?: ContractAttachment[] | null;
  otherAttachmentList?: ContractAttachment[] | null;
  /** Null, unlike a missing one, means that there is none to show. */
  changelog?: string | null;
  supplierStatus?: SupplierContractStatus | null;
  status?: ContractStatusEnum | null;
  signWay?: ContractSignWayEnum | null;
  originalContractSignatureNo?: string | null;
  terminatedContractSignatureNo?: string | null;
  source?: unknown;
  bexmontAuthInfos?: BexmontAuthInfo[] | null;
};

export type ContractProcessNode = {
  node?: ContractNodeEnum;
  nodeName?: string;
  status?: ProcessNodeStatusEnum;
  note?: string;
  itemList?: { time?: string; itemName?: string }[];
};
