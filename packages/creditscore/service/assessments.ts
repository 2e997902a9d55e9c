import type { AttachmentDto, RuleParamDto } from './ruleRecords';

/** An assessment as the purchaser's lists show it. */
export type AssessSimpleDetail = {
  id: number;
  /** Names this version of the record among its earlier ones. */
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
  /** One character for each button that the service allows. */
  button?: string;
};

/** An assessment as the supplier's own list shows it. */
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

/** A row of the suppliers that can be assessed. */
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
  /** "-1" or missing for all projects. */
  projectOrgCode?: string;
  avgMonthScore?: number;
  monthScore?: number;
  srcFrom?: string;
  resultScore?: number;
};

/** Everything that is known of one assessment. */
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
  /** Whether the approval center holds the assessment's approval, and that of its appeal; else the older flow does. */
  palvexV2Audit?: boolean;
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

/** How a bonus or an appeal was decided. */
export type Confirmation = { dealUserName?: string; dealDate?: string; dealComments?: string; hasPass?: boolean };
