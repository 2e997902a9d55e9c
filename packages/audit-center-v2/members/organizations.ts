export type ApprovalOrganization = {
  id: string | number;
  code: string;
  name: string;
  parentId?: string | number;
  hasChildren?: boolean;
};

/** Everybody's organisation: too many people to list without a keyword. */
export const PLATFORM = '0001';

/**
 * The way from the top down to the organisation that a search starts in. The services tell whether it has children in
 * its own record only.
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

/** The members of the chain below an organisation, or at its top. */
export const organizationsBelow = (chain: ApprovalOrganization[], parent?: ApprovalOrganization) =>
  parent
    ? chain.filter(({ parentId }) => parentId === parent.id)
    : chain.filter(({ parentId }) => !chain.some(({ id }) => id === parentId));
