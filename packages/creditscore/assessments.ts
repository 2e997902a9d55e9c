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
