/*
 * Builds the sample projects, categories, suppliers and contracts of the evaluation, and serves
 * them for selection. The lists are computed once when the module loads, and in order: contracts
 * are combined from projects, suppliers and categories, so those must exist first. The endpoints
 * only filter, page and reshape these lists. Organisation codes are hierarchical, so a prefix
 * match finds a company together with everything below it.
 */
import { dataOnly, type PageQuery } from '../../envelopes';
import { createRandom } from '../../random';
import { projects as allProjects, suppliers as known, purchaser, ratingNames } from '../../samples/companies';
import { regions } from '../../samples/regions';
import type { Services } from '../../services';
import { purchaseCategories } from '../master-data/categories';
import { findOrganization, getOrganizationsBelow } from '../master-data/organizations';
import { hasPermission, permissionFailure, requirePermission } from './access';
import { messageSuccess } from './envelopes';

/**
 * Each city has at least these five names, which covers the one to four projects that a branch
 * gets below: place 0 gets 1 + (1 % 4) = 2, place 2 gets 4 and place 3 gets 1.
 */
const works = ['科创中心项目', '综合医院工程', '人才公寓项目', '地下综合管廊工程', '会展中心配套酒店项目'];

/** Returns the names of a city's projects. Projects used in the whole sandbox come first. */
const getProjectNames = (city: string) => [
  ...allProjects.map(({ name }) => name).filter(name => name.startsWith(city)),
  ...works.map(work => city + work),
];

/** Projects in each city of the company that the purchasing accounts work for. */
export const projects = getOrganizationsBelow(purchaser.code).flatMap((branch, place) =>
  getProjectNames(branch?.shortName ?? '')
    .slice(0, 1 + ((place + 1) % 4))
    .map((projectName, index) => ({
      projectSysNo: 81001 + place * 10 + index,
      projectName,
      organizationCode: branch?.code ?? '',
      organizationName: branch?.name ?? '',
      projectOrgCode: branch?.code ?? '',
      areaCode: regions.find(({ name }) => name.replace(/市$/, '') === branch?.shortName)?.code ?? '',
      areaName: branch?.shortName ?? '',
    })),
);

export type Project = (typeof projects)[number];

/**
 * Leaves out the top-level categories, so suppliers and contracts refer only to categories that
 * have a parent.
 */
export const categories = purchaseCategories.filter(({ parentId }) => parentId !== null);

/**
 * The supplier names below use fixed divisors: 10 for places and brands, 6 for trades. Adding an
 * entry to a list has no effect, and removing one puts "undefined" into names, unless the divisor
 * changes too.
 */
const places = '湖北 四川 河南 江苏 广东 浙江 山东 湖南 安徽 陕西'.split(' ');
/**
 * Place and trade repeat together after 30 suppliers. The `Math.floor` term then shifts the brand,
 * which keeps the names distinct: index 0 takes brand 2, while index 30 has the same place and
 * trade but takes brand (90 + 2 + 1) % 10 = 3.
 */
const brands = '恒泽 瑞岭 中垣 启泰 宏砚 安曜 润川 博砼 盛钧 嘉禾'.split(' ');
const trades = ['建材', '机电设备', '建筑劳务', '钢结构工程', '混凝土', '防水工程'];
/**
 * Used once per category for each supplier from the third on. The first two skip the draw because
 * `index < 2` already decides.
 */
const random = createRandom('evaluated suppliers');

/**
 * Ratings that the generated suppliers take in turn, so 30 occurs twice as often as each of the
 * others.
 */
const grades = [20, 30, 50, 30, 10] as const;

/** Suppliers for the evaluation. Those used in the whole sandbox come first. */
export const suppliers = [
  ...known.map(({ code, name, rating }) => ({ supplierCode: code, supplierName: name, rating })),
  ...Array.from({ length: 60 - known.length }, (_, index) => ({
    supplierCode: `GYS${58_001 + known.length + index}`,
    supplierName: `${places[(index + 2) % 10]}${brands[(index * 3 + 2 + Math.floor(index / 30)) % 10]}${trades[index % 6]}有限公司`,
    rating: grades[index % grades.length],
  })),
].map((supplier, index) => ({
  id: 5101 + index,
  ...supplier,
  /**
   * Categories that the supplier offers. The first two suppliers offer all of them, so that every filter has results.
   */
  categoryCodes: categories.filter(() => index < 2 || random.between(0, 1) < 0.4).map(({ code }) => code),
}));

/**
 * A supplier without a rating gets the empty rating back instead of a name.
 */
export const getRatingName = ({ rating }: Pick<(typeof suppliers)[number], 'rating'>) => rating && ratingNames[rating];

/**
 * Every sixth contract is a framework agreement without a project: index 5 becomes HT20260006 with
 * project id 0 and null for the project's code and name. It keeps the organisation of the project
 * at its position, so filtering by organisation still finds it.
 */
export const contracts = projects.slice(0, 36).map((project, index) => {
  const supplier = suppliers[index % suppliers.length];
  const category = categories[(index * 7) % categories.length];
  const ofProject = index % 6 !== 5;
  return {
    id: 9301 + index,
    contractCode: `HT2026${String(index + 1).padStart(4, '0')}`,
    contractName: `${category.name}${ofProject ? '采购合同' : '年度框架协议'}`,
    organizationCode: project.organizationCode,
    projectId: ofProject ? project.projectSysNo : 0,
    projectCode: ofProject ? String(project.projectSysNo) : null,
    projectName: ofProject ? project.projectName : null,
    categoryCode: category.code,
    categoryName: category.name,
    supplierId: supplier.id,
    supplierCode: supplier.supplierCode,
    supplierName: supplier.supplierName,
  };
});

/**
 * Passes undefined through if the organisation wasn't found.
 */
const describeOrganization = (organization: ReturnType<typeof findOrganization>) =>
  organization && {
    title: organization.name,
    value: organization.code,
    isLeaf: organization.hasChildren,
    entity: {
      organizationName: organization.name,
      organizationCode: organization.code,
      sysNo: organization.id,
    },
  };

/**
 * Parents are referred to by id, so `value` holds the id as well, and the category code moves to
 * `entity`. Top-level categories get the parent '0'.
 */
const describeCategory = ({ id, parentId, code, name }: (typeof purchaseCategories)[number]) => ({
  pId: String(parentId ?? 0),
  value: String(id),
  title: name,
  entity: { categoryCode: code, categoryName: name },
});

/**
 * Pages count from 1: page 2 with 20 rows takes the rows from index 20 up to 39. A page past the
 * end is empty, but `totalNum` still counts all the rows passed in, so filter before calling this.
 */
export function getListPage<Row>(rows: Row[], { pageNum = 1, pageSize = 20 }: PageQuery<unknown>) {
  const start = (pageNum - 1) * pageSize;
  return { list: rows.slice(start, start + pageSize), totalNum: rows.length };
}

/**
 * Unlike the supplier and contract queries, this one has its filters beside the page fields
 * instead of inside `param`.
 */
type ProjectQuery = {
  pageNum?: number;
  pageSize?: number;
  projectName?: string;
  organizationCode?: string;
  selfAndChildOrganizationCode?: string;
  dataPermissionAuthKey?: string;
};

type SupplierQuery = { keyWords?: string; categoryCode?: string };
type ContractQuery = { organizationCode?: string; keyword?: string };

/** Adds the endpoints for selecting what to assess: organisations, projects, categories, suppliers and contracts. */
export function addEvaluationMasterDataRoutes({ creditscore }: Services) {
  // Checks the permission that the request names, and skips the check if it names none. The result
  // is a flat list in which `pId` links each category to its parent.
  creditscore.post('/mdm/v1/category/tree', async c => {
    const { dataPermissionAuthKey: key } = await c.req.json<{ dataPermissionAuthKey?: string }>();
    if (key && !hasPermission(c.var.account, key)) return c.json(permissionFailure(), 403);
    return c.json(messageSuccess(purchaseCategories.map(describeCategory)));
  });

  // The categories are the same for every organisation, but a missing or unknown code gives an
  // empty list. `known` hides the imported supplier list of that name here.
  creditscore.post('/supplier/wb/mdm/category', async c => {
    const { organizationCode } = await c.req.json<{ organizationCode?: string }>();
    const known = organizationCode && findOrganization(organizationCode);
    const records = purchaseCategories.map(({ id, parentId, code, name }) => ({
      id,
      parentId,
      categoryCode: code,
      categoryName: name,
    }));
    return c.json(messageSuccess(known ? records : []));
  });

  creditscore.post('/mdm/v1/organization/direct', async c => {
    const { sysNo } = await c.req.json<{ sysNo?: number }>();
    // Organisation codes have groups of four digits, and a number loses the leading zeros. Padding
    // to the next multiple of four restores them: 10002 has five digits and becomes '00010002'.
    // Without a number, the tree starts at the purchaser's own company.
    const found = sysNo
      ? getOrganizationsBelow(String(sysNo).padStart(Math.ceil(String(sysNo).length / 4) * 4, '0'))
      : [findOrganization(purchaser.code)];
    return c.json(dataOnly(found.map(describeOrganization)));
  });

  creditscore.post('/mdm/v1/project/search', async c => {
    const query = await c.req.json<ProjectQuery>();
    const { projectName = '', organizationCode, selfAndChildOrganizationCode: above, dataPermissionAuthKey } = query;
    if (dataPermissionAuthKey && !hasPermission(c.var.account, dataPermissionAuthKey))
      return c.json(permissionFailure(), 403);
    // Both organisation codes work as prefixes and both must match. A missing one becomes '',
    // which every code starts with.
    const found = projects.filter(
      project =>
        project.projectName.includes(projectName.trim()) &&
        project.organizationCode.startsWith(above ?? '') &&
        project.organizationCode.startsWith(organizationCode ?? ''),
    );
    const { list, totalNum } = getListPage(found, query);
    // This endpoint names its fields `data` and `recordsTotal`, so the page has to be renamed.
    return c.json(dataOnly({ data: list, recordsTotal: totalNum }));
  });

  creditscore.post('/mdm/v1/supplier/pageList', requirePermission('quessa_evaluation-manage_list'), async c => {
    const query = await c.req.json<PageQuery<SupplierQuery>>();
    const { keyWords = '', categoryCode } = query.param ?? {};
    const found = suppliers.filter(
      ({ supplierName, categoryCodes }) =>
        supplierName.includes(keyWords.trim()) && (!categoryCode || categoryCodes.includes(categoryCode)),
    );
    return c.json(dataOnly(getListPage(found, query)));
  });

  creditscore.post('/mdm/v1/contract/search', requirePermission('quessa_evaluation-manage_list'), async c => {
    const query = await c.req.json<PageQuery<ContractQuery>>();
    const { organizationCode = '', keyword = '' } = query.param ?? {};
    // The keyword can match the contract's name, which starts with its category, or the project's
    // name. The fallback to '' keeps the text "null" out of framework agreements.
    const found = contracts.filter(
      contract =>
        contract.organizationCode.startsWith(organizationCode) &&
        `${contract.contractName}${contract.projectName ?? ''}`.includes(keyword.trim()),
    );
    return c.json(dataOnly(getListPage(found, query)));
  });
}
