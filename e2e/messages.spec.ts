/*
 * Checks that the unread and to-do counts, the lists behind them and the screens opened from a
 * message agree with each other. Each test sets the answers of the sandbox, opens the app as a
 * supplier or buyer, and compares what the message tab shows. Overrides stay in force until they
 * are cleared or used up, so their order relative to opening, refreshing and retrying decides
 * which numbers the app receives. Where a request matters, the wait for it starts before the tap
 * that causes it.
 */
import { expect, test } from './app';

test('lowers all counts when a message is read, and marks all messages as read', async ({ app, page, sandbox }) => {
  // Counts that are low enough for the badges to show the exact number.
  await sandbox.overrideResponse({
    path: '/api/quarn/v1/mobile/todo/statistics',
    body: { code: 200, success: true, data: { todoCount: 3, appStatisticsList: [] } },
  });
  await sandbox.overrideResponse({
    path: '/api/quarn/v1/mobile/message/statistics',
    body: {
      code: 200,
      success: true,
      data: {
        allUnReadCount: 5,
        appStatisticsList: [
          { appCode: 'CREDIT', appCodeMessage: '信用评价', unReadCount: 2 },
          { appCode: 'BID', appCodeMessage: '投标管理', unReadCount: 3 },
        ],
      },
    },
  });
  // The overrides have to be in place by now, because the app loads its counts while it opens.
  await app.open({ as: 'buyer' });
  await app.expectValues({ 待办: '3', 消息: '5' });
  await app.tab('消息').click();
  await expect(app.tab('消息')).toContainText('5');

  // The total also includes to-dos of applications that are missing in the response.
  await expect(page.getByRole('button', { name: /我的待办/ })).toContainText('3');
  const card = page.getByRole('button', { name: /我的消息/ });
  await card.click();
  const all = page.getByRole('tab', { name: /全部/ });
  await expect(all).toContainText('5');
  // The service can still list a message as unread shortly after it was read.
  await sandbox.overrideResponse({ path: '/api/quarn/v1/mobile/message/read', body: { code: 200, success: true } });
  const unread = page.getByLabel('未读');
  await expect(unread.first()).toBeVisible();
  // Taken while only the list of 全部 is in the page, so it is the number of unread messages in one
  // list.
  const unreadBefore = await unread.count();
  await unread.first().click();
  await expect(card).toBeHidden();
  await app.phone('back');
  // The statistics override still answers 5, so 4 has to come from the app lowering its own
  // numbers. The same tap also takes 信用评价 from 2 to 1.
  await expect(card).toContainText('4');
  await expect(all).toContainText('4');
  await expect(page.getByRole('tab', { name: /信用评价/ })).toContainText('1');
  // Both tabs stay in the page and contain the same messages.
  await page.getByRole('tab', { name: /信用评价/ }).click();
  // With 6 unread messages before the tap, 5 are left in each of the two lists, which makes 10.
  await expect(unread).toHaveCount(2 * (unreadBefore - 1));
  await all.click();
  await expect(unread.first()).toBeInViewport();

  // Any statistics request after this point would otherwise still be told that 5 messages are
  // unread.
  await sandbox.clearOverrides();
  await page.getByText('清除未读').click();
  await page.getByText('确定', { exact: true }).click();
  await expect(unread.first()).not.toBeInViewport();
  const [readAll] = await sandbox.getRequests('/api/quarn/v1/mobile/message/readAll');
  // With 全部 open no single application is chosen, so the request carries null instead of a code
  // such as BID.
  expect(readAll.body).toEqual({ param: { appCode: null } });
});

test('reloads a failed list, keeps its rows during a reload, and scrolls to the top when opened again', async ({
  app,
  page,
  sandbox,
}) => {
  const path = '/api/quarn/v1/mobile/todo/pageList';
  // Only the first list request fails, so the retry gets the normal list. The text for the user
  // has to come from desc, as message holds just FAIL.
  await sandbox.overrideResponse({
    path,
    times: 1,
    body: { code: 500, message: 'FAIL', desc: '服务繁忙，请稍后再试' },
  });
  await app.open({ as: 'supplier' });
  await app.tab('消息').click();
  await expect(page.getByText('服务繁忙，请稍后再试')).toBeVisible();
  await page.getByText('重试一下').click();
  const row = page.getByText('去确认').first();
  await expect(row).toBeVisible();

  // Holding the answer back keeps the reload pending, and waiting for its request ensures the row
  // is checked during the reload and not before it.
  await sandbox.pauseResponse({ path });
  const reload = page.waitForRequest(request => request.url().endsWith(path));
  await app.tab('消息').click();
  await reload;
  await expect(row).toBeVisible();
  await sandbox.resumeResponses();

  const counts = '/api/quarn/v1/mobile/todo/statistics';
  await sandbox.overrideResponse({ path: counts, body: { code: 500, message: '服务繁忙，请稍后再试' } });
  // Without this wait the row could be checked before the failed counts arrive, and the test would
  // pass whatever they do to the list.
  const recount = page.waitForResponse(response => response.url().endsWith(counts));
  await app.tab('消息').click();
  await recount;
  await expect(row).toBeVisible();
  await sandbox.clearOverrides();

  // The wheel scrolls what lies under the mouse, so the pointer has to be over the list first.
  await row.hover();
  await page.mouse.wheel(0, 900);
  // Proves that the list really moved; otherwise the last check would pass without any scrolling
  // back.
  await expect(row).not.toBeInViewport();
  await app.tab('首页').click();
  await app.tab('消息').click();
  await expect(row).toBeInViewport();
});

test('reloads both counts together after they failed to load', async ({ app, page, sandbox }) => {
  for (const kind of ['todo', 'message']) {
    await sandbox.overrideResponse({ path: `/api/quarn/v1/mobile/${kind}/statistics`, status: 500 });
  }
  await app.open({ as: 'supplier' });
  await app.tab('消息').click();
  const retry = page.getByText('重试一下');
  // Playwright rejects a locator with several matches here, so this also requires one shared retry
  // button instead of one for each count.
  await expect(retry).toBeVisible();
  await sandbox.clearOverrides();
  await retry.click();
  await expect(page.getByRole('button', { name: /我的待办 ?22/ })).toBeVisible();
  await expect(page.getByRole('button', { name: /我的消息 ?23/ })).toBeVisible();
  // The badge is the sum of both cards, 22 + 23 = 45.
  await expect(app.tab('消息 45')).toBeVisible();
});

test('removes the count of an application without to-dos, and uses the total if the list is missing', async ({
  app,
  page,
  sandbox,
}) => {
  const count = (kind: string, data: object) =>
    sandbox.overrideResponse({ path: `/api/quarn/v1/mobile/${kind}/statistics`, body: { data } });
  const bids = { appCode: 'BID', appCodeMessage: '投标管理', todoCount: 2 };
  const contracts = { appCode: 'CONTRACT', appCodeMessage: '合同管理', todoCount: 1 };
  // Without unread messages the badge equals the number of to-dos, which makes the totals below
  // easy to tell apart.
  await count('message', { allUnReadCount: 0, appStatisticsList: [] });
  await count('todo', { todoCount: 3, appStatisticsList: [bids, contracts] });
  await app.open({ as: 'supplier' });
  await app.tab('消息').click();
  await expect(page.getByRole('tab', { name: '投标管理 2' })).toBeVisible();

  await count('todo', { todoCount: 1, appStatisticsList: [contracts] });
  await app.pullToRefresh();
  await expect(app.tab('消息 1')).toBeVisible();
  // The exact name has no number: the tab of the application stays, but its former count of 2 must
  // go.
  await expect(page.getByRole('tab', { name: '投标管理', exact: true })).toBeVisible();
  await count('todo', { todoCount: 4 });
  await app.pullToRefresh();
  await expect(app.tab('消息 4')).toBeVisible();
});

test('updates the counts after a night in the background, without an error while the network reconnects', async ({
  app,
  page,
  sandbox,
}) => {
  await app.open({ as: 'supplier' });
  await app.tab('消息').click();
  await expect(page.getByRole('button', { name: /我的待办/ })).toBeVisible();

  // Else a request of the open tab fails, which the user is told.
  await page.waitForLoadState('networkidle');
  await sandbox.overrideResponse({ path: '/*', drop: true });
  // The failed request shows that the app woke up while the network was still gone. The listener
  // is set up before the phone returns from its eight hours in the background, so the failure
  // can't be missed.
  const failedRequest = page.waitForEvent('requestfailed', request => request.url().endsWith('currentUser'));
  await Promise.all([failedRequest, app.phone('background', 8 * 3_600_000)]);
  await sandbox.clearOverrides();
  const countTodos = (todoCount: number) =>
    sandbox.overrideResponse({ path: '/api/quarn/v1/mobile/todo/statistics', body: { data: { todoCount } } });
  await sandbox.overrideResponse({
    path: '/api/quarn/v1/mobile/message/statistics',
    body: { data: { allUnReadCount: 4 } },
  });
  await countTodos(3);
  const errorShown = page.getByText('网络错误').waitFor();
  const countUpdated = app.tab('消息 7').waitFor();
  // Whichever text appears first decides. Looking for the error only after the count of 4 + 3 = 7
  // is shown could miss a message that has already disappeared.
  expect(await Promise.race([errorShown.then(() => 'error'), countUpdated.then(() => 'count')])).toBe('count');

  // Every night gets its own number, so a badge left from the night before can't pass: 10, 11 and
  // 12 to-dos plus the 4 messages give 14, 15 and 16.
  for (const [night, tab] of ['首页', '工作台', '我的'].entries()) {
    await app.tab(tab).click();
    await countTodos(10 + night);
    await app.phone('background', 8 * 3_600_000);
    await expect(app.tab(`消息 ${14 + night}`)).toBeVisible();
  }
});

test('lowers the count of the message tab after an order was confirmed from the workbench', async ({
  app,
  page,
  sandbox,
}) => {
  // With no unread messages, a change of the badge can only come from the to-dos.
  await sandbox.overrideResponse({
    path: '/api/quarn/v1/mobile/message/statistics',
    body: { code: 200, success: true, data: { allUnReadCount: 0, appStatisticsList: [] } },
  });
  await app.open({ as: 'supplier' });
  // The text has to start with the number. Until the badge is there, parseInt returns NaN, which
  // fails the comparison below and keeps the poll going.
  const count = async () => Number.parseInt(await app.tab('消息').innerText(), 10);
  await expect.poll(count).toBeGreaterThan(1);
  const before = await count();

  await app.tab('工作台').click();
  await page.getByRole('button', { name: '订单管理' }).first().click();
  await page.getByRole('button', { name: '确认', exact: true }).first().click();
  await page.getByRole('button', { name: '确定', exact: true }).click();
  await expect(page.getByText('订单已确认')).toBeVisible();
  await app.phone('back');
  await expect.poll(count).toBe(before - 1);
});

test('opens the tender, contract, order or evaluation of a message', async ({ app, page }) => {
  await app.open({ as: 'supplier' });
  await app.tab('消息').click();
  await page.getByRole('button', { name: /我的消息/ }).click();
  // Each pattern cuts the subject out of the message text. The lookarounds leave out what
  // surrounds it, so “A” gives A without the quotation marks.
  for (const [application, title, subject] of [
    ['投标管理', '招标文件已发布', /(?<=“).+(?=”)/],
    ['合同管理', '合同已生效', /HT-\d+-\d+/],
    ['订单管理', '订单已收货', /DD-\d+/],
    ['信用评价', '评价结果通知', /.+(?=对贵司)/],
  ] as const) {
    await page.getByRole('tab', { name: application }).click();
    const message = page.getByRole('button', { name: title }).first();
    // If the pattern finds nothing, about is undefined and the test fails below, when it looks for
    // the text "undefined".
    const [about] = (await message.innerText()).match(subject) ?? [];
    await message.click();
    // Ensures that the subject is then found on the opened screen and not in the list.
    await expect(message).toBeHidden();
    await expect(page.getByText(String(about), { exact: true }).first()).toBeVisible();
    await app.phone('back');
    await expect(message).toBeVisible();
  }
});
