/*
 * Runs the account flows of the app in a browser: changing the phone number or password,
 * registering, and unbinding or binding partner accounts. Each test opens the app as a given user,
 * acts through the page, and uses the sandbox to fail, hold back or look up requests. An override
 * or pause has to be in place before the action that sends the request, and what was held back
 * arrives only after resumeResponses. The flows that need an SMS code share enterCode, which
 * expects a screen that already shows the captcha field.
 */
import type { Page } from '@playwright/test';
import { createScreenLink } from '../sandbox/commands';
import { type App, expect, test } from './app';

/**
 * Prefix of several requests; the tests append the last segment, such as updatePassword or
 * singleRegisterUser.
 */
const user = '/ifs/ostrel/app/client/v1/user';
const unbinding = '/ifs/ostrel/app/client/v1/oauth/unBindByAppId';
const smsCode = '/ifs/ostrel/app/common/v1/smsCode';

/**
 * Without exact, Playwright would also match buttons whose name merely contains the text.
 */
const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true });
const captcha = (page: Page) => page.getByPlaceholder('请输入图形验证码');
/**
 * Only the end of the placeholder is fixed, so the same locator works on screens that word its
 * beginning differently.
 */
const code = (page: Page) => page.getByPlaceholder(/短信验证码$/);

/** Enters the captcha, requests an SMS code and enters that as well. */
async function enterCode(page: Page) {
  // The captcha has to come first, because the app requests no SMS code without it. In the sandbox
  // 8888 passes and 1111 is refused.
  await captcha(page).fill('8888');
  await button(page, '获取验证码').click();
  // The countdown shows that the request for the code was accepted. Callers that expect a refusal
  // can't use this function, since it would wait here in vain.
  await expect(page.getByText(/秒后重新发送/)).toBeVisible();
  await code(page).fill('1234');
}

test('changes the phone number after validating each input, and signs in with the new one', async ({
  app,
  page,
  sandbox,
}) => {
  await app.open({ as: 'supplier' });
  await app.tab('我的').click();
  // Fails only the first captcha picture, so that the text for a new one appears and a single
  // click on it succeeds. It has to be set before the phone number screen opens.
  await sandbox.overrideResponse({ path: '/api/ostrel/sso/v1/generateCaptcha', times: 1, status: 500 });
  await page.getByText('手机号').click();
  const newPicture = page.getByText('刷新', { exact: true });
  await newPicture.click();
  await expect(newPicture).toBeHidden();
  const number = page.getByPlaceholder('请输入新手机号');
  const change = button(page, '确认修改');

  await number.fill('13800000003');
  await expect(page.getByText('手机号已存在')).toBeVisible();
  // The check of the next number fails, so the app shows no error for it.
  await sandbox.overrideResponse({ path: `${user}/checkMobile/exist`, times: 1, status: 500 });
  await number.fill('13900000007');
  await expect(page.getByText('手机号已存在')).toBeHidden();
  // This number has eleven digits like the others, but is refused for its form. No SMS code can be
  // requested while it stands there.
  await number.fill('12800000009');
  await expect(page.getByText('请输入正确的手机号码')).toBeVisible();
  await expect(button(page, '获取验证码')).toBeDisabled();

  // The check of the first number completes after that of the second one.
  await sandbox.pauseResponse({ path: `${user}/checkMobile/exist`, times: 1, body: { success: true, data: true } });
  // Both checks go to the same path, so they are told apart by the phone number in the request
  // body. A request without a body has null as its post data and counts as no match.
  const waitForCheck = (phone: string) =>
    page.waitForResponse(response => response.request().postData()?.includes(phone) ?? false);
  // Both waits start before the numbers are typed, since a response that arrives earlier would be
  // missed.
  const firstCheck = waitForCheck('13900000008');
  const secondCheck = waitForCheck('13900000009');
  await number.fill('13900000008');
  await number.fill('13900000009');
  // The order matters: the second check completes while the first is still held back, and then the
  // first is released. Waiting for it makes the two checks below look at the page after the late
  // answer, not before it.
  await secondCheck;
  await sandbox.resumeResponses();
  await firstCheck;
  await expect(page.getByText('请输入正确的手机号码')).toBeHidden();
  await expect(page.getByText('手机号已存在')).toBeHidden();

  await button(page, '获取验证码').click();
  await expect(page.getByText('请先输入图形验证码')).toBeVisible();
  await captcha(page).fill('1111');
  await button(page, '获取验证码').click();
  await expect(page.getByText('图形验证码错误')).toBeVisible();
  const check = '/ifs/ostrel/app/common/v1/captcha/verifyCaptchaCode';
  // The captcha 1111 is still entered, but this answer gives no reason for the failure, so a
  // general message is expected instead of the one about a wrong captcha.
  await sandbox.overrideResponse({ path: check, times: 1, body: { success: false } });
  await button(page, '获取验证码').click();
  await expect(page.getByText('验证码发送失败,请重试')).toBeVisible();
  // None of the three attempts above, without a captcha, with a wrong one and with a failed
  // verification, may lead to an SMS.
  expect(await sandbox.getRequests(`${smsCode}/mobileChange`)).toEqual([]);
  await enterCode(page);

  // The password is still empty here, which keeps the button disabled although the SMS code is
  // complete.
  await expect(change).toBeDisabled();
  await page.getByPlaceholder('请输入账号的登录密码').fill('Abc123456');
  await change.click();
  await expect(page.getByText('登录密码错误')).toBeVisible();
  await page.getByPlaceholder('请输入账号的登录密码').fill('Abc12345');
  await change.click();
  await expect(page.getByText('修改手机号成功，请重新登录')).toBeVisible();

  // The old number must no longer work. The new one is used with the password that was confirmed
  // above, which the change leaves as it was.
  await app.signIn('13800000001');
  await expect(page.getByText('账号或密码错误')).toBeVisible();
  await app.signIn('13900000009', 'Abc12345');
  await app.tab('我的').click();
  // The app shows the first three and the last four digits, so 13900000009 becomes 139****0009.
  await expect(page.getByText('139****0009')).toBeVisible();
});

test('changes the password after an SMS code, and then signs in only with the new one', async ({
  app,
  page,
  sandbox,
}) => {
  await app.open({ as: 'supplier2' });
  await app.tab('我的').click();
  await page.getByText('账号密码').click();
  await enterCode(page);
  // Replaces the valid code with a wrong one. After the refusal, 1234 is still accepted without
  // requesting another SMS.
  await code(page).fill('4321');
  await button(page, '下一步').click();
  await expect(page.getByText('短信验证码错误或已失效')).toBeVisible();
  await code(page).fill('1234');
  await button(page, '下一步').click();

  const password = page.getByPlaceholder('密码由8-20位的数字、字母及字符组成');
  const repeated = page.getByPlaceholder('再次输入密码');
  const change = button(page, '确认修改');
  // Each row holds the password, its repetition and the expected message. The first password has
  // only six characters, yet the mismatch is reported, so that check comes before the one for
  // length. The second has seven, one fewer than the minimum of eight.
  for (const [first, second, problem] of [
    ['short1', '', '两次输入的密码不一致'],
    ['short12', 'short12', '新密码长度至少8位'],
  ]) {
    await password.fill(first);
    await repeated.fill(second);
    await change.click();
    await expect(page.getByText(problem)).toBeVisible();
  }
  // Both entries were refused within the app, so no update may have been requested yet.
  expect(await sandbox.getRequests(`${user}/updatePassword`)).toEqual([]);
  await password.fill('Xyz98765');
  await repeated.fill('Xyz98765');
  await change.click();
  await expect(page.getByText('密码修改成功，请重新登录')).toBeVisible();

  await app.signIn('supplier2');
  await expect(page.getByText('账号或密码错误')).toBeVisible();
  await app.signIn('supplier2', 'Xyz98765');
  await expect(app.tab('我的')).toBeVisible();
  // Searches all recorded requests, including the update and the sign-in, because the new password
  // must not appear in them as plain text.
  expect(JSON.stringify(await sandbox.getRequests())).not.toContain('Xyz98765');
});

test('registers an account that sees no data of the previous user and can sign in again', async ({ app, page }) => {
  // The stored value belongs to the first user. It is set so that its absence after the
  // registration proves that the app removed it.
  await app.open({ as: 'supplier', stored: { KEYS_ENTERPRISE_ASSETS: '[]' } });
  await app.tab('我的').click();
  await expect(page.getByText('成员管理')).toBeVisible();
  // The link carries the target screen as URL-encoded JSON in the parameter d. It opens the
  // registration while another user is still signed in.
  await app.phone('link', `app?d=${encodeURIComponent(JSON.stringify({ name: 'RegisterScreen' }))}`);

  const register = button(page, '注册');
  await page.getByLabel('账号', { exact: true }).fill('supplier');
  await page.getByLabel('手机号', { exact: true }).fill('13800000002');
  await captcha(page).fill('8888');
  // A number in use is refused when the code is requested, so no countdown starts and enterCode
  // can't be used yet.
  await button(page, '获取验证码').click();
  await expect(page.getByText('该手机号已注册')).toBeVisible();
  await page.getByLabel('手机号', { exact: true }).fill('13700000007');
  await enterCode(page);
  await page.getByLabel('密码', { exact: true }).fill('Neu12345');
  // The repeated password is the only text field still empty, and it keeps the button disabled.
  await expect(register).toBeDisabled();
  // The repetition lacks the last digit. The missing consent is nevertheless reported first, then
  // the mismatch, and the taken account name only after both are corrected.
  await page.getByLabel('确认密码').fill('Neu1234');
  await register.click();
  await expect(page.getByText('请阅读并同意《Vantrelo用户服务协议》、《隐私政策》')).toBeVisible();
  await page.getByRole('checkbox').click();
  await register.click();
  await expect(page.getByText('两次密码输入不一致，请确认')).toBeVisible();
  await page.getByLabel('确认密码').fill('Neu12345');
  await register.click();
  await expect(page.getByText('账号已存在')).toBeVisible();
  await page.getByLabel('账号', { exact: true }).fill('xinzhanghao1');
  await register.click();
  await expect(page.getByText('注册成功')).toBeVisible();

  await app.tab('我的').click();
  await expect(page.getByText('xinzhanghao1')).toBeVisible();
  await expect(page.getByText('成员管理')).toBeHidden();
  expect(await page.evaluate(() => localStorage.getItem('KEYS_ENTERPRISE_ASSETS'))).toBeNull();
  // Going back after the registration must not lead to the completed form again.
  await app.phone('back');
  await expect(register).toBeHidden();

  await app.tab('我的').click();
  await page.getByText('退出登录').click();
  await app.signIn('13700000007', 'Neu12345');
  await expect(app.tab('我的')).toBeVisible();
});

/**
 * Fills the registration form on top of the session of a signed-in supplier, and leaves the final
 * click to the caller, who can first override or pause the response to it.
 */
async function fillRegistration(app: App) {
  const { page } = app;
  await app.open({ as: 'supplier' });
  await app.tab('我的').click();
  await app.phone('link', createScreenLink('RegisterScreen'));
  await page.getByLabel('账号', { exact: true }).fill('xinzhanghao2');
  await page.getByLabel('手机号', { exact: true }).fill('13700000008');
  await enterCode(page);
  await page.getByLabel('密码', { exact: true }).fill('Neu12345');
  await page.getByLabel('确认密码').fill('Neu12345');
  await page.getByRole('checkbox').click();
}

test('opens the login after a registration that returns no token', async ({ app, page, sandbox }) => {
  await fillRegistration(app);
  await sandbox.overrideResponse({ path: `${user}/singleRegisterUser`, body: { success: true, data: null } });
  await button(page, '注册').click();
  await expect(page.getByText('注册成功')).toBeVisible();
  await app.signIn('supplier2');
  await app.tab('我的').click();
  // This text shows that the screen has loaded, so the absence of the member management below
  // means something.
  await expect(page.getByText('账号绑定')).toBeVisible();
  await expect(page.getByText('成员管理')).toBeHidden();
});

test('keeps the current user signed in when a registration completes after its screen was left', async ({
  app,
  page,
  sandbox,
}) => {
  await fillRegistration(app);
  // Holds the answer back so that the user can leave the form before it arrives.
  await sandbox.pauseResponse({ path: `${user}/singleRegisterUser` });
  await button(page, '注册').click();
  await app.phone('back');
  // The first step back leaves the form open with its input; only the second one returns to the
  // previous screen.
  await expect(page.getByLabel('账号', { exact: true })).toHaveValue('xinzhanghao2');
  await app.phone('back');
  await expect(page.getByText('成员管理')).toBeVisible();
  await sandbox.resumeResponses();
  // The message still appears for the late answer. Once it is visible, the checks below show that
  // the answer did not switch the user.
  await expect(page.getByText('注册成功')).toBeVisible();
  await expect(page.getByText('成员管理')).toBeVisible();
  await expect(page.getByText('xinzhanghao2')).toBeHidden();
});

test('unbinds a partner account with an SMS code, and binds it again on its web page', async ({
  app,
  page,
  sandbox,
}) => {
  await app.open({ as: 'supplier' });
  await app.tab('我的').click();
  await page.getByText('账号绑定').click();
  // The name of the button continues with its status, which changes during the test, so the
  // pattern fixes only the beginning.
  const row = page.getByRole('button', { name: /^Qintara商城/ });
  await expect(row.last()).toContainText('已绑定');
  await row.last().click();
  await button(page, '获取验证码').click();
  await expect(page.getByText('请先填写图形验证码')).toBeVisible();
  // Confirming without a code just closes the dialog, and no unbinding may be requested.
  await button(page, '确定').click();
  await expect(page.getByText('解绑账号')).toBeHidden();
  expect(await sandbox.getRequests(unbinding)).toEqual([]);

  await row.last().click();
  await enterCode(page);
  await code(page).fill('4321');
  await button(page, '确定').click();
  await expect(page.getByText('短信验证码错误或已失效')).toBeVisible();
  await expect(row.last()).toContainText('已绑定');
  // The dialog starts afresh after a refusal, so the captcha has to be empty and entered again.
  await row.last().click();
  await expect(captcha(page)).toHaveValue('');
  await enterCode(page);
  // Holding the answer back leaves time to see that the button is disabled while the request is
  // running.
  await sandbox.pauseResponse({ path: unbinding });
  await button(page, '确定').click();
  await expect(button(page, '确定')).toBeDisabled();
  await sandbox.resumeResponses();
  await expect(page.getByText('解绑成功！')).toBeVisible();
  await expect(page.getByText('解绑账号')).toBeHidden();
  await expect(row.last()).toContainText('待绑定');

  await row.last().click();
  await page.frameLocator('iframe').getByRole('button', { name: '同意并绑定' }).click();
  await expect(page.locator('iframe')).toHaveCount(0);
  await expect(row.last()).toContainText('已绑定');
});

test('updates partner accounts everywhere, even if the user leaves before the response arrives', async ({
  app,
  page,
  sandbox,
}) => {
  // A frame locator is looked up anew at each use, so it can be defined before the partner page
  // opens and serves every page opened later.
  const partner = page.frameLocator('iframe');
  const bind = partner.getByRole('button', { name: '同意并绑定' });
  const entry = (name: string | RegExp) => page.getByRole('button', { name }).last();
  await app.open({ as: 'supplier' });
  await app.tab('我的').click();
  await page.getByText('账号绑定').click();
  await entry(/^电子保函/).click();
  await enterCode(page);
  // The answer arrives only after the user has left for the workbench, so the new state has to
  // reach a screen other than the one that sent the request.
  await sandbox.pauseResponse({ path: unbinding });
  await button(page, '确定').click();
  await app.phone('back');
  await app.phone('back');
  await app.tab('工作台').click();
  await sandbox.resumeResponses();
  await expect(page.getByText('解绑成功！')).toBeVisible();
  await entry('电子保函').click();
  // The partner page asks for consent again, which shows that the workbench knows of the
  // unbinding.
  await expect(bind).toBeVisible();
  await app.phone('back');

  const binding = '/api/ostrel/app/sso/open/auth/v1/appAuthBind';
  await app.tab('我的').click();
  await page.getByText('账号绑定').click();
  await entry(/^供应链金融/).click();
  await sandbox.pauseResponse({ path: binding });
  await bind.click();
  await expect(page.locator('iframe')).toHaveCount(0);
  await app.phone('back');
  await app.tab('工作台').click();
  // Loading the authorisations fails from here on, so the app can learn of the new binding only
  // from the answer that is still held back.
  await sandbox.overrideResponse({ path: '/ifs/ostrel/app/client/v1/oauth/getPortalAppAuth', status: 500 });
  const answer = page.waitForResponse(response => response.url().includes(binding));
  await sandbox.resumeResponses();
  await answer;
  await entry('供应链金融').click();
  await expect(partner.getByText('已使用Vantrelo账号登录')).toBeVisible();
});

test('shows a partner account as unbound even if the response was lost', async ({ app, page }) => {
  await app.open({ as: 'supplier' });
  await app.tab('我的').click();
  await page.getByText('账号绑定').click();
  await button(page, '电子保函 已绑定').click();
  await enterCode(page);
  // The request is carried out by route.fetch, and only then is its response dropped. The sandbox
  // has therefore unbound the account, while the app sees a network error and must still display
  // the actual state.
  await page.route(`**${unbinding}`, route => route.fetch().then(() => route.abort()));
  await button(page, '确定').click();
  await expect(page.getByText('网络错误')).toBeVisible();
  await expect(button(page, '电子保函 待绑定')).toBeVisible();
});
