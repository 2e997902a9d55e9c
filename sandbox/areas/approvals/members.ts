import { given, type PageQuery, page, refused } from '../../envelopes';
import type { Services } from '../../services';
import { findOrganization, organizationsBelow } from '../master-data/organizations';
import { type Person, people } from './people';

type MemberQuery = PageQuery<{ orgCode?: string; keyword?: string; roleId?: string }>;
type OrganizationQuery = PageQuery<{ orgCodeList?: string[]; parentOrgCode?: string }>;

const OPEN = '/ifs/ostrel/api/ostrel/web/open/v1';

/** People and organisations of the purchasing group. */
export function addMembers({ audit }: Services) {
  for (const path of ['/ifs/ostrel/web/common/v1', '/ifs/ostrel/api/ostrel/web/common/v1']) {
    audit.get(`${path}/user/currentUser`, c => {
      const { user, loginName, merridanOrgCode } = c.var.account;
      return c.json(given({ ...user, loginName, orgCode: merridanOrgCode }));
    });
  }

  audit.post(`${OPEN}/user/pageSimpleInfoByOrgRole`, async c => {
    const query = await c.req.json<MemberQuery>();
    return c.json(given(page(findPeople(query).map(describe), query)));
  });

  audit.post(`${OPEN}/user/pageSimpleInfoByRole`, async c => {
    const query = await c.req.json<MemberQuery>();
    const { roleId } = query.param ?? {};
    if (!roleId) return c.json(refused('缺少参数 roleId'));
    const found = findPeople(query).filter(person => person.roleId === roleId);
    return c.json(given(page(found.map(describe), query)));
  });

  audit.post(`${OPEN}/organization/page/byCode/search`, async c => {
    const query = await c.req.json<OrganizationQuery>();
    const { orgCodeList = [], parentOrgCode } = query.param ?? {};
    const found = parentOrgCode ? organizationsBelow(parentOrgCode) : orgCodeList.map(findOrganization);
    const known = found.flatMap(organization => (organization ? [withParent(organization)] : []));
    return c.json(given(page(known, query)));
  });

  audit.post(`${OPEN}/organization/list/upward/byCode`, async c => {
    const { orgCodeList = [] } = await c.req.json<{ orgCodeList?: string[] }>();
    const codes = new Set(orgCodeList.flatMap(code => upwardFrom(code)));
    const chain = [...codes].map(findOrganization);
    return c.json(given(chain.flatMap(organization => (organization ? [withParent(organization)] : []))));
  });
}

function findPeople({ param: { orgCode = '', keyword = '' } = {} }: MemberQuery) {
  const text = keyword.trim();
  return people.filter(
    ({ name, loginName, mobile, ...person }) =>
      person.orgCode.startsWith(orgCode) && [name, loginName, mobile].some(known => known.includes(text)),
  );
}

const describe = ({ roleId, orgCode, ...person }: Person) => person;

type Organization = NonNullable<ReturnType<typeof findOrganization>>;

const withParent = (organization: Organization) => ({
  ...organization,
  parentId: findOrganization(organization.code.slice(0, -4))?.id ?? null,
});

/** The codes from the group down to an organisation. */
const upwardFrom = (code: string) =>
  Array.from({ length: code.length / 4 }, (_, depth) => code.slice(0, (depth + 1) * 4));
