/*
 * Checks that the path comes out the same whether or not the upward response already contains the
 * start organization, and that its levels can be read back with `getChildOrganizations`.
 */
import { type ApprovalOrganization, buildOrganizationPath, getChildOrganizations } from './organizations';

const organization = (id: number, parentId?: number, hasChildren = false): ApprovalOrganization => ({
  id,
  parentId,
  hasChildren,
  code: `0${id}`,
  name: `${id}`,
});

test.each([
  ['without it', [organization(1), organization(2, 1)]],
  ['with an older record of it', [organization(1), organization(2, 1), organization(3, 2, false)]],
])('builds the path to an organization from a response %s', (_, upward) => {
  // Organization 3 must take `hasChildren` from the second argument, while 1 and 2 get it by being
  // parents.
  const chain = buildOrganizationPath(upward, organization(3, 2, true));
  expect(chain.map(({ id, hasChildren }) => [id, hasChildren])).toEqual([
    [1, true],
    [2, true],
    [3, true],
  ]);
  expect(getChildOrganizations(chain).map(({ id }) => id)).toEqual([1]);
  expect(getChildOrganizations(chain, chain[0]).map(({ id }) => id)).toEqual([2]);
  expect(getChildOrganizations(chain, chain[2])).toEqual([]);
});
