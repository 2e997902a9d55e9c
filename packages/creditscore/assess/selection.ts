import type { AssessDetail } from '../service/assessments';
import { RuleSubtypeEnum } from '../service/codes';
import type { CategoryNode, OrganizationChoice, ProjectRow, SupplierRow } from '../service/masterData';
import type { DictItem } from '../service/useDictionary';

/** What is assessed. Each choice narrows those after it. */
export type Selection = {
  ruleType?: DictItem;
  organization?: OrganizationChoice;
  project?: Partial<ProjectRow>;
  category?: Pick<CategoryNode, 'entity'>;
  supplier?: SupplierRow;
};

/** As the service names what holds for every project, and the number that it gives it. */
const ALL_PROJECTS = '全部项目';
const allProjectsNo = 'all';

/** Performance is shown on a project; credit needn't be. */
export const isPerformance = ({ ruleType }: Selection) => Number(ruleType?.value) === RuleSubtypeEnum.performance;

/** Nothing for what holds for every project. */
export const projectNameOf = ({ project }: Selection) =>
  project?.projectName === ALL_PROJECTS ? undefined : project?.projectName;

/** What holds for every project doesn't do for performance, with or without a number. */
export const lacksProject = (selection: Selection) => {
  const { projectSysNo, projectName } = selection.project ?? {};
  const isOne = projectSysNo && projectSysNo !== allProjectsNo && projectName !== ALL_PROJECTS;
  return isPerformance(selection) && !isOne;
};

/** Whether all that an assessment must be about is chosen. */
export const isChosen = (selection: Selection) => {
  const { ruleType, organization, category, supplier } = selection;
  return Boolean(ruleType && organization && category && supplier) && !lacksProject(selection);
};

/** Whether a choice takes the place of another by which the rules were found. A first one, made later, doesn't. */
export const replacesRules = (selection: Selection, changes: Selection) =>
  Boolean(
    ('ruleType' in changes && selection.ruleType) ||
      ('project' in changes && projectNameOf(selection)) ||
      ('category' in changes && selection.category),
  );

/** What a written assessment says of its subject. */
export const selectionBody = ({ ruleType, organization, project, category, supplier }: Selection) => ({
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

export const isSameSubject = (one: Selection, other: Selection) =>
  JSON.stringify(selectionBody(one)) === JSON.stringify(selectionBody(other));

/** By what the service finds the rules that apply. */
export function ruleQuery(selection: Selection) {
  const { organizationCode, projectCode, projectName, categoryCode, ruleType } = selectionBody(selection);
  return {
    organizationCode,
    projectOrgCode: selection.project?.projectOrgCode,
    projectCode: projectName === ALL_PROJECTS ? '' : projectCode,
    categoryCode,
    ruleType: Number(ruleType),
  };
}

/** What a written assessment says of its subject, read back. */
export const selectionOf = (detail: AssessDetail): Selection => ({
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
