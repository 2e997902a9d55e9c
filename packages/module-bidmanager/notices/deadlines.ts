import type { ChangeRecord } from '../records';

/**
 * Returns the deadline before and after a change. The services send the deadline for bids, for signing up, or both. If
 * they send both, the old deadline for bids and the new one for signing up are used.
 */
export const getOldAndNewDeadline = (change: ChangeRecord) => ({
  before: change.oldReplyTenderDeadLine || change.oldSignUpDeadLine,
  after: change.signUpDeadLine || change.replyTenderDeadLine,
});
