import type { ApprovalMember } from '../records';

export const isChosen = (members: ApprovalMember[], { id }: ApprovalMember) => members.some(member => member.id === id);

/** The selection after a press on a member; the same one when it is full. */
export function pressMember(
  members: ApprovalMember[],
  pressed: ApprovalMember,
  { multi = true, max = Number.POSITIVE_INFINITY }: { multi?: boolean; max?: number },
) {
  if (!multi) return [pressed];
  if (isChosen(members, pressed)) return members.filter(({ id }) => id !== pressed.id);
  return members.length < max ? [...members, pressed] : members;
}
