/*
 * Drives the account screens of the app: profile fields, identity verification, sign-out, account
 * deletion, billing data, e-mail binding, privacy settings and the update check. Each test signs
 * in as a sandbox account, starts from the 我的 tab, and changes the answers of the sandbox where it
 * needs a failure or a late response. The place of such an override between the taps decides which
 * request it hits. The tests of a worker share one sandbox, which the `app` fixture resets before
 * each of them.
 */
import type { Page } from '@playwright/test';
import { createScreenLink } from '../sandbox/commands';
import { expect, test } from './app';

const user = '/ifs/ostrel/app/client/v1/user';
const company = '/ifs/ostrel/app/client/v1/company';

/**
 * A string matches any part of the button's name. Tests pass a pattern with ^ where the label has
 * to come first: /^昵称/ finds the row that reads 昵称 恒泽建材陈工.
 */
const row = (page: Page, name: string | RegExp) => page.getByRole('button', { name });
const confirm = (page: Page) => page.getByRole('button', { name: '确定' });

test('reloads user data on the profile tab after it failed to load at sign-in', async ({ app, page, sandbox }) => {
  const rights = '/ifs/ostrel/app/client/v1/resource/getUserReskeyList';
  // Set before the app opens, so that both requests already fail at sign-in. Neither override has
  // a `times` limit, so a retry can succeed only after `clearOverrides`.
  for (const path of [`${user}/currentUser`, rights]) await sandbox.overrideResponse({ path, status: 500 });
  await app.open({ as: 'supplier' });
  await app.tab('我的').click();
  // Takes one button if several match, because a click on a locator with several matches throws.
  const retry = page.getByRole('button', { name: '重试一下' }).last();
  await expect(retry).toBeVisible();
  // 暂未设置 marks a value that is not set. Showing it here would present a failed load as empty data.
  await expect(page.getByText('暂未设置')).toBeHidden();

  await sandbox.clearOverrides();
  await retry.click();
  await expect(row(page, /^手机号/)).toBeVisible();
  await expect(row(page, /^成员管理/)).toBeVisible();
});

test('saves a valid nickname only once despite repeated taps, and shows it immediately', async ({ app, page }) => {
  await app.open({ as: 'supplier' });
  await app.tab('我的').click();
  await page.getByText('姓名：陈立新').click();
  await row(page, /^昵称/).click();
  const nickname = page.getByPlaceholder('请输入昵称');
  // These four characters are rejected with a message, while the six of the next input are
  // accepted.
  await nickname.fill('恒泽陈工');
  await confirm(page).click();
  await expect(page.getByText('请输入正确的信息')).toBeVisible();

  await nickname.fill('恒泽建材陈工');
  for (let press = 0; press < 3; press++) await confirm(page).click();
  await expect(page.getByText('修改成功')).toBeVisible();
  await expect(row(page, '昵称 恒泽建材陈工')).toBeVisible();
  // The app binds the account to the push service again after each change of the user data.
  const bound = async () => JSON.stringify(await app.phoneCalls()).split('"accountName":"500201"').length - 1;
  // Splitting a text with two occurrences gives three parts, and minus one makes two. More than
  // one therefore means that the account was bound again after the first time.
  await expect.poll(bound).toBeGreaterThan(1);
  const saves = async () => (await app.sandbox.getRequests(`${user}/updateBaseInfo`)).map(({ body }) => body);
  // Comparing the whole list checks two things: only one request was sent, and it carried nothing
  // but the nickname.
  expect(await saves()).toEqual([{ nickName: '恒泽建材陈工' }]);
});

test('saves a valid QQ number even if the user leaves the screen right after confirming', async ({ app, page }) => {
  await app.open({ as: 'supplier' });
  await app.tab('我的').click();
  await page.getByText('姓名：陈立新').click();
  await row(page, /^QQ/).click();
  await page.getByPlaceholder('请输入QQ').fill('1000x');
  // The error appears while the input is being edited, before 确定 is pressed.
  await expect(page.getByText('输入格式错误')).toBeVisible();
  await page.getByPlaceholder('请输入QQ').fill('20000002');
  await confirm(page).click();
  // Goes back without waiting for the result, so the save may complete after its field is gone.
  await app.phone('back');
  await expect(row(page, 'QQ 20000002')).toBeVisible();
  // If the completed save also went back, it would close the profile screen, which is on top by
  // now.
  await expect(page.getByRole('heading', { name: '基本信息' })).toBeVisible();
});

test('saves a profile change before the user can sign out', async ({ app, page }) => {
  await app.open({ as: 'supplier' });
  await app.tab('我的').click();
  await page.getByText('姓名：陈立新').click();
  await row(page, /^职位/).click();
  await page.getByPlaceholder('请输入职位').fill('总经理');
  await confirm(page).click();
  // Only the number of names matters: two presses, each leaving the screen that is named.
  for (const _ of ['职位', '基本信息']) await app.phone('back');
  // Taps sign-out without waiting for the save, so the message below shows that the change got
  // through anyway.
  await page.getByText('退出登录').click();
  await expect(page.getByText('修改成功')).toBeVisible();
});

test('keeps an edited job title when the same field is opened from a second profile screen', async ({ app, page }) => {
  await app.open({ as: 'buyer' });
  await app.tab('我的').click();
  await page.getByText('姓名：刘思远').click();
  const job = page.getByPlaceholder('请输入职位');
  await row(page, /^职位/).click();
  await job.fill('商务经理');
  // The link opens a second profile screen above the field. Finders of `page` match only visible
  // elements, so `job` stands for whichever input is on top.
  await app.phone('tapNotification', createScreenLink('ModifyAccontBaseInfoScreen'));
  await row(page, /^职位/).click();
  // The second field starts with the stored title, not with the unsaved 商务经理. Two back presses
  // then lead to the first field, which must still hold that text.
  await expect(job).toHaveValue('物资采购主管');
  await app.phone('back');
  await app.phone('back');
  await expect(job).toHaveValue('商务经理');
});

test('reports a profile change as saved when only the reload fails', async ({ app, page, sandbox }) => {
  await app.open({ as: 'supplier' });
  await app.tab('我的').click();
  await page.getByText('姓名：陈立新').click();
  await row(page, /^职位/).click();
  await page.getByPlaceholder('请输入职位').fill('总经理');
  // Set after the sign-in has loaded the user data, so it hits the reload that follows the save.
  // The save itself is not overridden.
  await sandbox.overrideResponse({ path: `${user}/currentUser`, status: 500 });
  await confirm(page).click();
  await expect(page.getByText('修改成功')).toBeVisible();
});

test('shows the error message of the service when a nickname could not be saved', async ({ app, page, sandbox }) => {
  await app.open({ as: 'supplier' });
  await app.tab('我的').click();
  await page.getByText('姓名：陈立新').click();
  await row(page, /^昵称/).click();
  await page.getByPlaceholder('请输入昵称').fill('思远思远思远');
  // The failure is reported in the body by `success: false`. The app puts the message directly
  // behind its own 修改失败.
  await sandbox.overrideResponse({
    path: `${user}/updateBaseInfo`,
    body: { success: false, message: '该昵称已被使用' },
  });
  await confirm(page).click();
  await expect(page.getByText('修改失败该昵称已被使用')).toBeVisible();
  await expect(page.getByRole('heading', { name: '基本信息' })).toBeVisible();
});

test('changes nothing when the user goes back from the identity verification', async ({ app, page }) => {
  // The test needs an account whose identity is not verified yet, which the 未实名 on the profile tab
  // of supplier2 shows.
  await app.open({ as: 'supplier2' });
  await app.tab('我的').click();
  await page.getByText('未实名').click();
  // The row contains both the name and the verification state, so one locator serves for the tap
  // and for the final check.
  const name = row(page, /^姓名 周晓岚/);
  const methods = page.getByText('仅支持大陆人士');
  await name.click();
  await expect(methods).toBeVisible();
  await app.phone('back');
  await expect(methods).toBeHidden();
  await expect(name).toContainText('未实名');
});

test('reports a successful identity verification when only the reload fails', async ({ app, page, sandbox }) => {
  await app.open({ as: 'supplier2' });
  await app.tab('我的').click();
  await page.getByText('未实名').click();
  await row(page, /^姓名 周晓岚/).click();
  await page.getByText('仅支持大陆人士').click();
  await page.getByPlaceholder('请填写身份证上的姓名').fill('周晓岚');
  await page.getByPlaceholder('请填写居民身份证号码').fill('51010419920317452X');
  await page.getByText('下一步').click();
  await page.getByRole('checkbox').click();
  // Set just before the last step, so that the verification succeeds and only the reload of the
  // user data after it fails.
  await sandbox.overrideResponse({ path: `${user}/currentUser`, status: 500 });
  await page.getByText('开始认证').click();
  await expect(page.getByText('实名认证成功')).toBeVisible();
  await app.phone('back');
  await expect(app.tab('我的')).toBeVisible();
});

test('signs out without a way back, and deletes downloaded documents', async ({ app, page }) => {
  await app.open({ as: 'buyer' });
  await expect(app.tab('我的')).toBeVisible();
  // Looks at PDF files only, so that other stored files don't change the count.
  const listDocuments = async () => (await app.listStoredFiles()).filter(path => path.endsWith('.pdf'));
  await app.phone('link', createScreenLink('CreditScoreMiniApp', { screen: 'OMBRISKHomeScreen' }));
  await page.getByText('分供方评价操作手册（采购方）').click();
  await expect.poll(listDocuments).toHaveLength(1);
  await app.phone('back');
  await app.phone('back');
  await app.tab('我的').click();
  // The second click of the pair arrives when the sign-out may already be running.
  await page.getByText('退出登录').dblclick();
  await expect(page.getByPlaceholder('请输入密码')).toBeVisible();
  await app.phone('back');
  await expect(page.getByPlaceholder('请输入密码')).toBeVisible();
  // Polls, because the deletion may finish after the login screen has appeared.
  await expect.poll(listDocuments).toEqual([]);
  // A reload starts the app from its stored entries. The login screen shows that no usable token
  // is left among them.
  await page.reload();
  await expect(page.getByPlaceholder('请输入密码')).toBeVisible();
});

test("deletes a member's account permanently, but not that of an administrator", async ({ app, page, sandbox }) => {
  // `app.open` overwrites the stored token with that of the given account, so the test can switch
  // accounts without signing out.
  const open = async (name: 'supplier' | 'supplier2') => {
    await app.open({ as: name });
    await app.tab('我的').click();
    await page.getByText('姓名：').click();
    await page.getByText('注销账号').click();
  };
  await open('supplier');
  await expect(page.getByText('您是企业管理员，不能直接注销账号！')).toBeVisible();
  await expect(page.getByText('确认注销', { exact: true })).toBeHidden();

  await open('supplier2');
  // Refuses only the first attempt. The second one gets the sandbox's own answer and deletes the
  // account.
  await sandbox.overrideResponse({
    path: `${user}/close`,
    times: 1,
    body: { success: false, message: '您还有未完成的投标' },
  });
  await page.getByText('确认注销', { exact: true }).click();
  await expect(page.getByText('您还有未完成的投标')).toBeVisible();
  await page.getByText('注销账号').click();
  await page.getByText('确认注销', { exact: true }).click();
  await expect(page.getByText('注销成功!')).toBeVisible();

  // Fills in the login screen that is open after the deletion. The name and password that worked
  // before must now be refused.
  await app.signIn('supplier2');
  await expect(page.getByText('账号或密码错误')).toBeVisible();
});

test('saves a valid billing phone number, and keeps an invalid one in the field', async ({ app, page }) => {
  await app.open({ as: 'supplier' });
  await app.tab('我的').click();
  await page.getByText('开票信息').click();
  await page.getByText('编辑', { exact: true }).click();
  const phone = page.getByPlaceholder('请输入座机电话');
  await expect(phone).toHaveValue('027-87950128');
  await phone.fill('027-8795转8');
  await confirm(page).click();
  await expect(page.getByText('电话只能由数字、“-”组成', { exact: true })).toBeVisible();
  await expect(phone).toHaveValue('027-8795转8');
  await phone.fill('027-87950129');
  await confirm(page).click();
  await expect(page.getByText('修改电话成功')).toBeVisible();
  // The patterns leave room for further text beside a label: before and after the street for 地址,
  // but only after the number for 电话.
  await app.expectValues({
    企业名称: '湖北恒泽建材有限公司',
    纳税人识别号: '91420100MA4KX58001',
    地址: /大桥新区文化大道128号/,
    电话: /^027-87950129/,
    开户行: '中国建设银行股份有限公司武汉江夏支行',
    开户账号: '4205 0157 6200 0000 0128',
  });
});

test('shows the billing phone number as stored by the service', async ({ app, page, sandbox }) => {
  await app.open({ as: 'supplier' });
  await app.tab('我的').click();
  await page.getByText('开票信息').click();
  await page.getByText('编辑', { exact: true }).click();
  await page.getByPlaceholder('请输入座机电话').fill('02787950130');
  // The stored form differs from the typed 02787950130, so the hyphen on the screen can only come
  // from the reloaded data. The override is set after the edit screen has loaded its own values.
  const storedData = { success: true, data: { billPhone: '027-87950130' } };
  await sandbox.overrideResponse({ path: `${company}/getInvocingInfo`, body: storedData });
  await confirm(page).click();
  await expect(page.getByText('027-87950130')).toBeVisible();
});

test('reloads billing data after an error, and hides the edit button from other members', async ({
  app,
  page,
  sandbox,
}) => {
  // Fails the first billing request only, so that the retry succeeds.
  await sandbox.overrideResponse({ path: `${company}/getInvocingInfo`, times: 1, status: 500 });
  await app.open({ as: 'supplier2' });
  await app.tab('我的').click();
  await page.getByText('开票信息').click();
  await page.getByRole('button', { name: /重试|重新/ }).click();
  // The retry has succeeded, so these five placeholders stand for values that are not set, not for
  // a failed load.
  await expect(page.getByText('暂未设置')).toHaveCount(5);
  await expect(page.getByText('编辑', { exact: true })).toBeHidden();
});

test('binds an e-mail address, and ignores a late check of an earlier input', async ({ app, page, sandbox }) => {
  await app.open({ as: 'supplier2' });
  await app.tab('我的').click();
  await row(page, '常用邮箱 待绑定').click();
  const email = page.getByPlaceholder('请输入邮箱地址');
  const bind = page.getByRole('button', { name: '确认绑定' });
  await email.fill('chenlixin@hengze.example');
  await expect(page.getByText('邮箱已存在')).toBeVisible();

  // Holds back the first check and makes it report that the address exists. The check of the
  // complete address is the second one and gets the sandbox's own answer.
  await sandbox.pauseResponse({ path: `${user}/checkUserFieldExisted`, times: 1, body: { success: true, data: true } });
  // Recognises a response by the end of the address in its request. The closing quote tells the
  // two inputs apart, since `exampl"` does not occur in `example"`. Requests without a body don't
  // match.
  const waitForCheck = (end: string) =>
    page.waitForResponse(response => response.request().postData()?.includes(`${end}"`) ?? false);
  // Both waits start before the input, because `waitForResponse` misses responses that arrived
  // before it was called.
  const lateCheck = waitForCheck('exampl');
  const check = waitForCheck('example');
  await email.fill('zhou@ruiling.exampl');
  await email.fill('zhou@ruiling.example');
  // The newer check has to finish before the held one is released. In the other order, its result
  // would simply replace the outdated one, and the test would prove nothing.
  await check;
  await sandbox.resumeResponses();
  await lateCheck;

  // The address has passed its check, but the button stays disabled until a password is entered.
  await expect(bind).toBeDisabled();
  await page.getByPlaceholder('请输入账号的登录密码').fill('Abc123456');
  await bind.click();
  await expect(page.getByText('登录密码错误')).toBeVisible();
  await expect(page.getByText('邮箱已存在')).toBeHidden();
  await page.getByPlaceholder('请输入账号的登录密码').fill('Abc12345');
  await bind.click();
  await expect(page.getByText('绑定成功')).toBeVisible();
  await expect(page.getByText('退出登录')).toBeVisible();
  // A string has to equal the whole text of the row, so 待绑定 must be gone.
  await expect(row(page, '常用邮箱')).toHaveText('常用邮箱');
});

test('keeps the privacy settings, and opens the notification settings of the phone and the privacy policy', async ({
  app,
  page,
}) => {
  await app.open({ as: 'supplier' });
  await app.tab('我的').click();
  await page.getByText('隐私设置').click();
  const recommends = page.getByRole('switch');
  await expect(recommends).not.toBeChecked();
  await recommends.click();
  await page.getByText('系统通知设置').click();
  // The notification settings belong to the phone, not to the app, so the test looks for the
  // recorded call instead of a screen.
  expect(await app.phoneCalls()).toContainEqual({ module: 'settings', operation: 'appNotificationSettings', args: [] });
  await app.phone('back');
  await page.getByText('隐私设置').click();
  // The screen was left and opened again, so the switch now shows a setting that was kept.
  await expect(recommends).toBeChecked();
  await page.getByText('隐私协议').click();
  await expect(page.getByRole('heading', { name: '隐私政策' })).toBeVisible();
  await app.phone('back');
  await app.phone('back');
});

test('shows the result of each check for a newer version', async ({ app, page, sandbox }) => {
  await app.open({ as: 'supplier' });
  await app.tab('我的').click();
  await page.getByText('关于我们').click();
  const newest = page.getByText('当前已是最新版本');
  for (let check = 0; check < 2; check++) {
    await page.getByText('检查更新').click();
    await expect(newest).toBeVisible();
    // The message has to disappear between the rounds. Otherwise the second round could pass with
    // the message of the first.
    await expect(newest).toBeHidden();
  }
  await sandbox.overrideResponse({
    path: '/api/v1/project-versions/check-update',
    body: { success: false, message: '服务维护中' },
  });
  await page.getByText('检查更新').click();
  await expect(page.getByText('服务维护中')).toBeVisible();
});
