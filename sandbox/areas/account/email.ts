import type { Account } from '../../accounts';
import { failure, success } from '../../envelopes';
import type { Services } from '../../services';

/**
 * Lets a user check whether an email address is in use and then change their own. Both steps
 * search the shared account list, so an address saved by one user is taken for the others at once.
 */
const user = '/ifs/ostrel/app/client/v1/user';

type EmailForm = { email?: string; password?: string; userId?: string };

export function addEmailRoutes({ ucenter }: Services, accounts: Account[]) {
  const isTaken = (email: string) => accounts.some(({ user }) => user.email === email);

  ucenter.post(`${user}/checkUserFieldExisted`, async c => {
    const { field, type } = await c.req.json<{ field?: string; type?: number }>();
    if (!field || type !== 7) return c.json(failure('参数错误'));
    return c.json(success(isTaken(field)));
  });

  ucenter.post(`${user}/updateEmail`, async c => {
    const { email = '', password, userId } = await c.req.json<EmailForm>();
    const { account } = c.var;
    // The form sends the numeric id as a string, so it is compared as one. The account's separate
    // userId field isn't meant here.
    if (userId !== String(account.user.id)) return c.json(failure('参数错误'));
    if (password !== account.password) return c.json(failure('登录密码错误'));
    // The format check also rejects an empty address, so the search below never matches accounts
    // that have no email.
    if (!/^\S+@\S+\.\S+$/.test(email)) return c.json(failure('邮箱格式不正确'));
    if (isTaken(email)) return c.json(failure('邮箱已存在'));
    account.user.email = email;
    return c.json(success());
  });
}
