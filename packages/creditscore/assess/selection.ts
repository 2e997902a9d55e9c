import type { AssessDetail } from '../service/assessments';
import { RuleSubtypeEnum } from '../service/codes';
import type { CategoryNode, OrganizationChoice, ProjectRow, SupplierRow } from '../service/masterData';
import type { DictItem } from '../service/useDictionary';

/** Subject of an assessment. Each field limits the options of the fields below it. */
export type AssessSelection = {
  ruleType?: DictItem;
  organization?: OrganizationChoice;
  project?: Partial<ProjectRow>;
  category?: Pick<CategoryNode, 'entity'>;
  supplier?: SupplierRow;
};

/** Name and ID that the service uses for the option "all projects". */
const ALL_PROJECTS = '全部项目';
const allProjectsNo = 'all';

/** Whether the assessment is about performance, which requires a project. An assessment of credit doesn't. */
export const isPerformanceAssessment = ({ ruleType }: AssessSelection) =>
  Number(ruleType?.value) === RuleSubtypeEnum.performance;

/** Returns the name of the selected project, or undefined if all projects are selected. */
export const getSelectedProjectName = ({ project }: AssessSelection) =>
  project?.projectName === ALL_PROJECTS ? undefined : project?.projectName;

/** Whether a required project is missing. Performance can't be assessed for all projects at once. */
export const isRequiredProjectMissing = (selection: AssessSelection) => {
  const { projectSysNo, projectName } = selection.project ?? {};
  const isSingleProject = projectSysNo && projectSysNo !== allProjectsNo && projectName !== ALL_PROJECTS;
  return isPerformanceAssessment(selection) && !isSingleProject;
};

/** Whether all required fields have been selected. */
export const isSelectionComplete = (selection: AssessSelection) => {
  const { ruleType, organization, category, supplier } = selection;
  return Boolean(ruleType && organization && category && supplier) && !isRequiredProjectMissing(selection);
};

/**
 * Whether `changes` would replace a selected value that determines which rules are listed. Filling in an empty field
 * doesn't count.
 */
export const wouldReplaceRuleFilter = (selection: AssessSelection, changes: AssessSelection) =>
  Boolean(
    ('ruleType' in changes && selection.ruleType) ||
      ('project' in changes && getSelectedProjectName(selection)) ||
      ('category' in changes && selection.category),
  );

/** Converts the selection to request fields for saving an assessment. */
export const toSelectionRequestFields = ({ ruleType, organization, project, category, supplier }: AssessSelection) => ({
  organizationCode: organization?.entity.organizationCode,
  organizationName: organization?.entity.organizationName,
  projectCode: project?.projectSysNo,
  projectName: project?.projectName,
  areaCode: project?.areaCode,
  areaName: project?.areaName,
  categoryCode: category?.entity.categoryCode,
  categoryName: category?.entity.categoryName,
  supplierCode: supplier?.supplierCode,
  supplierName: supplier?.supplierName,
  ruleType: ruleType?.value,
});

export const isSameAssessmentSelection = (one: AssessSelection, other: AssessSelection) =>
  JSON.stringify(toSelectionRequestFields(one)) === JSON.stringify(toSelectionRequestFields(other));

/** Returns the parameters to request the rules that apply to the selection. */
export function toRuleListParams(selection: AssessSelection) {
  const { organizationCode, projectCode, projectName, categoryCode, ruleType } = toSelectionRequestFields(selection);
  return {
    organizationCode,
    projectOrgCode: selection.project?.projectOrgCode,
    projectCode: projectName === ALL_PROJECTS ? '' : projectCode,
    categoryCode,
    ruleType: Number(ruleType),
  };
}

/** Restores the selection from a stored assessment. */
export const getSelectionFromAssessment = (detail: AssessDetail): AssessSelection => ({
  ruleType: { label: detail.ruleTypeDesc ?? '', type: 'RuleSubtypeEnum', value: detail.ruleType },
  organization: {
    entity: { organizationCode: detail.organizationCode, organizationName: detail.organizationName },
  },
  project: {
    projectSysNo: detail.projectCode,
    projectName: detail.projectName,
    areaCode: detail.areaCode,
    areaName: detail.areaName,
  },
  category: { entity: { categoryCode: detail.categoryCode ?? '', categoryName: detail.categoryName ?? '' } },
  supplier: { supplierCode: detail.supplierCode, supplierName: detail.supplierName ?? '' },
});
