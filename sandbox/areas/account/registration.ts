/*
 * Registers a user in two steps: a code is sent to a phone number, and the form is then accepted
 * only with that code. The new account joins the shared list, so the other endpoints find it, and
 * a session is opened for it at once.
 */
import type { Account } from '../../accounts';
import { failure, success } from '../../envelopes';
import type { Services } from '../../services';
import { requireApikey, type Sessions } from '../../sessions';
import type { Verification } from '../../verification';

type Registration = { loginName?: string; mobile?: string; smsCode?: string; password?: string };

/** Adds the endpoints for registering a new user. They require no sign-in. */
export function addRegistrationRoutes(
  { ucenter }: Services,
  accounts: Account[],
  sessions: Sessions,
  verification: Verification,
) {
  const isTaken = (mobile?: string) => accounts.some(({ user }) => user.mobile === mobile);

  ucenter.get('/ifs/ostrel/app/common/v1/smsCode/userRegist', requireApikey, c => {
    const query = c.req.query();
    // The last argument is either false or the message of an error found beforehand. A nullish
    // result from sendCode means success, which the next line relies on.
    const error = verification.sendCode('userRegist', query, isTaken(query.phoneNumber) && '该手机号已注册');
    return c.json(error ?? success(true));
  });

  ucenter.post('/ifs/ostrel/app/client/v1/user/singleRegisterUser', requireApikey, async c => {
    const { loginName = '', mobile = '', smsCode, password } = await c.req.json<Registration>();
    // The length is counted in characters, so supplier with 8 would just fit and buyer with 5
    // would not.
    if (!/^[A-Za-z\d]{8,20}$/.test(loginName)) return c.json(failure('账号由8-20位字母、数字组合'));
    if (accounts.some(account => account.loginName === loginName)) return c.json(failure('账号已存在'));
    if (isTaken(mobile)) return c.json(failure('该手机号已注册'));
    if (!verification.isCodeValid('userRegist', mobile, smsCode)) return c.json(failure('短信验证码错误或已失效'));
    // The app sends the password as an MD5 hash, which is 32 hex digits. It is stored as it comes,
    // in the form that createAccounts gives the samples.
    if (!/^[\da-f]{32}$/.test(password ?? '')) return c.json(failure('密码格式不正确'));

    const account = createAccount({ loginName, mobile, password: password as string });
    accounts.push(account);
    const { token, palvexCookie } = sessions.open(account);
    return c.json(success({ accToken: token, palvexToken: palvexCookie }));
  });
}

/**
 * Kept at module level, so ids don't repeat within a process even if the routes are added more
 * than once. The first new account gets id 100901 and userId 500901.
 */
let latestId = 100900;

/** Creates an account that doesn't belong to a company yet. */
function createAccount({ mobile, ...own }: { loginName: string; mobile: string; password: string }): Account {
  latestId++;
  return {
    ...own,
    rights: [],
    merridanOrgCode: '',
    user: {
      id: latestId,
      userId: `${latestId + 400_000}`,
      companyId: 0,
      companyName: '',
      orgCode: '',
      name: '',
      nickname: '',
      idRealName: '',
      idIsVerified: 0,
      mobile,
      email: '',
      qq: '',
      position: '',
      isAdminUser: false,
      createTime: Date.now(),
    },
  };
}
