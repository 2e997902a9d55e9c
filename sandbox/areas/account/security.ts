/*
 * Changes a user's phone number or password, each confirmed by a code sent by SMS. A code is
 * requested for a purpose and a phone number, checked against the same pair, and deleted only once
 * the change goes through. A failed attempt therefore leaves these endpoints' code in place for
 * another try.
 */
import type { Account } from '../../accounts';
import { failure, success } from '../../envelopes';
import type { Services } from '../../services';
import type { Verification } from '../../verification';

const user = '/ifs/ostrel/app/client/v1/user';
const common = '/ifs/ostrel/app/common/v1';
const WRONG_CODE = '短信验证码错误或已失效';

type MobileForm = { newMobile?: string; smsCode?: string; password?: string; userId?: number };
type PasswordForm = { smsCode?: string; newPassword?: string };

/** Adds the endpoints for changing an account's phone number and password. */
export function addSecurityRoutes({ ucenter }: Services, accounts: Account[], verification: Verification) {
  // The user's own present number counts as taken too, so changing to the same number is refused.
  const isTaken = (mobile?: string) => accounts.some(({ user }) => user.mobile === mobile);

  ucenter.post(`${common}/captcha/verifyCaptchaCode`, async c => {
    const { captchaKey, captchaCode } = await c.req.json<{ captchaKey?: string; captchaCode?: string }>();
    return c.json(verification.isCaptchaSolved(captchaKey, captchaCode) ? success(true) : failure('图形验证码错误'));
  });

  for (const purpose of ['passwordChange', 'oauthBind']) {
    ucenter.get(`${common}/smsCode/${purpose}`, c => {
      // Codes for these purposes go only to the number the account already has. For mobileChange
      // below it is the other way round, and the number must not belong to any account.
      const isOwn = c.req.query('phoneNumber') === c.var.account.user.mobile;
      return c.json(verification.sendCode(purpose, c.req.query(), !isOwn && '手机号与账号不一致') ?? success(true));
    });
  }

  ucenter.get(`${common}/smsCode/mobileChange`, c => {
    const query = c.req.query();
    const error = verification.sendCode('mobileChange', query, isTaken(query.phoneNumber) && '手机号已存在');
    return c.json(error ?? success(true));
  });

  ucenter.post(`${user}/checkMobile/exist`, async c => {
    const { mobile } = await c.req.json<{ mobile?: string }>();
    return c.json(mobile ? success(isTaken(mobile)) : failure('参数错误'));
  });

  ucenter.post(`${user}/updateMobile`, async c => {
    const { newMobile = '', smsCode, password, userId } = await c.req.json<MobileForm>();
    const { account } = c.var;
    // The id has to arrive as a number here, because the comparison is strict. The email form
    // sends the same id as a string.
    if (userId !== account.user.id) return c.json(failure('参数错误'));
    if (isTaken(newMobile)) return c.json(failure('手机号已存在'));
    // The code was sent to the new number, so it is looked up under that one and proves that the
    // user can receive messages there.
    if (!verification.isCodeValid('mobileChange', newMobile, smsCode)) return c.json(failure(WRONG_CODE));
    if (password !== account.password) return c.json(failure('登录密码错误'));
    // Deleting the code keeps it from being used for a second change.
    verification.deleteCode('mobileChange', newMobile);
    account.user.mobile = newMobile;
    return c.json(success());
  });

  ucenter.post(`${user}/verifySmsCode`, async c => {
    const { smsCode } = await c.req.json<{ smsCode?: string }>();
    // The code is checked without being deleted, because updatePassword checks the same one again
    // when the new password arrives.
    const isRight = verification.isCodeValid('passwordChange', c.var.account.user.mobile, smsCode);
    return c.json(isRight ? success(true) : failure(WRONG_CODE));
  });

  ucenter.post(`${user}/updatePassword`, async c => {
    const { smsCode, newPassword = '' } = await c.req.json<PasswordForm>();
    const { account } = c.var;
    if (!verification.isCodeValid('passwordChange', account.user.mobile, smsCode)) return c.json(failure(WRONG_CODE));
    if (!/^[\da-f]{32}$/.test(newPassword)) return c.json(failure('密码格式不正确'));
    // Both values are hashes, and equal passwords give equal hashes, so they can be compared
    // directly.
    if (newPassword === account.password) return c.json(failure('新密码不能与原密码相同'));
    verification.deleteCode('passwordChange', account.user.mobile);
    account.password = newPassword;
    return c.json(success());
  });
}
