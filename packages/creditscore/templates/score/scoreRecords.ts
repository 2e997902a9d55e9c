export type TemplateRatingItem = {
  assessItemId: string | number;
  /** Maximum score, if there is one. */
  weight?: number | null;
  score?: number | null;
  /** Whether the current user may score the item. */
  canEvaluate?: boolean;
};

export type TemplateModifyRecord = { updateTime?: string; editeUserName?: string; editeContent?: string };

export type TemplateRatingResult = {
  id: string | number;
  status?: number;
  auditFlag?: unknown;
  taskType?: number;
  supplierName?: string;
  organizationName?: string;
  ratingOrganizationName?: string;
  categoryName?: string;
  projectName?: string;
  supplierSource?: string;
  cycleStart?: string;
  cycleEnd?: string;
  ratingDate?: string;
  ratingScore?: number;
  ratingUser?: string;
  templateRatingResultItemResultVos?: TemplateRatingItem[];
  templateRatingResultLogResultVos?: TemplateModifyRecord[];
};

export type TemplateItemDefinition = {
  itemId: string | number;
  assessTemplateItemName?: string;
  assessTemplateItemDescription?: string;
  dimensionName?: string;
  /** Whether the score has to be selected from `chooseScore`. */
  fixedScore?: boolean | number;
  /** Allowed scores, separated by commas. */
  chooseScore?: string;
};

export type TemplateDefinition = { itemVosList?: TemplateItemDefinition[] };

export type TemplateRatingRequest = Pick<TemplateRatingResult, 'auditFlag' | 'id' | 'status'> & {
  templateRatingResultItemVos: TemplateRatingItem[];
};
