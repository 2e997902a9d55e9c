import type { ChangeRecord } from '../records';

/**
 * Returns the deadline before and after a change. The services send either only the changed deadline or both, so the
 * two lines check the fields in a different order.
 */
export const deadlinesOf = (change: ChangeRecord) => ({
  before: change.oldReplyTenderDeadLine || change.oldSignUpDeadLine,
  after: change.signUpDeadLine || change.replyTenderDeadLine,
});
