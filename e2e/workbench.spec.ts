/*
 * Drives the workbench tab in a browser against a sandbox whose responses a test can replace, hold
 * back and release. Each test opens the app as one kind of user, switches to the 工作台 tab and
 * judges the result by the buttons and texts on screen, or by the request the sandbox recorded.
 * The order of calls matters: an override or pause has to be in place before the click or page
 * load that sends the request. An override with `times: 1` is used up by one request, so the next
 * one gets the normal response.
 */
import { expect, test } from './app';

const savePath = '/api/quarn/v1/mobile/shortcut/saveMyShortcuts';

// The first click on 确定 meets the failure and the second one succeeds, so the same edits are saved
// without being made again. The reload then drops the page's memory, and the counts have to hold
// without it: two 平台动态 buttons, because it was added, and one 投标管理 button, because clicking its
// first button in edit mode took that one away.
test("saves the user's own apps, and stays in edit mode if saving fails", async ({ app, page, sandbox }) => {
  await app.open({ as: 'supplier' });
  await app.tab('工作台').click();
  const save = page.getByText('确定', { exact: true });
  // One button in the app's category, and a second one after it was added to the user's own apps.
  const notices = page.getByRole('button', { name: '平台动态' });
  await expect(notices).toHaveCount(1);

  await page.getByText('设置', { exact: true }).click();
  await notices.click();
  await page.getByRole('button', { name: '投标管理' }).first().click();
  // Registered only now, right before saving, and used up by the first click below.
  await sandbox.overrideResponse({
    path: savePath,
    times: 1,
    body: { success: false, message: '保存失败，请稍后再试' },
  });
  await save.click();
  await expect(page.getByText('保存失败，请稍后再试')).toBeVisible();
  await expect(save).toBeVisible();
  await save.click();
  await expect(save).toBeHidden();
  await expect(notices).toHaveCount(2);

  await page.reload();
  await app.tab('工作台').click();
  await expect(notices).toHaveCount(2);
  await expect(page.getByRole('button', { name: '投标管理' })).toHaveCount(1);

  await page.getByRole('button', { name: '结算办理' }).click();
  await expect(page.getByText('建设中,敬请期待！')).toBeVisible();
});

// The first load fails, which leaves the app with an outdated stored list. Pressing 设置 requests
// the list again, and that response is held back to prove that editing waits for it. An edit begun
// from an empty list would send a single id, that of the app just clicked, so more than two ids
// show that the existing apps were kept.
test("loads the user's own apps before editing, because saving replaces all of them", async ({
  app,
  page,
  sandbox,
}) => {
  await sandbox.overrideResponse({ path: '/api/quarn/v1/mobile/shortcut/getShortcutList', times: 1, status: 500 });
  await app.open({ as: 'supplier', stored: { WORKBENCH_APP_LIST: '[{"shortcutCatCode":"old"}]' } });
  await app.tab('工作台').click();
  await expect(page.getByText('系统错误')).toBeVisible();
  await sandbox.pauseResponse({ path: '/api/quarn/v1/mobile/shortcut/getShortcutList' });
  await page.getByText('设置', { exact: true }).click();
  await sandbox.resumeResponses();
  await page.getByRole('button', { name: '平台动态' }).click();
  await page.getByText('确定', { exact: true }).click();
  await expect(page.getByText('设置', { exact: true })).toBeVisible();
  const [{ body }] = await sandbox.getRequests(savePath);
  expect((body as { shortcutIds: unknown[] }).shortcutIds.length).toBeGreaterThan(2);
});

// The first visit has to finish loading before the reload, because afterwards the list is held
// back while the test still needs a button to click.
test('does not start editing after the user has opened an app', async ({ app, page, sandbox }) => {
  const path = '/api/quarn/v1/mobile/shortcut/getShortcutList';
  const favourites = page.getByRole('button', { name: '我的收藏' });
  const opened = page.getByRole('heading', { name: '我的收藏' });
  await app.open({ as: 'supplier' });
  await app.tab('工作台').click();
  await expect(favourites).toBeVisible();

  await sandbox.pauseResponse({ path });
  await page.reload();
  await app.tab('工作台').click();
  await page.getByText('设置', { exact: true }).click();
  await favourites.click();
  await expect(opened).toBeVisible();
  // The wait is set up before the responses are released, otherwise a fast response could be
  // missed.
  await Promise.all([page.waitForResponse(response => response.url().endsWith(path)), sandbox.resumeResponses()]);
  await app.phone('back');
  // In edit mode this click would change the user's own apps instead of opening the page, so the
  // heading proves that the late response didn't start editing.
  await favourites.click();
  await expect(opened).toBeVisible();
});

// The save is still pending while one user signs out and another signs in. One 平台动态 button means
// only the category has it, and two would mean that the first user's edit leaked into the second
// user's list.
test('does not show apps to the next user if they were saved after sign-out', async ({ app, page, sandbox }) => {
  const notices = page.getByRole('button', { name: '平台动态' });
  await app.open({ as: 'supplier' });
  await app.tab('工作台').click();
  await page.getByText('设置', { exact: true }).click();
  await notices.click();
  await sandbox.pauseResponse({ path: savePath });
  await page.getByText('确定', { exact: true }).click();
  await app.tab('我的').click();
  await page.getByText('退出登录').click();
  await app.signIn('supplier2');
  await app.tab('工作台').click();
  await expect(notices).toHaveCount(1);
  const saved = page.waitForResponse(answer => answer.url().includes(savePath));
  await sandbox.resumeResponses();
  await saved;
  // Leaving the tab and coming back gives the late result a chance to appear before the final
  // count.
  await app.tab('我的').click();
  await app.tab('工作台').click();
  await expect(notices).toHaveCount(1);
});

test('opens the lists for purchasing staff, and hides the apps for suppliers', async ({ app, page }) => {
  await app.open({ as: 'buyer' });
  await app.tab('工作台').click();
  await page.getByRole('button', { name: '合同管理' }).last().click();
  await expect(page.getByRole('tab', { name: '审批不通过' })).toBeVisible();
  await app.phone('back');
  await expect(page.getByRole('button', { name: '审批中心' })).toBeVisible();
  // A count of zero would also pass on a page that is still empty, so the wait for 审批中心 above has
  // to come first.
  for (const name of ['投标管理', '订单管理', '不良行为'])
    await expect(page.getByRole('button', { name })).toHaveCount(0);

  await page.getByRole('button', { name: '投诉建议' }).click();
  await expect(page.frameLocator('iframe').getByText('service@pelloq.example')).toBeVisible();
});

test('recovers from a malformed response with the next valid one, even if it was cached', async ({
  app,
  page,
  sandbox,
}) => {
  const path = '/api/quarn/v1/mobile/shortcut/getShortcutList';
  // Both are valid JSON with the wrong shape: an object where the list of shortcuts belongs, then
  // a null category and a category whose name is an object.
  const lists = [{ shortcuts: {} }, [null, { shortcutCatName: {}, shortcuts: {} }]];
  const bids = page.getByRole('button', { name: '投标管理' }).first();
  await sandbox.overrideResponse({ path, times: 1, body: { success: true, data: { allShortcuts: lists[0] } } });
  await app.open({ as: 'supplier' });
  await app.tab('工作台').click();
  await page.getByRole('button', { name: '重试一下' }).click();
  await expect(bids).toBeVisible();

  for (const list of lists) {
    // With the response held back, the app has only the malformed stored list to work with. 设置
    // being visible shows that the page survived it, and the released response then has to replace
    // it.
    await sandbox.pauseResponse({ path });
    await app.open({ as: 'supplier', stored: { WORKBENCH_APP_LIST: JSON.stringify(list) } });
    await app.tab('工作台').click();
    await expect(page.getByText('设置', { exact: true })).toBeVisible();
    await sandbox.resumeResponses();
    await expect(bids).toBeVisible();
  }
});

// The message belongs in the page alone, so it is counted once and no element with the role
// `alert` may repeat it.
test('shows a single error message with a retry button if no apps have loaded', async ({ app, page, sandbox }) => {
  const errorBody = { success: false, message: '服务繁忙，请稍后再试' };
  await sandbox.overrideResponse({ path: '/api/quarn/v1/mobile/shortcut/getShortcutList', times: 1, body: errorBody });
  await app.open({ as: 'supplier' });
  await app.tab('工作台').click();
  await expect(page.getByText(errorBody.message)).toHaveCount(1);
  await expect(page.getByRole('alert')).toHaveCount(0);
  await page.getByRole('button', { name: '重试一下' }).click();
  await expect(page.getByRole('button', { name: '投标管理' }).first()).toBeVisible();
});
