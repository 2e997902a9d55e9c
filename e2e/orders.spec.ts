import type { Page } from '@playwright/test';
import { openScreen } from '../sandbox/commands';
import { expect, test } from './app';

const orders = '/rest/sup/order';

const toOrders = openScreen('OrderMiniApp');

/** Cards and their buttons on the page that can be seen; those of other tabs are hidden from their reader. */
const cards = (page: Page) => page.getByRole('button', { name: /收货项目/ });
const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true });
const numberOf = async (page: Page, index: number) =>
  (await cards(page).nth(index).innerText()).match(/DD-\d+/)?.[0] ?? '';

test('an order confirmed from its to-do lowers every count', async ({ app, page, sandbox }) => {
  await app.open({ as: 'supplier' });
  await app.tab('消息').click();
  const applications = page.getByRole('tab', { name: /订单管理/ });
  await expect(applications).toContainText('5');
  await applications.click();
  await page
    .getByRole('button', { name: /订单待确认/ })
    .first()
    .click();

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
  await sandbox.answer({ path: `${orders}/confirm`, drop: true });
  const confirm = async () => {
    await button(page, '确认订单').click();
    await button(page, '确定').click();
  };
  await confirm();
  await expect(page.getByText('网络错误')).toBeVisible();
  // The browser itself tries a cut line again.
  const { length: lost } = await sandbox.requests(`${orders}/confirm`);
  await sandbox.answerAsUsual();
  await sandbox.hold({ path: `${orders}/confirm` });
  await confirm();
  await button(page, '确认订单').click({ force: true });
  const detail = (await sandbox.requests()).findLast(({ path }) => /^\/rest\/sup\/order\/.*\d$/.test(path));
  await sandbox.answer({ path: detail?.path ?? '', status: 500 });
  await sandbox.letGo();
  await expect(page.getByText('订单已确认')).toBeVisible();
  await expect(page.getByText('刷新失败：系统错误')).toBeVisible();
  await expect(button(page, '确认订单')).toBeDisabled();
  await sandbox.answerAsUsual();
  await app.pullDown();
  await expect(page.getByText('请到PC端进行订单发货以及再次发货操作')).toBeVisible();
  expect(await sandbox.requests(`${orders}/confirm`)).toHaveLength(lost + 1);

  await app.phone('back');
  await expect(applications).toContainText('4');
});

test('an order is refused with a reason, though its screen is left at once', async ({ app, page, sandbox }) => {
  await app.open({ as: 'supplier' });
  await app.phone('link', toOrders);
  await page.getByRole('tab', { name: '待确认(6)' }).click();
  const number = await numberOf(page, 1);

  await button(page, '拒绝').nth(1).click();
  await button(page, '确定').click();
  await expect(page.getByText('请填写拒绝原因')).toBeVisible();

  await cards(page).nth(1).click();
  await button(page, '拒绝订单').click();
  await page.getByText('请选择具体原因').click();
  await page.getByText('其它', { exact: true }).click();
  await page.getByPlaceholder('请输入内容').fill('规格已停产');
  await sandbox.answer({ path: `${orders}/refuse`, times: 1, body: { success: false, message: '系统繁忙' } });
  await button(page, '确定').click();
  await expect(page.getByText('系统繁忙')).toBeVisible();
  await expect(page.getByPlaceholder('请输入内容')).toHaveValue('规格已停产');
  await sandbox.hold({ path: `${orders}/refuse`, times: 1, body: { success: false, message: '库存已锁定' } });
  await button(page, '确定').click();
  // The first step back only puts the waiting sign away: a refusal asks again with the reason.
  await app.phone('back');
  const refusals = () => sandbox.requests(`${orders}/refuse`);
  await expect.poll(refusals).toHaveLength(3);
  await sandbox.letGo();
  await expect(page.getByText('库存已锁定')).toBeVisible();
  await expect(page.getByPlaceholder('请输入内容')).toHaveValue('规格已停产');
  await sandbox.hold({ path: `${orders}/refuse` });
  await button(page, '确定').click();
  await app.phone('back');
  await app.phone('back');
  await expect(button(page, '确认').nth(1)).toBeDisabled();
  await sandbox.letGo();
  await expect(page.getByText('订单已拒绝')).toBeVisible();
  await expect(page.getByRole('tab', { name: '待确认(5)' })).toBeVisible();
  const refused = cards(page).filter({ hasText: number });
  await expect(refused).toHaveCount(0);
  await page.getByRole('tab', { name: '全部(37)' }).click();
  await expect(refused).toContainText('已拒绝');
  await page.getByRole('tab', { name: '更多' }).click();
  await page.getByRole('option', { name: '已拒绝(3)' }).click();
  await expect(refused).toBeVisible();
  expect((await refusals()).map(({ body }) => body)).toMatchObject([
    { refuseReason: '' },
    { refuseReason: '规格已停产' },
    { refuseReason: '规格已停产' },
    { refuseReason: '规格已停产' },
  ]);
});

test('a question about an order goes once a colleague has answered it, in its detail and in the list', async ({
  app,
  page,
  sandbox,
  colleague,
}) => {
  for (const each of [app, colleague]) {
    await each.open({ as: 'supplier' });
    await each.phone('link', toOrders);
    await each.tab('待确认(6)').click();
  }
  const confirmElsewhere = async (left: number) => {
    await button(colleague.page, '确认').first().click();
    await button(colleague.page, '确定').click();
    await expect(colleague.tab(`待确认(${left})`)).toBeVisible();
  };
  const question = page.getByRole('alertdialog');

  await cards(page).first().click();
  await button(page, '拒绝订单').click();
  await page.getByText('请选择具体原因').click();
  await page.getByText('采购商已协商').click();
  await confirmElsewhere(5);
  await button(page, '确定').click();
  await expect(page.getByText('订单状态已变化，请刷新后查看')).toBeVisible();
  await expect(page.getByText('请到PC端进行订单发货以及再次发货操作')).toBeVisible();
  await expect(question).toBeHidden();

  await confirmElsewhere(4);
  await sandbox.hold({ path: `${orders}/list` });
  await app.phone('back');
  await button(page, '确认').nth(1).click();
  await expect(question).toBeVisible();
  await sandbox.letGo();
  await expect(app.tab('待确认(4)')).toBeVisible();
  await expect(question).toBeHidden();
});

test('whose order it is is asked for again when the sign-in could not load the user', async ({
  app,
  page,
  sandbox,
}) => {
  await sandbox.answer({ path: '/ifs/ostrel/app/client/v1/user/currentUser', status: 500 });
  await app.open({ as: 'supplier' });
  await app.phone('link', toOrders);
  await expect(button(page, '重试一下')).toBeVisible();
  await sandbox.answerAsUsual();
  await button(page, '重试一下').click();
  await expect(button(page, '确认').first()).toBeVisible();
});

test('pulling one tab down loads the others anew as well', async ({ app, page, sandbox }) => {
  await app.open({ as: 'supplier' });
  await app.phone('link', toOrders);
  await expect(cards(page).first()).toBeVisible();
  await page.getByRole('tab', { name: '待确认(6)' }).click();
  await expect(cards(page)).toHaveCount(6);
  const records = [{ orderNo: '1', orderName: '新到的订单', orderStatus: 'WAIT_CONFIRM' }];
  await sandbox.answer({ path: `${orders}/list`, body: { success: true, data: { records, totalCount: 1 } } });
  // Waits until the tab has slid in.
  await cards(page).first().hover();
  await app.pullDown();
  await expect(cards(page)).toHaveCount(1);
  await page.getByRole('tab', { name: '全部(37)' }).click();
  await expect(cards(page)).toHaveCount(1);
});

test('a message or a number without a blank breaks within the screen', async ({ app, page, sandbox }) => {
  await app.open({ as: 'supplier' });
  const orderNoView = 'DD20270101'.repeat(8);
  const records = [{ orderNo: '1', orderNoView, orderStatus: 'WAIT_DELIVER' }];
  await sandbox.answer({ path: `${orders}/list`, body: { success: true, data: { records, totalCount: 1 } } });
  const message = `服务繁忙：${'ORDER_SERVICE_BUSY_'.repeat(5)}`;
  await sandbox.answer({ path: `${orders}/cont-per-status`, times: 1, body: { success: false, message } });
  await app.phone('link', toOrders);
  await expect(page.getByText(message)).toBeInViewport({ ratio: 1 });
  await button(page, '重试一下').click();
  await expect(page.getByText(orderNoView)).toBeInViewport({ ratio: 1 });

  await button(page, '发货').click();
  await expect(page.getByText('请到PC端进行订单发货')).toBeVisible();
});

test('both sources are searched, and begin afresh when they are chosen', async ({ app, page, sandbox }) => {
  await app.open({ as: 'supplier' });
  await sandbox.answer({ path: `${orders}/cont-per-status`, times: 1, body: { success: false, message: '服务繁忙' } });
  await app.phone('link', toOrders);
  await expect(page.getByText('服务繁忙')).toBeVisible();
  await button(page, '重试一下').click();
  await expect(page.getByRole('tab', { name: '全部(37)' })).toBeVisible();

  const search = page.getByPlaceholder(/^订单编号/);
  const number = await numberOf(page, 2);
  await search.fill(number);
  await search.press('Enter');
  await expect(page.getByRole('tab', { name: '全部(1)' })).toBeVisible();
  await expect(cards(page)).toHaveCount(1);
  await search.fill('');
  await expect(page.getByRole('tab', { name: '全部(37)' })).toBeVisible();

  await search.fill(number);
  await search.press('Enter');
  await page.getByRole('tab', { name: 'Qintara订单' }).click();
  await expect(page.getByRole('tab', { name: '全部(26)' })).toBeVisible();
  await expect(search).toHaveValue('');
  await search.fill('五金工具');
  await search.press('Enter');
  await expect(cards(page).first()).toContainText('五金工具');

  // A search without results brings no statuses either.
  const channel = '/api/quarn/v1/mobile/order/pageList';
  await sandbox.answer({ path: channel, body: { success: true, data: { summaries: [], totalCount: 0, records: [] } } });
  await search.fill('没有的订单');
  await search.press('Enter');
  await expect(page.getByRole('tab', { name: '全部', exact: true })).toBeVisible();
  await sandbox.answerAsUsual();
  await search.fill('');
  await expect(page.getByRole('tab', { name: '全部(26)' })).toBeVisible();
  const name = /QT\d+/.exec(await cards(page).first().innerText())?.[0] ?? '';
  await cards(page).first().click();
  await expect(page.frameLocator('iframe').getByText(name)).toBeVisible();
});

test('a long order shows ten of its goods, and all on a page of their own', async ({ app, page }) => {
  await app.open({ as: 'supplier' });
  await app.phone('link', toOrders);
  const number = await numberOf(page, 0);
  const day = number.replace(/^DD-(\d{4})(\d\d)(\d\d).*/, '$1-$2-$3');
  await app.expectValues({
    订单编号: number,
    所属组织: /^Merridan/,
    收货项目: /(项目|工程)$/,
    下单日期: new RegExp(`^${day}`),
  });
  await cards(page).first().click();
  const arrival = new Date(Date.parse(day) + 7 * 86_400_000).toISOString().slice(0, 10);
  await app.expectValues({
    下单时间: day,
    收货项目: /(项目|工程)$/,
    进场日期: arrival,
    合同执行总金额: /元$/,
    币种: '人民币',
  });
  await expect(page.getByText('商品10', { exact: true })).toBeAttached();
  await expect(page.getByText('商品11', { exact: true })).toHaveCount(0);
  const all = await button(page, '查看全部商品').boundingBox();
  expect(all?.height).toBe(40);
  await button(page, '查看全部商品').click();
  await expect(page.getByText('商品-1', { exact: true })).toBeVisible();
  await page.getByText('商品-10', { exact: true }).scrollIntoViewIfNeeded();
  await expect(page.getByText('商品-13', { exact: true })).toBeAttached();
});
