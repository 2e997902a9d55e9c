import type { AttachmentDto, RuleParamDto } from './ruleRecords';

/** Assessment, as a row in the purchaser's lists. */
export type AssessSimpleDetail = {
  id: number;
  /** ID of this version of the record. Each earlier version has an ID of its own. */
  uniqueId: string | number;
  supplierName: string;
  status: number;
  statusDesc: string;
  appealFlag?: boolean;
  appealStatus?: number;
  appealStatusDesc?: string;
  ruleName: string;
  ruleComment?: string;
  cycleDesc?: string;
  projectName?: string;
  businessTypeDesc: string;
  score?: number;
  createUserName: string;
  /** Flags for the row's buttons, one character each: "1" if the service allows the action. */
  button?: string;
};

/** Assessment, as a row in the supplier's own list. */
export type SupplierAssessResult = {
  id: number;
  uniqueId?: string | number;
  dimension?: string;
  score?: number;
  statusDesc?: string;
  projectName?: string;
  organizationName?: string;
  categoryName?: string;
  validTimeDesc?: string;
  button?: string;
  appealFlag?: boolean;
  appealStatus?: number;
};

/** Supplier, as a row in the list of suppliers that can be assessed. */
export type AssessableSupplier = {
  id: string | number;
  pjSupplierCode: string;
  pjSupplierName: string;
  levelDesc?: string;
  organizationCode: string;
  organizationName: string;
  categoryCode?: string;
  categoryName?: string;
  areaCode?: string;
  areaName?: string;
  pjProjectCode?: string;
  pjProjectName?: string;
  /** "-1" or undefined means all projects. */
  projectOrgCode?: string;
  avgMonthScore?: number;
  monthScore?: number;
  srcFrom?: string;
  resultScore?: number;
};

export type AssessDetail = {
  id: number;
  status?: number;
  businessType: number;
  organizationCode: string;
  organizationName?: string;
  projectCode?: string;
  projectName?: string;
  areaCode?: string;
  areaName?: string;
  categoryCode?: string;
  categoryName?: string;
  supplierCode: string;
  supplierName?: string;
  ruleId: number;
  ruleCode?: string;
  ruleName?: string;
  ruleComment?: string;
  ruleType: number;
  ruleTypeDesc?: string;
  cycle?: number;
  cycleDesc?: string;
  dimension?: string;
  score?: number;
  assessTime?: string;
  assessExplain?: string;
  attachmentDtos?: AttachmentDto[];
  ruleParamDtos?: RuleParamDto[];
  creditResultVoList?: CreditBehaviour[];
  assessUserVo?: { organizationName?: string; supplierName?: string; userName?: string; assessTime?: string };
  assessDetailAppealVo?: Appeal;
  assessDetailDealVoForAppeal?: Confirmation;
  assessDetailDealVoForAddScore?: Confirmation;
  appealStatus?: number;
  /** Whether the assessment is approved in the approval center, instead of the older approval flow. */
  palvexV2Audit?: boolean;
  /** Whether the supplier's appeal is approved in the approval center, instead of the older approval flow. */
  palvexV2SupplierAudit?: boolean;
};

export type CreditBehaviour = {
  resultId: number;
  createTime?: string;
  creditType: number;
  creditTypeDesc?: string;
  ruleComment?: string;
};

export type Appeal = {
  appealUserName?: string;
  appealTel?: string;
  appealDate?: string;
  attachmentDtos?: AttachmentDto[];
  appealExplain?: string;
};

/** The purchaser's decision on a bonus application or an appeal. */
export type Confirmation = { dealUserName?: string; dealDate?: string; dealComments?: string; hasPass?: boolean };
