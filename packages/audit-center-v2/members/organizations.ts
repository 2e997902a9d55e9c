export type ApprovalOrganization = {
  id: string | number;
  code: string;
  name: string;
  parentId?: string | number;
  hasChildren?: boolean;
};

/** Code of the root organization. It has too many users to list them without a keyword. */
export const PLATFORM = '0001';

/**
 * Returns the path from the top organization down to the one where a search starts. Only the record of that
 * organization (`start`) contains a reliable `hasChildren`.
 */
export function buildChain(upward: ApprovalOrganization[], start: ApprovalOrganization): ApprovalOrganization[] {
  const known = upward.some(({ id }) => id === start.id);
  const all = known
    ? upward.map(member => (member.id === start.id ? { ...member, hasChildren: start.hasChildren } : member))
    : [...upward, start];
  return all.map(member =>
    all.some(({ parentId }) => parentId === member.id) ? { ...member, hasChildren: true } : member,
  );
}

/**
 * Returns the organizations of the path that are direct children of `parent`, or the top one if `parent` is omitted.
 */
export const organizationsBelow = (chain: ApprovalOrganization[], parent?: ApprovalOrganization) =>
  parent
    ? chain.filter(({ parentId }) => parentId === parent.id)
    : chain.filter(({ parentId }) => !chain.some(({ id }) => id === parentId));
