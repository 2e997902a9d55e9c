/*
 * Shows the current user's profile, changes its basic fields and closes the account. It works on
 * the shared objects directly, so an edit is visible to the other account endpoints without any
 * saving step.
 */
import type { Account } from '../../accounts';
import { dataOnly, failure, success } from '../../envelopes';
import type { Services } from '../../services';

const user = '/ifs/ostrel/app/client/v1/user';

type BaseInfo = { nickName?: string; qq?: string; position?: string };

export function addProfileRoutes({ ucenter }: Services, accounts: Account[]) {
  ucenter.get(`${user}/currentUser`, c => {
    const { loginName, user } = c.var.account;
    return c.json(dataOnly({ ...user, loginName, cellPhone: user.mobile }));
  });

  ucenter.post(`${user}/updateBaseInfo`, async c => {
    const { nickName, qq, position } = await c.req.json<BaseInfo>();
    const own = c.var.account.user;
    // An empty nickname skips the check, because several accounts may have none. Leaving out the
    // user's own record lets them submit their present nickname again.
    if (nickName && accounts.some(({ user }) => user !== own && user.nickname === nickName)) {
      return c.json(failure('该昵称已被使用'));
    }
    // A field that is missing from the request keeps its value, while an empty string clears it.
    // The request spells nickName differently from the stored nickname.
    Object.assign(own, {
      nickname: nickName ?? own.nickname,
      qq: qq ?? own.qq,
      position: position ?? own.position,
    });
    return c.json(success());
  });

  ucenter.post(`${user}/close`, c => {
    if (c.var.account.user.isAdminUser) return c.json(failure('企业管理员不能直接注销账号'));
    // Removes the entry from the shared array itself, so the login name, phone number and email no
    // longer count as taken.
    accounts.splice(accounts.indexOf(c.var.account), 1);
    return c.json(success());
  });
}
