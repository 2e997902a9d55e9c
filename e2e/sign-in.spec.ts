/*
 * Covers the way into the app: the privacy terms, login by account or by phone, and recovery from
 * failed attempts. Each failure is provoked by wrong input, a lost connection or an override that
 * is used once, so the next attempt on the same form can succeed. The recorded requests show what
 * was sent and, before consent, that nothing was.
 */
import { expect, test } from './app';

const loginPath = '/api/hesper/v1/login/mobile/appLogin';

test('signs in with an account after the terms were accepted, and stays signed in', async ({ app, page, sandbox }) => {
  await app.open({ termsAccepted: false });
  await expect(page.getByText('用户服务协议和隐私政策概要')).toBeVisible();
  // No request at all may leave the app before the terms are accepted.
  expect(await sandbox.getRequests()).toEqual([]);

  await page.getByText('同意', { exact: true }).click();
  const login = page.getByRole('button', { name: '登录', exact: true });
  // The spaces must be trimmed: the request further down carries 'supplier'.
  await page.getByPlaceholder('请输入帐号/手机号').fill(' supplier ');
  // Enter moves the focus to the password field, which is why the password is typed without
  // choosing a field first.
  await page.keyboard.press('Enter');
  await expect(page.getByPlaceholder('请输入密码')).toBeFocused();
  await page.keyboard.type('Abc12345');
  await login.click();
  await expect(page.getByText('请阅读并同意《Vantrelo用户服务协议》、《隐私政策》')).toBeVisible();
  expect(await sandbox.getRequests(loginPath)).toHaveLength(0);

  await page.getByRole('checkbox').click();
  await login.click();
  // Force skips Playwright's check that the button can be clicked, so the second click is sent
  // even if the button is disabled or covered. It must not cause a second login request.
  await login.click({ force: true });
  // Waiting for the tabs ensures that the login is over before its requests are counted.
  for (const name of ['首页', '消息', '工作台', '我的']) await expect(app.tab(name)).toBeVisible();
  const requests = await sandbox.getRequests(loginPath);
  expect(requests).toHaveLength(1);
  expect(requests[0].body).toMatchObject({ loginType: 1, loginName: 'supplier', agreementFlag: 2 });

  await page.reload();
  await expect(app.tab('首页')).toBeVisible();
});

test('closes the app when the privacy terms are declined, and asks again at the next start', async ({ app, page }) => {
  await app.open({ termsAccepted: false });
  await page.getByText('拒绝').click();
  await expect(page.getByText('用户服务协议和隐私政策概要')).toBeHidden();
  // Reloading stands for the next start. Declining must not be remembered as an answer.
  await page.reload();
  await expect(page.getByText('用户服务协议和隐私政策概要')).toBeVisible();
});

test('signs in by phone after validating the number, the captcha and the SMS code', async ({ app, page, sandbox }) => {
  // The first captcha picture fails, which brings up the control to load a new one. It vanishes
  // once the picture is there.
  await sandbox.overrideResponse({ path: '/api/ostrel/sso/v1/generateCaptcha', times: 1, status: 500 });
  await app.open();
  await page.getByText('手机号登录').click();
  const newPicture = page.getByText('刷新', { exact: true });
  await newPicture.click();
  await expect(newPicture).toBeHidden();
  const phone = page.getByPlaceholder('请输入手机号');
  const captcha = page.getByPlaceholder('请输入图形验证码');
  const getCode = page.getByRole('button', { name: '获取验证码' });

  // This number has eleven digits like the valid one below, so the check must look at the leading
  // digits too.
  await phone.fill('12800000001');
  await expect(page.getByText('请输入正确的手机号码')).toBeVisible();
  await phone.fill('13800000001');
  await expect(page.getByText('请输入正确的手机号码')).toBeHidden();

  await getCode.click();
  await expect(page.getByText('请先输入图形验证码')).toBeVisible();
  await captcha.fill('1111');
  await getCode.click();
  await expect(page.getByText('图形验证码错误')).toBeVisible();
  // A rejected captcha is cleared, so the next attempt needs a new entry.
  await expect(captcha).toHaveValue('');
  await captcha.fill('8888');
  // This single refusal leaves the captcha in place: the next click works without filling it in
  // again.
  await sandbox.overrideResponse({ path: '/api/ostrel/sso/v1/web/mobileSmsCode', times: 1, status: 403 });
  await getCode.click();
  await expect(page.getByText('系统错误')).toBeVisible();
  await getCode.click();
  // Matches 50 to 59, so the countdown has to be seen shortly after it starts.
  await expect(page.getByText(/5\d秒后重新发送/)).toBeVisible();
  // Switching between the forms must not lose the countdown. The later pattern accepts any number,
  // since time has passed.
  await page.getByText('账号登录').click();
  await page.getByText('手机号登录').click();
  await expect(page.getByText(/\d秒后重新发送/)).toBeVisible();

  await page.getByPlaceholder('请输入验证码').fill('9999');
  await page.getByRole('checkbox').click();
  const login = page.getByRole('button', { name: '登录', exact: true });
  await login.click();
  await expect(page.getByText('短信验证码错误或已失效')).toBeVisible();
  await page.getByPlaceholder('请输入验证码').fill('1234');
  await login.click();
  await expect(app.tab('首页')).toBeVisible();
});

test('shows why a login failed, and allows another attempt', async ({ app, page, sandbox }) => {
  await app.open();
  await page.getByPlaceholder('请输入帐号/手机号').fill('supplier');
  await page.getByPlaceholder('请输入密码').fill('Abc12345');
  await page.getByRole('checkbox').click();
  const login = page.getByRole('button', { name: '登录', exact: true });

  // The form is filled in once above, and the attempts that follow just click, so each failure has
  // to leave the input intact.
  await page.context().setOffline(true);
  await login.click();
  await expect(page.getByText('网络错误')).toBeVisible();
  await page.context().setOffline(false);

  // A failure without a description gives the general message, while the next one shows the text
  // sent by the server.
  await sandbox.overrideResponse({ path: loginPath, times: 1, status: 500 });
  await login.click();
  await expect(page.getByText('系统错误')).toBeVisible();
  await sandbox.overrideResponse({ path: loginPath, times: 1, status: 403, body: { desc: '该帐号已停用' } });
  await login.click();
  await expect(page.getByText('该帐号已停用')).toBeVisible();

  await login.click();
  await expect(app.tab('首页')).toBeVisible();
});

test('keeps the login form filled in if the new sign-in expires immediately', async ({ app, page, sandbox }) => {
  // The login itself succeeds, but loading the user right after it is refused once.
  await sandbox.overrideResponse({ path: '/ifs/ostrel/app/client/v1/user/currentUser', times: 1, status: 401 });
  await app.open();
  await app.signIn();
  await expect(page.getByText('登录信息已过期')).toBeVisible();
  // The message has to disappear before the next attempt, so that it belongs to the first one.
  await expect(page.getByText('登录信息已过期')).toBeHidden();
  // Nothing is typed again: the account, the password and the accepted terms must all have been
  // kept.
  await page.getByRole('button', { name: '登录', exact: true }).click();
  await expect(app.tab('首页')).toBeVisible();
});
