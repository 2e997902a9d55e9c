import type { Contract } from '../contracts/data';
import { categories, levelOf, type Project, projects, suppliers } from './master-data';

/** A supplier at work on a project. */
const contractor = (
  id: number,
  supplier: (typeof suppliers)[number],
  project: Project,
  category: (typeof categories)[number],
) => ({
  id,
  pjSupplierCode: supplier.supplierCode,
  pjSupplierName: supplier.supplierName,
  levelDesc: levelOf(supplier),
  organizationCode: project.organizationCode,
  organizationName: project.organizationName,
  categoryCode: category.code,
  categoryName: category.name,
  areaCode: project.areaCode,
  areaName: project.areaName,
  pjProjectCode: String(project.projectSysNo),
  pjProjectName: project.projectName,
  projectOrgCode: project.projectOrgCode,
});

/** Those under a signed contract. */
export const contractorsUnder = (contracts: Contract[]) =>
  contracts
    .filter(({ status }) => status === 'SIGNATURE_COMPLETED')
    .flatMap(({ sysNo, partyBName, projectName, tenderName }) => {
      const supplier = suppliers.find(({ supplierName }) => supplierName === partyBName);
      const project = projects.find(each => each.projectName === projectName);
      const category = categories.find(({ name }) => tenderName.includes(name));
      return supplier && project && category ? contractor(sysNo, supplier, project, category) : [];
    });

/** A frame contract holds for all projects of an organisation. */
const everywhere = { pjProjectCode: 'all', pjProjectName: '全部项目', projectOrgCode: '-1' };

/** Two on each project, of whose contracts nothing else is known. */
export const contractors = projects
  .flatMap(project => [project, project])
  .map((project, index) => {
    const supplier = suppliers[index % suppliers.length];
    const category = categories.find(({ code }) => supplier.categoryCodes.includes(code)) ?? categories[0];
    return { ...contractor(6_100 + index, supplier, project, category), ...(index % 5 === 4 && everywhere) };
  });
