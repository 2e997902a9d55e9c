import type { ChangeRecord } from '../records';

/** One deadline before and after a change: that of the tender, or else that of the sign-up. */
export function deadlinesOf(change: ChangeRecord) {
  const isTender = change.oldReplyTenderDeadLine || change.replyTenderDeadLine;
  return isTender
    ? { before: change.oldReplyTenderDeadLine, after: change.replyTenderDeadLine }
    : { before: change.oldSignUpDeadLine, after: change.signUpDeadLine };
}
