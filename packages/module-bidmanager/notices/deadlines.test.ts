/*
 * Checks which deadline `getOldAndNewDeadline` prefers when the services send one kind, both or a
 * mix.
 */
import { getOldAndNewDeadline } from './deadlines';

/**
 * Each field has its own number, so a result reveals its source. None is 0, which the `||`
 * fallback would skip as if it were absent.
 */
const [oldReplyTenderDeadLine, oldSignUpDeadLine, replyTenderDeadLine, signUpDeadLine] = [1, 2, 3, 4];

test.each([
  { change: { oldReplyTenderDeadLine, replyTenderDeadLine }, before: 1, after: 3 },
  { change: { oldSignUpDeadLine, signUpDeadLine }, before: 2, after: 4 },
  { change: { oldSignUpDeadLine, replyTenderDeadLine }, before: 2, after: 3 },
  { change: { oldSignUpDeadLine, replyTenderDeadLine, signUpDeadLine }, before: 2, after: 4 },
  { change: { oldReplyTenderDeadLine, oldSignUpDeadLine, replyTenderDeadLine, signUpDeadLine }, before: 1, after: 4 },
  { change: { replyTenderDeadLine }, before: undefined, after: 3 },
])('returns $before and $after for the change $change', ({ change, before, after }) => {
  expect(getOldAndNewDeadline(change)).toEqual({ before, after });
});
