import type { ApprovalMember } from '../records';

export const isMemberSelected = (members: ApprovalMember[], { id }: ApprovalMember) =>
  members.some(member => member.id === id);

/** Returns the selection after a member has been pressed. Returns the same array if the maximum has been reached. */
export function toggleMemberSelection(
  members: ApprovalMember[],
  pressed: ApprovalMember,
  { multi = true, max = Number.POSITIVE_INFINITY }: { multi?: boolean; max?: number },
) {
  if (!multi) return [pressed];
  if (isMemberSelected(members, pressed)) return members.filter(({ id }) => id !== pressed.id);
  return members.length < max ? [...members, pressed] : members;
}
