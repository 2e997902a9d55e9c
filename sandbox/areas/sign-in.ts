/*
 * Signs users in by password or by text message code and opens a session for the account found.
 * For the phone route the app first fetches a captcha under a key of its own choice, then requests
 * a code for the number, and finally posts both answers in one form. The verification object holds
 * the state that links these requests.
 */
import type { Account } from '../accounts';
import { failure, success } from '../envelopes';
import type { Services } from '../services';
import { requireApikey, type Sessions } from '../sessions';
import type { Verification } from '../verification';

type LoginForm = {
  loginType?: number;
  loginName?: string;
  password?: string;
  mobile?: string;
  verifyCode?: string;
  captchaKey?: string;
  captchaCode?: string;
  agreementFlag?: number;
};

export function addSignInRoutes(
  { hesper, ostrel }: Services,
  accounts: Account[],
  sessions: Sessions,
  verification: Verification,
) {
  ostrel.get('/api/ostrel/sso/v1/generateCaptcha', c => {
    const key = c.req.query('captchaKey');
    if (!key) return c.json(failure('缺少参数 captchaKey'), 400);
    return c.body(verification.createCaptcha(key), 200, { 'Content-Type': 'image/png', 'Cache-Control': 'no-store' });
  });

  ostrel.get('/api/ostrel/sso/v1/web/mobileSmsCode', requireApikey, c => {
    const isKnown = accounts.some(({ user }) => user.mobile === c.req.query('phoneNumber'));
    // The third argument is false for a registered number and otherwise the error text.
    const error = verification.sendCode('login', c.req.query(), !isKnown && '该手机号尚未注册');
    return c.json(error ? { code: 500, ...error } : { code: 200, ...success() });
  });

  hesper.post('/api/hesper/v1/login/mobile/appLogin', requireApikey, async c => {
    const form = await c.req.json<LoginForm>();
    // Only login type 2 means phone. Any other value, or none, is treated as a password login.
    const result = form.loginType === 2 ? byPhone(form) : byPassword(form);
    // Both helpers return either an account or an error text, so the type of the result tells
    // success from failure.
    if (typeof result === 'string') return c.json({ success: false, desc: result, data: null });
    return c.json({ success: true, desc: '登录成功', data: sessions.open(result) });
  });

  function byPassword({ loginName, password }: LoginForm) {
    // Also protects the comparison below: without an account, account?.password is undefined and
    // would equal a missing password.
    if (!loginName || !password) return '请输入账号和密码';
    // The rest pattern only separates the account's own fields from user. The name may be either
    // the login name or the mobile number.
    const account = accounts.find(({ user, ...own }) => [own.loginName, user.mobile].includes(loginName));
    return account?.password === password ? account : '账号或密码错误';
  }

  function byPhone({ mobile = '', verifyCode, captchaKey, captchaCode }: LoginForm) {
    // The captcha comes first, so the message code isn't looked at until the captcha is solved.
    if (!verification.isCaptchaSolved(captchaKey, captchaCode)) return '图形验证码错误';
    if (!verification.isCodeValid('login', mobile, verifyCode)) return '短信验证码错误或已失效';
    return accounts.find(({ user }) => user.mobile === mobile) ?? '该手机号尚未注册';
  }
}
