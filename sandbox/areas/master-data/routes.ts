/*
 * Answers the pickers for organisations, projects, regions and categories from sample data in
 * memory, which nothing here changes. Handlers with required filters refuse a request without them
 * in a failure envelope, then select and shape the rows. Organisation and project lists share
 * getPage, so their pages look alike, while area and category lists are sent whole. The account's
 * `project` right opens the checked project list and decides how many purchase categories
 * getByResKey sends.
 */
import { dataOnly, failure, type PageQuery, page, success } from '../../envelopes';
import { projects } from '../../samples/companies';
import { COUNTRY, type Region, regions, regionsAbroad } from '../../samples/regions';
import type { Services } from '../../services';
import { productCategories, purchaseCategories } from './categories';
import { findOrganization, getOrganizationsBelow } from './organizations';

type OrganizationQuery = { parentOrgCode?: string; orgCodeList?: string[]; resKey?: string };
type ProjectQuery = PageQuery & { name?: string; projectStatus?: number[]; resKey?: string; orgCode?: string };
type AreaQuery = { parentCode?: string; rootSet?: number[]; areaCodes?: string[] };

const NO_PERMISSION = ' 没有权限访问此资源';

/** Sample projects. Status 1 means "under construction", 10 "completed". */
const allProjects = projects.map(({ name, purchaser }, index) => ({
  id: 7001 + index,
  projectNo: `XM${String(2025001 + index)}`,
  name,
  orgName: purchaser,
  status: index % 5 === 4 ? 10 : 1,
}));

/** Adds the endpoints for selecting organisations, projects, areas and categories. */
export function addMasterDataRoutes({ gateway, tandrel }: Services) {
  for (const path of ['page/byCode/search', 'page/user/reskey']) {
    gateway.post(`/ifs/ostrel/api/ostrel/web/open/v1/organization/${path}`, async c => {
      const query = await c.req.json<PageQuery<OrganizationQuery>>();
      const { parentOrgCode, orgCodeList = [] } = query.param ?? {};
      // A parent code wins over the list of codes. With neither, the default list gives an empty
      // page.
      const found = parentOrgCode ? getOrganizationsBelow(parentOrgCode) : orgCodeList.map(findOrganization);
      // Codes without an organisation leave gaps, which go before paging so that they don't take
      // up places in a page.
      return c.json(getPage(found.filter(Boolean), query));
    });
  }

  gateway.post('/ifs/mdm/api/new/open/project/pageWithoutAuth', async c => c.json(findProjects(await c.req.json())));

  gateway.post('/ifs/mdm/api/new/open/project/pageWithAuth', async c => {
    if (!c.var.account.rights.includes('project')) return c.json(failure(NO_PERMISSION));
    const query = await c.req.json<ProjectQuery>();
    if (!query.resKey && !query.orgCode) return c.json(failure('缺少参数 resKey 或 orgCode'));
    return c.json(findProjects(query));
  });

  gateway.post('/ifs/melvar/web/api/open/area/area/getAreasByParent', async c => {
    const { parentCode, rootSet } = await c.req.json<AreaQuery>();
    // Only the presence of `rootSet` counts, not its numbers, so even an empty array selects the
    // regions abroad. It's tested first because such a request needs no `parentCode`.
    if (rootSet) return c.json(success(regionsAbroad.map(describeArea)));
    if (!parentCode) return c.json(failure('缺少参数 parentCode'));
    return c.json(success(regions.filter(({ parent }) => parent === parentCode).map(describeArea)));
  });

  gateway.post('/ifs/melvar/web/api/open/area/area/areaEchoCurParent', async c => {
    const { areaCodes = [] } = await c.req.json<AreaQuery>();
    const chosen = regions.filter(({ code }) => areaCodes.includes(code));
    const parents = regions.filter(({ code }) => chosen.some(({ parent }) => parent === code));
    // Both lists hold the same objects from `regions`, so the set can drop a region that is chosen
    // and also the parent of another chosen one. For region A and its child B, the parents are A
    // and A's own parent, if listed, and A is sent once.
    return c.json(success([...new Set([...parents, ...chosen])].map(describeArea)));
  });

  gateway.post('/ifs/varrick/web/client/v1/category/getAllList', c =>
    c.json({ code: 200, ...success(purchaseCategories) }),
  );

  gateway.post('/ifs/varrick/web/client/v1/category/getByResKey', async c => {
    const { resKey } = await c.req.json<{ resKey?: string }>();
    if (!resKey) return c.json(failure('缺少参数 resKey'));
    const isOpen = c.var.account.rights.includes('project');
    // Compares text, so a code such as '0102' passes and '02' itself doesn't.
    return c.json(success(isOpen ? purchaseCategories : purchaseCategories.filter(({ code }) => code < '02')));
  });

  gateway.post('/ifs/sorvel/api/v1/category/queryTileCategoryTree', async c => {
    const { organizationCode, businessLine } = await c.req.json<{ organizationCode?: string; businessLine?: string }>();
    if (!organizationCode || !businessLine) return c.json(failure('缺少参数 organizationCode 或 businessLine'));
    return c.json(success({ categoryList: productCategories }));
  });

  tandrel.get('/api/hesper/v1/mobile/common/standard_list', c => {
    // Regions up to level 1 stay only if they belong directly to the country; deeper ones pass by
    // level alone.
    const standard = regions.filter(({ level, parent }) => level > 1 || parent === COUNTRY);
    return c.json(
      success(
        standard.map(({ code, name, level, parent }) => ({
          level,
          areaCode: code,
          areaName: name,
          parentAreaCode: parent,
        })),
      ),
    );
  });
}

function findProjects({ name = '', projectStatus, ...query }: ProjectQuery) {
  const found = allProjects.filter(project => project.name.includes(name) && !projectStatus?.includes(project.status));
  return getPage(found, query);
}

/** Returns a page without the total number of rows, which these services don't send. */
const getPage = <Row>(rows: Row[], query: PageQuery<unknown>) =>
  dataOnly({ records: page(rows, query).records, pageNum: query.pageNum ?? 1 });

const describeArea = ({ code, name, level, parent, hasChildren }: Region) => ({
  areaCode: code,
  parentAreaCode: parent,
  name,
  level,
  hasChildren,
});
