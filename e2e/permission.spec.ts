/*
 * Tests the notice that a response with status 403 brings up, and the request for a role that the
 * user can send from there. Overrides produce the 403, for one request with `times: 1` or for all
 * further ones without it. A single refusal lets the same screen load normally afterwards, which
 * the tests use to leave the notice and bring it back.
 */
import { expect, test } from './app';

test('lets a user without permission request a role, and shows the notice only once', async ({ app, page }) => {
  await app.open({ as: 'supplier2' });
  await app.sandbox.overrideResponse({ path: '/api/quarn/v1/mobile/todo/pageList', status: 403 });
  await app.tab('消息').click();
  // The locator must match exactly one element, so this also fails if the notice is shown twice.
  await expect(page.getByRole('heading', { name: '对不起，您暂无权限' })).toBeVisible();

  await page.getByRole('button', { name: '选择角色' }).click();
  await page.getByPlaceholder('请输入角色名称搜索').fill('合同');
  // Waits until the search has reduced the list to one role.
  await expect(page.getByRole('checkbox')).toHaveCount(1);
  await page.getByRole('checkbox', { name: '合同管理员' }).click();
  await page.getByRole('button', { name: '确定' }).click();
  await page.getByRole('button', { name: '确认并提交审核' }).click();
  await page.getByRole('button', { name: '好的，我知道了' }).click();
  await expect(page.getByRole('heading', { name: '您的申请已提交成功' })).toBeVisible();
  const [sent] = await app.sandbox.getRequests('/ifs/ostrel/app/client/v1/user/submitUserRoleAssign');
  // Compares the whole body, so no other role and no further field may be sent.
  expect(sent.body).toEqual({ roleIds: [3003] });
});

test('confirms a role request even if the user has left its screen', async ({ app, page, sandbox }) => {
  await app.open({ as: 'supplier2' });
  await sandbox.overrideResponse({ path: '/api/quarn/v1/mobile/todo/pageList', status: 403, times: 1 });
  await app.tab('消息').click();
  await page.getByRole('button', { name: '选择角色' }).click();
  await page.getByRole('checkbox', { name: '合同管理员' }).click();
  await page.getByRole('button', { name: '确定' }).click();
  // Holds the answer until the user has left, so that the success has to be reported outside the
  // form.
  await sandbox.pauseResponse({ path: '/ifs/ostrel/app/client/v1/user/submitUserRoleAssign' });
  await page.getByRole('button', { name: '确认并提交审核' }).click();
  await page.getByRole('button', { name: '返回' }).click();
  await expect(page.getByRole('heading', { name: '对不起，您暂无权限' })).toBeHidden();
  await sandbox.resumeResponses();
  // Searched as plain text, because the notice with its heading is closed by now.
  await expect(page.getByText('您的申请已提交成功')).toBeVisible();

  // Brings the notice back once. It has to show the role already requested instead of starting
  // over.
  await sandbox.overrideResponse({ path: '/api/quarn/v1/mobile/todo/pageList', status: 403, times: 1 });
  await app.pullToRefresh();
  await expect(page.getByRole('heading', { name: '您的申请已提交成功' })).toBeVisible();
  await expect(page.getByText('合同管理员')).toBeVisible();
});

test('opens the app with a permission notice if the first request after login returns 403', async ({
  app,
  page,
  sandbox,
}) => {
  // Set before the login, so that the single refusal hits the first request for the user.
  await sandbox.overrideResponse({ path: '/ifs/ostrel/app/client/v1/user/currentUser', times: 1, status: 403 });
  // Without `as`, the app starts at the login form, which `signIn` then goes through.
  await app.open();
  await app.signIn();
  await expect(page.getByRole('heading', { name: '对不起，您暂无权限' })).toBeVisible();
  await page.getByRole('button', { name: '返回' }).click();
  await expect(app.tab('首页')).toBeVisible();
});
