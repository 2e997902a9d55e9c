import type { Account } from '../../accounts';
import { done, refused } from '../../envelopes';
import type { Services } from '../../services';

const user = '/ifs/ostrel/app/client/v1/user';

type EmailForm = { email?: string; password?: string; userId?: string };

export function addEmail({ ucenter }: Services, accounts: Account[]) {
  const isTaken = (email: string) => accounts.some(({ user }) => user.email === email);

  ucenter.post(`${user}/checkUserFieldExisted`, async c => {
    const { field, type } = await c.req.json<{ field?: string; type?: number }>();
    if (!field || type !== 7) return c.json(refused('参数错误'));
    return c.json(done(isTaken(field)));
  });

  ucenter.post(`${user}/updateEmail`, async c => {
    const { email = '', password, userId } = await c.req.json<EmailForm>();
    const { account } = c.var;
    if (userId !== String(account.user.id)) return c.json(refused('参数错误'));
    if (password !== account.password) return c.json(refused('登录密码错误'));
    if (!/^\S+@\S+\.\S+$/.test(email)) return c.json(refused('邮箱格式不正确'));
    if (isTaken(email)) return c.json(refused('邮箱已存在'));
    account.user.email = email;
    return c.json(done());
  });
}
