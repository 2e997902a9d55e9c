/*
 * Tests how partner apps open from the workbench, including the binding of an account that some
 * need first. Before each test, a supplier signs in, the bindings are stored in `localStorage`,
 * and the workbench opens. A test that needs other bindings changes the responses and reloads the
 * page. Partner pages appear in an `iframe`, so the number of iframes tells whether one is open,
 * and the requests to `bindPath` and `jumpPath` tell how often the app has bound or opened one.
 */
import { expect, test } from './app';

const bindPath = '/api/ostrel/app/sso/open/auth/v1/appAuthBind';
const jumpPath = '/ifs/ostrel/app/client/v1/oauth/getExternalJumpUrl';

test.beforeEach(async ({ app, page }) => {
  await app.open({ as: 'supplier' });
  // Waits until the first start has stored the bound accounts. Later starts use the stored ones.
  await page.waitForFunction(() => localStorage.getItem('APP_THIRD_BIND_INFO'));
  await app.tab('工作台').click();
});

test('binds a partner app once on its web page, opens it, and removes its to-do', async ({ app, page, sandbox }) => {
  // The name includes the number, so this finds the tab only while the to-do is counted.
  const todo = page.getByRole('tab', { name: '生态应用 1' });
  await app.tab('消息').click();
  await expect(todo).toBeVisible();
  await app.tab('工作台').click();
  const partner = page.frameLocator('iframe');
  // The workbench can show the same app in more than one group, and a click needs a single match.
  const finance = page.getByRole('button', { name: '供应链金融' }).last();
  await finance.click();
  await partner.getByRole('button', { name: '同意并绑定' }).click();
  await expect(partner.getByText('已使用Vantrelo账号登录')).toBeVisible();
  await expect(page.getByRole('heading', { name: '供应链金融' })).toBeVisible();
  // The consent and the app that follows it share one `iframe`; no second one may be added.
  await expect(page.locator('iframe')).toHaveCount(1);

  await partner.getByRole('button', { name: '返回应用' }).click();
  await expect(page.locator('iframe')).toHaveCount(0);
  // The second opening has to skip the consent. That gives two requests for a URL, but a single
  // one for the binding.
  await finance.click();
  await expect(partner.getByText('已使用Vantrelo账号登录')).toBeVisible();
  const [binding, ...further] = await sandbox.getRequests(bindPath);
  expect(binding.query.appKey).toBe('finance');
  expect(further).toEqual([]);
  expect(await sandbox.getRequests(jumpPath)).toHaveLength(2);

  await app.phone('back');
  await app.tab('消息').click();
  // This name matches with or without a number, so only the next check proves that the number is
  // gone.
  await expect(page.getByRole('tab', { name: '生态应用' })).toBeVisible();
  await expect(todo).toHaveCount(0);
});

test('opens a bound partner app directly, and a mini-program in WeChat', async ({ app, page, sandbox }) => {
  await page.getByRole('button', { name: '电子保函' }).last().click();
  await expect(page.frameLocator('iframe').getByText('已使用Vantrelo账号登录')).toBeVisible();
  await app.phone('back');

  await page.getByRole('button', { name: '物流协同' }).last().click();
  // A mini-program opens outside the page, so the test looks for the call to the phone instead. It
  // polls, as the call can come some time after the click.
  await expect
    .poll(app.phoneCalls)
    .toContainEqual(expect.objectContaining({ module: 'wechat', operation: 'launchMiniProgram' }));
  expect(await sandbox.getRequests(bindPath)).toEqual([]);
});

test('loads missing bindings when a partner app is opened, and uses the bound one of two', async ({
  app,
  page,
  sandbox,
}) => {
  const bindings = '/ifs/ostrel/app/client/v1/oauth/getPortalAppAuth';
  const linkUrl = `${sandbox.origin}/pages/partner.html`;
  const shortcuts = [{ id: 1, code: 'guarantee', name: '电子保函', enable: true, ticketFlag: true, linkUrl, type: '' }];
  const allShortcuts = [{ shortcutCatCode: 'finance', shortcutCatName: '金融服务', shortcuts }];
  const lists = { success: true, data: { myShortcuts: [], allShortcuts } };
  await sandbox.overrideResponse({ path: '/api/quarn/v1/mobile/shortcut/getShortcutList', body: lists });
  // The request has to fail as well as the stored copy be gone, or the app could still find its
  // bindings.
  await sandbox.overrideResponse({ path: bindings, status: 500 });
  await page.evaluate(() => localStorage.removeItem('APP_THIRD_BIND_INFO'));
  await page.reload();
  await app.tab('工作台').click();
  const guarantee = page.getByRole('button', { name: '电子保函' });
  await guarantee.click();
  await expect(page.getByText('系统错误')).toBeVisible();

  // Two entries with the same key, of which only the second is bound. An app that took the first
  // would not get to the signed-in partner page.
  const data = [false, true].map(isBind => ({ innerAppKey: 'guarantee', isBind, appBoundUrl: 'about:blank' }));
  await sandbox.overrideResponse({ path: bindings, body: { success: true, data } });
  await guarantee.click();
  await expect(page.frameLocator('iframe').getByText('已使用Vantrelo账号登录')).toBeVisible();
});

test('shows an error for a partner app without a URL', async ({ app, page, sandbox }) => {
  await sandbox.overrideResponse({
    path: '/ifs/ostrel/app/client/v1/oauth/getPortalAppAuth',
    body: { success: true, data: [] },
  });
  await page.reload();
  // Waits until the empty list has replaced the bindings stored before the test, as the app could
  // otherwise still use those.
  await page.waitForFunction(() => localStorage.getItem('APP_THIRD_BIND_INFO') === '[]');
  await app.tab('工作台').click();
  await page.getByRole('button', { name: '建材商城' }).last().click();
  await expect(page.getByText('跳转链接为空')).toBeVisible();
  await expect(page.locator('iframe')).toHaveCount(0);
});

test('requests the URL of a partner app only once, and does not open it after the user has left', async ({
  app,
  page,
  sandbox,
}) => {
  const guarantee = page.getByRole('button', { name: '电子保函' }).last();
  await sandbox.pauseResponse({ path: jumpPath });
  // Both clicks arrive while the answer to the first is held, so the second one finds a request in
  // progress.
  await guarantee.dblclick();
  await sandbox.resumeResponses();
  await expect(page.frameLocator('iframe').getByText('已使用Vantrelo账号登录')).toBeVisible();
  expect(await sandbox.getRequests(jumpPath)).toHaveLength(1);
  await app.phone('back');

  // Leaves the workbench while the request to `path` is held, releases the answer, and then opens
  // a bound app. If the late answer still opened its page, there would be two iframes instead of
  // one.
  const leaveWhile = async (path: string) => {
    // The wait starts before the answer is released, so the answer can't be missed.
    const answer = page.waitForResponse(response => response.url().includes(path));
    await app.tab('消息').click();
    await sandbox.resumeResponses();
    await answer;
    // The next partner app opens without the one that the user has left.
    await app.tab('工作台').click();
    await guarantee.click();
    await expect(page.frameLocator('iframe').getByText('已使用Vantrelo账号登录')).toBeVisible();
    await expect(page.locator('iframe')).toHaveCount(1);
    await app.phone('back');
  };
  await sandbox.pauseResponse({ path: jumpPath });
  await guarantee.click();
  await leaveWhile(jumpPath);

  // The same check for a binding: here the user leaves after agreeing, but before the answer
  // arrives.
  await sandbox.pauseResponse({ path: bindPath });
  await page.getByRole('button', { name: '供应链金融' }).last().click();
  await page.frameLocator('iframe').getByRole('button', { name: '同意并绑定' }).click();
  await leaveWhile(bindPath);
});
