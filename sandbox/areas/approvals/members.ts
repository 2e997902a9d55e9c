/*
 * Answers searches for employees and organisations from in-memory lists. Filters run first, then
 * the results are stripped or extended for the client, and paging comes last. Organisation codes
 * carry the hierarchy: each level adds four characters, so prefixes of a code name the
 * organisations above it.
 */
import { dataOnly, failure, type PageQuery, page } from '../../envelopes';
import type { Services } from '../../services';
import { findOrganization, getOrganizationsBelow } from '../master-data/organizations';
import { type Person, people } from './people';

type MemberQuery = PageQuery<{ orgCode?: string; keyword?: string; roleId?: string }>;
type OrganizationQuery = PageQuery<{ orgCodeList?: string[]; parentOrgCode?: string }>;

const OPEN = '/ifs/ostrel/api/ostrel/web/open/v1';

/** Adds the endpoints for searching employees and organisations of the purchasing group. */
export function addMemberRoutes({ audit }: Services) {
  // The same endpoint is served under two path prefixes.
  for (const path of ['/ifs/ostrel/web/common/v1', '/ifs/ostrel/api/ostrel/web/common/v1']) {
    audit.get(`${path}/user/currentUser`, c => {
      const { user, loginName, merridanOrgCode } = c.var.account;
      // The orgCode comes last so that it wins over one of the same name in the user object.
      return c.json(dataOnly({ ...user, loginName, orgCode: merridanOrgCode }));
    });
  }

  audit.post(`${OPEN}/user/pageSimpleInfoByOrgRole`, async c => {
    const query = await c.req.json<MemberQuery>();
    return c.json(dataOnly(page(findPeople(query).map(describe), query)));
  });

  audit.post(`${OPEN}/user/pageSimpleInfoByRole`, async c => {
    const query = await c.req.json<MemberQuery>();
    const { roleId } = query.param ?? {};
    if (!roleId) return c.json(failure('缺少参数 roleId'));
    // findPeople ignores the role, so it is applied here, before paging, to keep pages complete.
    const found = findPeople(query).filter(person => person.roleId === roleId);
    return c.json(dataOnly(page(found.map(describe), query)));
  });

  audit.post(`${OPEN}/organization/page/byCode/search`, async c => {
    const query = await c.req.json<OrganizationQuery>();
    const { orgCodeList = [], parentOrgCode } = query.param ?? {};
    // A parent code takes precedence over the list of codes. With neither, the result is empty.
    const found = parentOrgCode ? getOrganizationsBelow(parentOrgCode) : orgCodeList.map(findOrganization);
    // Codes without a known organisation are left out.
    const known = found.flatMap(organization => (organization ? [withParent(organization)] : []));
    return c.json(dataOnly(page(known, query)));
  });

  audit.post(`${OPEN}/organization/list/upward/byCode`, async c => {
    const { orgCodeList = [] } = await c.req.json<{ orgCodeList?: string[] }>();
    // A 12-character code yields its prefixes of 4, 8 and 12 characters. The set removes ancestors
    // shared by several codes and keeps the order, so parents stay ahead of their children.
    const codes = new Set(orgCodeList.flatMap(code => getCodesAbove(code)));
    const chain = [...codes].map(findOrganization);
    return c.json(dataOnly(chain.flatMap(organization => (organization ? [withParent(organization)] : []))));
  });
}

/**
 * Matching by prefix includes everybody in the organisations below. An empty code or keyword
 * matches everyone.
 */
function findPeople({ param: { orgCode = '', keyword = '' } = {} }: MemberQuery) {
  const text = keyword.trim();
  return people.filter(
    ({ name, loginName, mobile, ...person }) =>
      person.orgCode.startsWith(orgCode) && [name, loginName, mobile].some(known => known.includes(text)),
  );
}

/**
 * Takes the role and organisation code out of what the client receives.
 */
const describe = ({ roleId, orgCode, ...person }: Person) => person;

type Organization = NonNullable<ReturnType<typeof findOrganization>>;

/**
 * Cutting the last four characters gives the parent's code; parentId is null if no organisation
 * has it.
 */
const withParent = (organization: Organization) => ({
  ...organization,
  parentId: findOrganization(organization.code.slice(0, -4))?.id ?? null,
});

/** Returns the codes of an organisation and of all organisations above it, from the top down. */
const getCodesAbove = (code: string) =>
  Array.from({ length: code.length / 4 }, (_, depth) => code.slice(0, (depth + 1) * 4));
