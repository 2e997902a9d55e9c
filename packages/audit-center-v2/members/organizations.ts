export type ApprovalOrganization = {
  id: string | number;
  code: string;
  name: string;
  parentId?: string | number;
  hasChildren?: boolean;
};

/**
 * Code of the root organization. Its users can only be searched by keyword, because there are too many to list them
 * all.
 */
export const ROOT_ORGANIZATION_CODE = '0001';

/**
 * Joins the organization where a search starts (`start`) with the ones above it (`upward`). Only `start` has a reliable
 * `hasChildren`, so the value is corrected for the others.
 */
export function buildOrganizationPath(
  upward: ApprovalOrganization[],
  start: ApprovalOrganization,
): ApprovalOrganization[] {
  const known = upward.some(({ id }) => id === start.id);
  const all = known
    ? upward.map(member => (member.id === start.id ? { ...member, hasChildren: start.hasChildren } : member))
    : [...upward, start];
  return all.map(member =>
    all.some(({ parentId }) => parentId === member.id) ? { ...member, hasChildren: true } : member,
  );
}

/**
 * Returns the organizations in `chain` that are direct children of `parent`. Without `parent`, returns the top
 * organization.
 */
export const getChildOrganizations = (chain: ApprovalOrganization[], parent?: ApprovalOrganization) =>
  parent
    ? chain.filter(({ parentId }) => parentId === parent.id)
    : chain.filter(({ parentId }) => !chain.some(({ id }) => id === parentId));
