import type { ChangeRecord } from '../records';

/** The services name the changed deadline alone, or the other one as well: each line has an order of its own. */
export const deadlinesOf = (change: ChangeRecord) => ({
  before: change.oldReplyTenderDeadLine || change.oldSignUpDeadLine,
  after: change.signUpDeadLine || change.replyTenderDeadLine,
});
