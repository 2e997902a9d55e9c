/*
 * Drives a supplier's order screens in a browser against a sandbox, and checks both what the
 * screens show and which requests they send. The tests sign in through `app.open`, reach the list
 * through the `toOrders` link or a to-do, and then act on visible texts. Responses are overridden
 * or paused through `sandbox` before the step that needs them and released later, so the state in
 * between can be checked. Expected numbers, such as 6 orders to confirm and 37 in all, must match
 * the sandbox's data.
 */
import type { Page } from '@playwright/test';
import { createScreenLink } from '../sandbox/commands';
import { expect, test } from './app';

/**
 * Prefix of the paths given to the sandbox. The tests append `/confirm`, `/refuse`, `/list` or
 * `/cont-per-status`.
 */
const orders = '/rest/sup/order';

const toOrders = createScreenLink('OrderMiniApp');

/** Order cards on the open tab. `getByRole` ignores those of hidden tabs. */
const cards = (page: Page) => page.getByRole('button', { name: /收货项目/ });
/**
 * `exact` matters because the labels contain each other: without it, `确认` would also match `确认订单`,
 * and `拒绝` would match `拒绝订单`.
 */
const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true });
/**
 * Reads the number from the card's visible text, so the tests depend on no particular order.
 * `index` counts from 0, and a card without a number gives an empty string.
 */
const getOrderNumber = async (page: Page, index: number) =>
  (await cards(page).nth(index).innerText()).match(/DD-\d+/)?.[0] ?? '';

/** Confirms the open order. */
async function confirm(page: Page) {
  // This button only opens a dialog. The request is sent by 确定, so responses can also be prepared
  // between the two.
  await button(page, '确认订单').click();
  await button(page, '确定').click();
}

/** Opens the second order, and enters a reason to reject it. */
async function enterRejectionReason(page: Page) {
  await cards(page).nth(1).click();
  await button(page, '拒绝订单').click();
  await page.getByText('请选择具体原因').click();
  // This reason goes with a text of the user's own, which the next step fills in. The dialog stays
  // open afterwards, so that the caller can prepare the response before pressing 确定.
  await page.getByText('其它', { exact: true }).click();
  await page.getByPlaceholder('请输入内容').fill('规格已停产');
}

test('opens an order from its to-do, and lowers the number of to-dos after confirmation', async ({ app, page }) => {
  await app.open({ as: 'supplier' });
  await app.tab('消息').click();
  const todoTab = page.getByRole('tab', { name: /订单管理/ });
  // The number is checked before and after: 5 here and 4 at the end, as one order gets confirmed.
  await expect(todoTab).toContainText('5');
  await todoTab.click();
  await page
    .getByRole('button', { name: /订单待确认/ })
    .first()
    .click();

  // Patterns check only the form of a value, while strings must match as a whole.
  await app.expectValues({
    合同编号: /^HT-/,
    合同名称: /合同$/,
    订单编号: /^DD-/,
    订单名称: /订单/,
    供应商: '湖北恒泽建材有限公司',
    收货地址: /堆场$/,
    收货人: '何志远',
    联系方式: '13900000021',
  });
  await confirm(page);
  await expect(page.getByText('订单已确认')).toBeVisible();

  // The to-dos are still below the order's screen. Going back has to show the new number without a
  // reload by the test.
  await app.phone('back');
  await expect(todoTab).toContainText('4');
});

test('confirms an order only once, even after a network error and with another tap', async ({ app, page, sandbox }) => {
  await app.open({ as: 'supplier' });
  await app.phone('link', toOrders);
  await cards(page).first().click();
  // Closes the connection without an answer. The override has no `times`, so a repetition by the
  // browser fails as well.
  await sandbox.overrideResponse({ path: `${orders}/confirm`, drop: true });
  await confirm(page);
  await expect(page.getByText('网络错误')).toBeVisible();
  // The browser can repeat a request whose connection was closed.
  const { length: failedCount } = await sandbox.getRequests(`${orders}/confirm`);
  // The failed requests are counted before this point, as the final check builds on that number:
  // if the browser sent the dropped request twice, `failedCount` is 2 and the log must end with 3.
  await sandbox.clearOverrides();
  await sandbox.pauseResponse({ path: `${orders}/confirm` });
  await confirm(page);
  // `force` skips Playwright's checks that the button is enabled and uncovered. Without it, the
  // click could wait for the button instead of landing while the confirmation is still held.
  await button(page, '确认订单').click({ force: true });
  await sandbox.resumeResponses();
  await expect(page.getByText('请到PC端进行订单发货以及再次发货操作')).toBeVisible();
  // Exactly one request more than the failed ones means that the forced tap has sent nothing.
  expect(await sandbox.getRequests(`${orders}/confirm`)).toHaveLength(failedCount + 1);
});

test('disables the buttons of a confirmed order until it has reloaded', async ({ app, page, sandbox }) => {
  await app.open({ as: 'supplier' });
  await app.phone('link', toOrders);
  await cards(page).first().click();
  // Holding the confirmation leaves time to override the order's own request before the app
  // repeats it.
  await sandbox.pauseResponse({ path: `${orders}/confirm` });
  await confirm(page);
  // Takes the path of the latest request for a single order from the log, so no id is fixed here.
  // The pattern needs a digit at the end, which keeps out paths such as `/confirm` and `/list`.
  const detail = (await sandbox.getRequests()).findLast(({ path }) => /^\/rest\/sup\/order\/.*\d$/.test(path));
  await sandbox.overrideResponse({ path: detail?.path ?? '', status: 500 });
  // From here on, the confirmation succeeds but the reload of the order fails. Both messages
  // appear, and the button of the outdated order has to stay disabled.
  await sandbox.resumeResponses();
  await expect(page.getByText('订单已确认')).toBeVisible();
  await expect(page.getByText('刷新失败：系统错误')).toBeVisible();
  await expect(button(page, '确认订单')).toBeDisabled();
  await sandbox.clearOverrides();
  await app.pullToRefresh();
  await expect(page.getByText('请到PC端进行订单发货以及再次发货操作')).toBeVisible();
});

test('requires a reason to reject an order', async ({ app, page, sandbox }) => {
  await app.open({ as: 'supplier' });
  await app.phone('link', toOrders);
  // Uses the first such button in the list, so the dialog opens without the order's own screen.
  await button(page, '拒绝').first().click();
  await button(page, '确定').click();
  await expect(page.getByText('请填写拒绝原因')).toBeVisible();
  // Destructuring would throw if the log were empty, so this also proves that the app sends the
  // request despite the empty reason.
  const [{ body }] = await sandbox.getRequests(`${orders}/refuse`);
  expect(body).toMatchObject({ refuseReason: '' });
});

test('keeps the reason when rejecting an order fails', async ({ app, page, sandbox }) => {
  await app.open({ as: 'supplier' });
  await app.phone('link', toOrders);
  await enterRejectionReason(page);
  // Fails one request only, so that the second attempt gets the response prepared further down.
  await sandbox.overrideResponse({ path: `${orders}/refuse`, times: 1, body: { success: false, message: '系统繁忙' } });
  await button(page, '确定').click();
  await expect(page.getByText('系统繁忙')).toBeVisible();
  await expect(page.getByPlaceholder('请输入内容')).toHaveValue('规格已停产');
  // The second failure has a different message. Seeing it can't be confused with the first one
  // still being on the screen.
  await sandbox.pauseResponse({ path: `${orders}/refuse`, times: 1, body: { success: false, message: '库存已锁定' } });
  await button(page, '确定').click();
  // The first press of the back key only hides the spinner. If the request fails, the dialog returns with the reason.
  await app.phone('back');
  const rejections = () => sandbox.getRequests(`${orders}/refuse`);
  // Polling reads the log again until the second request is there. Only then is there a response
  // for `resumeResponses` to release.
  await expect.poll(rejections).toHaveLength(2);
  await sandbox.resumeResponses();
  await expect(page.getByText('库存已锁定')).toBeVisible();
  await expect(page.getByPlaceholder('请输入内容')).toHaveValue('规格已停产');
  // For arrays, `toMatchObject` also compares the length, so exactly two requests were sent, both
  // with the reason.
  expect((await rejections()).map(({ body }) => body)).toMatchObject([
    { refuseReason: '规格已停产' },
    { refuseReason: '规格已停产' },
  ]);
});

test('rejects an order even if the user leaves its screen, and updates all lists', async ({ app, page, sandbox }) => {
  await app.open({ as: 'supplier' });
  await app.phone('link', toOrders);
  // The tab has to be chosen before the number is read: index 1 must mean the same card here and
  // in `enterRejectionReason`.
  await page.getByRole('tab', { name: '待确认(6)' }).click();
  const number = await getOrderNumber(page, 1);
  await enterRejectionReason(page);
  await sandbox.pauseResponse({ path: `${orders}/refuse` });
  await button(page, '确定').click();
  await app.phone('back');
  // The press before this one has hidden the spinner. This one leaves the order's screen while the
  // rejection is still held.
  await app.phone('back');
  // The rejected order is still the second card of this tab, so its button has index 1.
  await expect(button(page, '确认').nth(1)).toBeDisabled();
  await sandbox.resumeResponses();
  await expect(page.getByText('订单已拒绝')).toBeVisible();
  await expect(page.getByRole('tab', { name: '待确认(5)' })).toBeVisible();
  // A locator is evaluated at each use, so this one looks for the order in whichever tab is open:
  // it is gone from 待确认, but present in 全部 and 已拒绝. The total stays at 37, because a rejection
  // changes only the status.
  const rejected = cards(page).filter({ hasText: number });
  await expect(rejected).toHaveCount(0);
  await page.getByRole('tab', { name: '全部(37)' }).click();
  await expect(rejected).toContainText('已拒绝');
  await page.getByRole('tab', { name: '更多' }).click();
  await page.getByRole('option', { name: '已拒绝(3)' }).click();
  await expect(rejected).toBeVisible();
  const [{ body }] = await sandbox.getRequests(`${orders}/refuse`);
  expect(body).toMatchObject({ refuseReason: '规格已停产' });
});

test('closes the dialog of an order that a colleague has confirmed, on its screen and in the list', async ({
  app,
  page,
  sandbox,
  colleague,
}) => {
  // Both sessions start from the same list of 6 orders, so what one of them confirms makes the
  // other's view outdated.
  for (const each of [app, colleague]) {
    await each.open({ as: 'supplier' });
    await each.phone('link', toOrders);
    await each.tab('待确认(6)').click();
  }
  // Confirms the first waiting order in the other session. Waiting for the new number, 5 after the
  // first call and 4 after the second, ensures that the change is complete before the user acts on
  // the old state.
  const confirmAsColleague = async (remaining: number) => {
    await button(colleague.page, '确认').first().click();
    await button(colleague.page, '确定').click();
    await expect(colleague.tab(`待确认(${remaining})`)).toBeVisible();
  };
  const dialog = page.getByRole('alertdialog');

  await cards(page).first().click();
  await button(page, '拒绝订单').click();
  await page.getByText('请选择具体原因').click();
  await page.getByText('采购商已协商').click();
  await confirmAsColleague(5);
  // The order is confirmed by now, so the rejection can't succeed. The screen has to show the new
  // state and close the dialog.
  await button(page, '确定').click();
  await expect(page.getByText('订单状态已变化，请刷新后查看')).toBeVisible();
  await expect(page.getByText('请到PC端进行订单发货以及再次发货操作')).toBeVisible();
  await expect(dialog).toBeHidden();

  await confirmAsColleague(4);
  // Holds the list, so that going back shows rows from before the second confirmation.
  await sandbox.pauseResponse({ path: `${orders}/list` });
  await app.phone('back');
  await button(page, '确认').nth(1).click();
  // The dialog must be open before the list is released, or its disappearance would prove nothing.
  await expect(dialog).toBeVisible();
  await sandbox.resumeResponses();
  await expect(app.tab('待确认(4)')).toBeVisible();
  await expect(dialog).toBeHidden();
});

test('loads the orders on retry if the user failed to load at sign-in', async ({ app, page, sandbox }) => {
  // Set before `app.open`, because the user is requested at sign-in. It has no `times`, so further
  // attempts fail too until the override is cleared.
  await sandbox.overrideResponse({ path: '/ifs/ostrel/app/client/v1/user/currentUser', status: 500 });
  await app.open({ as: 'supplier' });
  await app.phone('link', toOrders);
  await expect(button(page, '重试一下')).toBeVisible();
  await sandbox.clearOverrides();
  await button(page, '重试一下').click();
  await expect(button(page, '确认').first()).toBeVisible();
});

test('reloads all tabs when one of them is pulled down', async ({ app, page, sandbox }) => {
  await app.open({ as: 'supplier' });
  await app.phone('link', toOrders);
  // Loads the tab that opens first. Both tabs then hold rows before one of them is pulled.
  await expect(cards(page).first()).toBeVisible();
  await page.getByRole('tab', { name: '待确认(6)' }).click();
  await expect(cards(page)).toHaveCount(6);
  // A single record tells a reloaded tab from one that still shows its earlier rows.
  const records = [{ orderNo: '1', orderName: '新到的订单', orderStatus: 'WAIT_CONFIRM' }];
  await sandbox.overrideResponse({ path: `${orders}/list`, body: { success: true, data: { records, totalCount: 1 } } });
  // Waits until the tab has stopped moving.
  await cards(page).first().hover();
  await app.pullToRefresh();
  await expect(cards(page)).toHaveCount(1);
  // The label still says 37, because only the list is overridden, not the numbers per status.
  await page.getByRole('tab', { name: '全部(37)' }).click();
  await expect(cards(page)).toHaveCount(1);
});

test('wraps long error messages and order numbers without spaces', async ({ app, page, sandbox }) => {
  await app.open({ as: 'supplier' });
  // 10 characters repeated 8 times make 80 characters without a space at which a line could break.
  const orderNoView = 'DD20270101'.repeat(8);
  const records = [{ orderNo: '1', orderNoView, orderStatus: 'WAIT_DELIVER' }];
  await sandbox.overrideResponse({ path: `${orders}/list`, body: { success: true, data: { records, totalCount: 1 } } });
  const message = `服务繁忙：${'ORDER_SERVICE_BUSY_'.repeat(5)}`;
  // Only the first request for the numbers fails. The retry then goes on to the list, which
  // contains the long number.
  await sandbox.overrideResponse({ path: `${orders}/cont-per-status`, times: 1, body: { success: false, message } });
  await app.phone('link', toOrders);
  // A ratio of 1 requires the whole element to be inside the viewport, so one that runs past the
  // edge fails.
  await expect(page.getByText(message)).toBeInViewport({ ratio: 1 });
  await button(page, '重试一下').click();
  await expect(page.getByText(orderNoView)).toBeInViewport({ ratio: 1 });
});

test('refers the user to the website for shipping an order', async ({ app, page }) => {
  await app.open({ as: 'supplier' });
  await app.phone('link', toOrders);
  await page.getByRole('tab', { name: /^待发货/ }).click();
  await button(page, '发货').first().click();
  await expect(page.getByText('请到PC端进行订单发货')).toBeVisible();
});

test('reloads the number of orders after an error', async ({ app, page, sandbox }) => {
  await app.open({ as: 'supplier' });
  // Registered after sign-in and right before the link, so that the order screen uses up the
  // single failure.
  await sandbox.overrideResponse({
    path: `${orders}/cont-per-status`,
    times: 1,
    body: { success: false, message: '服务繁忙' },
  });
  await app.phone('link', toOrders);
  await expect(page.getByText('服务繁忙')).toBeVisible();
  await button(page, '重试一下').click();
  await expect(page.getByRole('tab', { name: '全部(37)' })).toBeVisible();
});

test('finds an order by its number, and lists all orders after the search is cleared', async ({ app, page }) => {
  await app.open({ as: 'supplier' });
  await app.phone('link', toOrders);
  const search = page.getByPlaceholder(/^订单编号/);
  const number = await getOrderNumber(page, 2);
  await search.fill(number);
  await search.press('Enter');
  await expect(page.getByRole('tab', { name: '全部(1)' })).toBeVisible();
  await expect(cards(page)).toHaveCount(1);
  // Emptying the field is enough to bring back all orders; no Enter is needed.
  await search.fill('');
  await expect(page.getByRole('tab', { name: '全部(37)' })).toBeVisible();
});

test('searches Qintara orders separately, and opens them as web pages', async ({ app, page, sandbox }) => {
  await app.open({ as: 'supplier' });
  await app.phone('link', toOrders);
  const search = page.getByPlaceholder(/^订单编号/);
  // Leaves a search behind, which must not carry over: the other tab starts with an empty field
  // and its full number of 26.
  await search.fill(await getOrderNumber(page, 2));
  await search.press('Enter');
  await page.getByRole('tab', { name: 'Qintara订单' }).click();
  await expect(page.getByRole('tab', { name: '全部(26)' })).toBeVisible();
  await expect(search).toHaveValue('');
  await search.fill('五金工具');
  await search.press('Enter');
  await expect(cards(page).first()).toContainText('五金工具');

  // The response to a search without results contains no statuses.
  const channel = '/api/quarn/v1/mobile/order/pageList';
  await sandbox.overrideResponse({
    path: channel,
    body: { success: true, data: { summaries: [], totalCount: 0, records: [] } },
  });
  await search.fill('没有的订单');
  await search.press('Enter');
  // `exact` tells the plain name from one with an outdated number, such as `全部(26)`.
  await expect(page.getByRole('tab', { name: '全部', exact: true })).toBeVisible();
  // Has to come before the field is emptied, because that loads the list again and would otherwise
  // get the empty answer.
  await sandbox.clearOverrides();
  await search.fill('');
  await expect(page.getByRole('tab', { name: '全部(26)' })).toBeVisible();
  const name = /QT\d+/.exec(await cards(page).first().innerText())?.[0] ?? '';
  await cards(page).first().click();
  await expect(page.frameLocator('iframe').getByText(name)).toBeVisible();
});

test('shows the data of an order on its card and on its screen', async ({ app, page }) => {
  await app.open({ as: 'supplier' });
  await app.phone('link', toOrders);
  const number = await getOrderNumber(page, 0);
  // The number contains the day of the order, so the expected date is derived from it:
  // `DD-20270328` followed by anything gives `2027-03-28`.
  const day = number.replace(/^DD-(\d{4})(\d\d)(\d\d).*/, '$1-$2-$3');
  await app.expectValues({
    订单编号: number,
    所属组织: /^Merridan/,
    收货项目: /(项目|工程)$/,
    下单日期: new RegExp(`^${day}`),
  });
  await cards(page).first().click();
  // Adds 7 days of 86,400,000 ms each. A date without a time is parsed as UTC, and `toISOString`
  // prints UTC, so the machine's time zone can't shift the day: 2027-03-28 gives 2027-04-04.
  const arrival = new Date(Date.parse(day) + 7 * 86_400_000).toISOString().slice(0, 10);
  await app.expectValues({
    下单时间: day,
    收货项目: /(项目|工程)$/,
    进场日期: arrival,
    合同执行总金额: /元$/,
    币种: '人民币',
  });
});

test('shows the first ten goods of an order, and all of them on another screen', async ({ app, page }) => {
  await app.open({ as: 'supplier' });
  await app.phone('link', toOrders);
  await cards(page).first().click();
  // The tenth row may be below the visible part of the screen, so it only has to be in the page.
  await expect(page.getByText('商品10', { exact: true })).toBeAttached();
  await expect(page.getByText('商品11', { exact: true })).toHaveCount(0);
  // `boundingBox` returns null for an invisible button, in which case the comparison with 40 fails
  // too.
  const all = await button(page, '查看全部商品').boundingBox();
  expect(all?.height).toBe(40);
  await button(page, '查看全部商品').click();
  // Names on this screen contain a hyphen, so they can't be confused with rows of the order's
  // screen.
  await expect(page.getByText('商品-1', { exact: true })).toBeVisible();
  await page.getByText('商品-10', { exact: true }).scrollIntoViewIfNeeded();
  await expect(page.getByText('商品-13', { exact: true })).toBeAttached();
});
