import { deadlinesOf } from './deadlines';

test.each([
  ['tender', { oldReplyTenderDeadLine: 1, replyTenderDeadLine: 2 }],
  ['sign-up', { oldSignUpDeadLine: 1, signUpDeadLine: 2 }],
])('the deadline of a %s as it was, and as it is now', (_, change) => {
  expect(deadlinesOf(change)).toEqual({ before: 1, after: 2 });
});
