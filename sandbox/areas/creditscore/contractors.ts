import type { Contract } from '../contracts/data';
import { categories, levelOf, projects, suppliers } from './master-data';

/** Who is at work under a signed contract. */
export const contractorsUnder = (contracts: Contract[]) =>
  contracts
    .filter(({ status }) => status === 'SIGNATURE_COMPLETED')
    .flatMap(({ sysNo, partyBName, projectName, tenderName }) => {
      const supplier = suppliers.find(({ supplierName }) => supplierName === partyBName);
      const project = projects.find(each => each.projectName === projectName);
      const category = categories.find(({ name }) => tenderName.includes(name));
      if (!supplier || !project || !category) return [];
      return {
        id: sysNo,
        pjSupplierCode: supplier.supplierCode,
        pjSupplierName: partyBName,
        levelDesc: levelOf(supplier),
        organizationCode: project.organizationCode,
        organizationName: project.organizationName,
        categoryCode: category.code,
        categoryName: category.name,
        areaCode: project.areaCode,
        areaName: project.areaName,
        pjProjectCode: String(project.projectSysNo),
        pjProjectName: projectName,
        projectOrgCode: project.projectOrgCode,
      };
    });
