import type { Contract } from '../contracts/data';
import { categories, getRatingName, type Project, projects, suppliers } from './master-data';

/** Creates a supplier that works on a project. */
const createContractor = (
  id: number,
  supplier: (typeof suppliers)[number],
  project: Project,
  category: (typeof categories)[number],
) => ({
  id,
  pjSupplierCode: supplier.supplierCode,
  pjSupplierName: supplier.supplierName,
  levelDesc: getRatingName(supplier),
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

/** Returns the suppliers that have a signed contract. */
export const getContractors = (contracts: Contract[]) =>
  contracts
    .filter(({ status }) => status === 'SIGNATURE_COMPLETED')
    .flatMap(({ sysNo, partyBName, projectName, tenderName }) => {
      const supplier = suppliers.find(({ supplierName }) => supplierName === partyBName);
      const project = projects.find(each => each.projectName === projectName);
      const category = categories.find(({ name }) => tenderName.includes(name));
      return supplier && project && category ? createContractor(sysNo, supplier, project, category) : [];
    });

/** Project fields of framework contracts, which apply to all projects of an organisation. */
const everywhere = { pjProjectCode: 'all', pjProjectName: '全部项目', projectOrgCode: '-1' };

/** Two sample suppliers for each project, without contract data. */
export const contractors = projects
  .flatMap(project => [project, project])
  .map((project, index) => {
    const supplier = suppliers[index % suppliers.length];
    const category = categories.find(({ code }) => supplier.categoryCodes.includes(code)) ?? categories[0];
    return { ...createContractor(6_100 + index, supplier, project, category), ...(index % 5 === 4 && everywhere) };
  });
