import type { Account } from '../accounts';
import { captchaPicture } from '../captcha';
import { done, refused } from '../envelopes';
import type { Services } from '../services';
import { md5, requireApikey, type Sessions } from '../sessions';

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

const CAPTCHA = '8888';
const SMS_CODE = '1234';

export function addSignIn({ hesper, ostrel }: Services, accounts: Account[], sessions: Sessions) {
  const shownCaptchas = new Set<string>();
  const codesSentTo = new Set<string>();
  const isCaptcha = (key = '', code = '') => shownCaptchas.has(key) && code === CAPTCHA;

  ostrel.get('/api/ostrel/sso/v1/generateCaptcha', c => {
    const key = c.req.query('captchaKey');
    if (!key) return c.json(refused('缺少参数 captchaKey'), 400);
    shownCaptchas.add(key);
    return c.body(captchaPicture(key), 200, { 'Content-Type': 'image/png', 'Cache-Control': 'no-store' });
  });

  ostrel.get('/api/ostrel/sso/v1/web/mobileSmsCode', requireApikey, c => {
    const { phoneNumber = '', captchaKey, captchaCode } = c.req.query();
    if (!isCaptcha(captchaKey, captchaCode)) return c.json({ code: 500, ...refused('图形验证码错误') });
    if (!accounts.some(({ user }) => user.mobile === phoneNumber)) {
      return c.json({ code: 500, ...refused('该手机号尚未注册') });
    }
    codesSentTo.add(phoneNumber);
    return c.json({ code: 200, ...done() });
  });

  hesper.post('/api/hesper/v1/login/mobile/appLogin', requireApikey, async c => {
    const form = await c.req.json<LoginForm>();
    const result = form.loginType === 2 ? byPhone(form) : byPassword(form);
    if (typeof result === 'string') return c.json({ success: false, desc: result, data: null });
    return c.json({ success: true, desc: '登录成功', data: sessions.open(result) });
  });

  function byPassword({ loginName, password }: LoginForm) {
    if (!loginName || !password) return '请输入帐号和密码';
    const account = accounts.find(({ user, ...own }) => [own.loginName, user.mobile].includes(loginName));
    return account && md5(account.password) === password ? account : '帐号或密码错误';
  }

  function byPhone({ mobile = '', verifyCode, captchaKey, captchaCode }: LoginForm) {
    if (!isCaptcha(captchaKey, captchaCode)) return '图形验证码错误';
    if (!codesSentTo.has(mobile) || verifyCode !== SMS_CODE) return '短信验证码错误或已失效';
    return accounts.find(({ user }) => user.mobile === mobile) ?? '该手机号尚未注册';
  }
}
