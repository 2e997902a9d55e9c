/*
 * Drives a supplier's bid list through a real browser: filtering, scrolling, swiping, signing,
 * searching and error messages. Each test starts by opening the app as a supplier and reaches the
 * list through the home figure, a link or a to-do. The numbers in the tab labels are part of the
 * tests: a label such as 报名中(6) must agree with the cards counted below it. Failures are staged by
 * overriding the answers for the list and for the counts separately, since the app requests them
 * separately.
 */
import type { Page } from '@playwright/test';
import { createScreenLink } from '../sandbox/commands';
import { expect, test } from './app';

const LIST = '/api/hesper/v1/mobile/bidApp/supPageInviteOrSign';
const COUNTS = '/api/hesper/v1/mobile/bidApp/supPageInviteOrSignCount';

test('filters bids by status with tabs and a drop-down menu', async ({ app, page }) => {
  await app.open({ as: 'supplier' });
  const figures = page.getByRole('button', { name: /投标数/ });
  await expect(figures).toContainText(/48个.*7个/);
  await figures.click();
  const tenders = page.getByRole('button', { name: /招标编号/ });
  // The locator is evaluated anew at each check, so a count on it waits until the list has changed
  // to the pressed status.
  const withStatus = (label: string) => tenders.filter({ hasText: `项目状态：${label}` });
  await app.tab('报名中(6)').click();
  await expect(withStatus('报名中')).toHaveCount(6);
  await app.expectValues({ '招标单位：': /^Merridan/, '招标编号：': /^[A-Z]{2}[-/]/, '发布时间：': /^\d{4}-/ });

  const outside = page.getByTestId('drop-down-outside');
  await app.tab('其他(32)').click();
  await expect(outside).toBeVisible();
  // Playwright clicks only what can receive the click, so this also shows that the area outside
  // the menu leaves the tabs uncovered.
  await app.tab('全部(48)').click();
  await expect(outside).toBeHidden();
  await app.tab('其他(32)').click();
  await page.getByRole('option', { name: '已中标(7)' }).click();
  await expect(withStatus('已中标')).toHaveCount(7);
  // The choice has renamed the tab from 其他(32) to 已中标(7). Pressing it opens the menu again, now
  // with that option selected.
  await app.tab('已中标(7)').click();
  await expect(page.getByRole('option', { name: '已中标(7)' })).toHaveAttribute('aria-selected', 'true');
  // The position counts from the top left corner of the element, not of the page.
  await outside.click({ position: { x: 195, y: 300 } });
  await expect(outside).toBeHidden();
});

test('keeps the scroll position of the list while a bid is open', async ({ app, page }) => {
  await app.open({ as: 'supplier' });
  await page.getByText('投标数').click();
  const tenders = page.getByRole('button', { name: /招标编号/ });
  await app.tab('全部(48)').click();
  const end = page.getByText('已加载全部数据').first();
  // Scrolling to the last card can load more cards, after which last() means a different one. The
  // block therefore repeats until the end notice is in view, and the 200 ms keep an unsuccessful
  // round short.
  await expect(async () => {
    await tenders.last().scrollIntoViewIfNeeded();
    await expect(end).toBeInViewport({ timeout: 200 });
  }).toPass();
  await tenders.last().click();
  await expect(page.getByRole('heading', { name: '标讯详情' })).toBeVisible();
  await app.phone('back');
  await expect(end).toBeInViewport();
});

test('switches lists by dragging or swiping, and keeps the scroll position of each list', async ({ app, page }) => {
  await app.open({ as: 'supplier' });
  await page.getByText('投标数').click();
  const tenders = page.getByRole('button', { name: /招标编号/ });
  // Index 12 is the thirteenth card. The other list has only six, so finding this card in view
  // later proves both the change of list and the kept position.
  await tenders.nth(12).scrollIntoViewIfNeeded();
  await app.tab('报名中(6)').click();
  await expect(tenders).toHaveCount(6);
  await tenders.first().click();
  await expect(page.getByRole('heading', { name: '标讯详情' })).toBeVisible();
  await app.phone('back');

  await page.mouse.move(100, 300);
  await page.mouse.down();
  // The ten steps give the page a series of moves of 20 pixels each instead of one jump. The drift
  // of 4 pixels down must not stop the drag from counting as horizontal.
  await page.mouse.move(300, 304, { steps: 10 });
  await page.mouse.up();
  await expect(app.tab('全部(48)')).toHaveAttribute('aria-selected', 'true');
  await expect(tenders.nth(12)).toBeInViewport();
  // The mouse was pressed and released over the list, which must not count as a press on a card.
  await expect(page.getByRole('heading', { name: '标讯详情' })).toBeHidden();

  await swipe(page, { x: 320, y: 400 }, { x: 100, y: 400 });
  await expect(app.tab('报名中(6)')).toHaveAttribute('aria-selected', 'true');
  await swipe(page, { x: 320, y: 400 }, { x: 100, y: 400 });
  await expect(app.tab('待投标(7)')).toHaveAttribute('aria-selected', 'true');
});

test('opens a bid from its to-do, and removes the to-do after signing', async ({ app, page }) => {
  await app.open({ as: 'supplier' });
  await app.tab('消息').click();
  const todos = page.getByText('去签收');
  await expect(todos).toHaveCount(4);
  const sign = page.getByRole('button', { name: '请签收' });
  await todos.first().click();
  await sign.click();
  await expect(page.getByText('签收成功')).toBeVisible();
  await app.phone('back');
  await expect(todos).toHaveCount(3);

  const released = { screen: 'BidListScreen', params: { status: '结果待签收' } };
  await app.phone('link', createScreenLink('BidManageMiniApp', released));
  const tenders = page.getByRole('button', { name: /招标编号/ });
  await expect(tenders).toHaveCount(3);
  await expect(app.tab('结果待签收(3)')).toHaveAttribute('aria-selected', 'true');
  await tenders.first().click();
  await sign.click();
  await app.phone('back');
  // Signing takes the bid out of the list for this status, so the cards and the figure in the tab
  // both fall from 3 to 2.
  await expect(tenders).toHaveCount(2);
  await expect(app.tab('结果待签收(2)')).toBeVisible();
  await app.phone('back');
  await expect(todos).toHaveCount(2);
});

test('finds a bid by its number', async ({ app, page }) => {
  await app.open({ as: 'supplier' });
  await app.phone('link', createScreenLink('BidManageMiniApp'));
  const tenders = page.getByRole('button', { name: /招标编号/ });
  await page.getByRole('button', { name: '搜索标讯' }).click();
  const field = page.getByPlaceholder('请输入招标编号');
  // Numbers in the first test begin with two letters, so these digits are only a part of one.
  await field.fill('0924');
  await field.press('Enter');
  await expect(tenders).toHaveCount(1);
  await tenders.click();
  await expect(page.getByText('请到pc端查看该标讯')).toBeVisible();
});

test('reloads the counts and a page of the list after errors, and shows error messages', async ({
  app,
  page,
  sandbox,
}) => {
  const errorBody = { success: false, desc: '服务繁忙，请稍后再试' };
  // Set before the app opens, so that no request for the counts can come earlier. With times: 1
  // the retry gets the usual answer.
  await sandbox.overrideResponse({ path: COUNTS, body: {}, status: 500, times: 1 });
  await app.open({ as: 'supplier' });
  await page.getByText('投标数').click();
  await page.getByText('重试一下').click();

  const tenders = page.getByRole('button', { name: /招标编号/ });
  await expect(tenders.first()).toBeVisible();
  // Waiting for the first card before this makes the error hit a later page of the list, not the
  // first one.
  await sandbox.overrideResponse({ path: LIST, body: errorBody, times: 1 });
  const retry = page.getByText('数据加载失败,请点击重试');
  await expect(async () => {
    await tenders.last().scrollIntoViewIfNeeded();
    await expect(retry).toBeInViewport({ timeout: 200 });
  }).toPass();
  await expect(tenders.last()).toBeInViewport();
  await retry.click();
  await expect(tenders.nth(20)).toBeAttached();

  await sandbox.overrideResponse({ path: LIST, body: errorBody, times: 1 });
  await sandbox.overrideResponse({ path: COUNTS, body: errorBody, times: 1 });
  await app.tab('报名中(6)').click();
  await expect(page.getByText(errorBody.desc).first()).toBeVisible();
  await expect(page.getByText('抱歉，暂未找到相关数据!')).toBeVisible();
  // The counts failed too, yet the tab keeps the figure it had before.
  await expect(app.tab('报名中(6)')).toBeVisible();
});

test('an error of the counts is shown after a tab press or a pull, but not on return', async ({
  app,
  page,
  sandbox,
}) => {
  await app.open({ as: 'supplier' });
  await page.getByText('投标数').click();
  const tenders = page.getByRole('button', { name: /招标编号/ });
  await expect(tenders.first()).toBeVisible();
  // Without times the error stays for the return, the pull and the tab press alike.
  await sandbox.overrideResponse({ path: COUNTS, body: { success: false, desc: '服务繁忙，请稍后再试' } });
  const error = page.getByText('服务繁忙，请稍后再试');

  await tenders.first().click();
  await expect(page.getByRole('heading', { name: '标讯详情' })).toBeVisible();
  // The wait has to begin before the return, or a quick response could be missed.
  const recounted = page.waitForResponse(response => response.url().endsWith(COUNTS));
  await app.phone('back');
  await recounted;
  // A check with toBeHidden would pass at once, before a message had time to appear. Waiting up to
  // 1.5 seconds and turning the timeout into false proves that none came.
  const isShown = error.waitFor({ timeout: 1500 }).then(
    () => true,
    () => false,
  );
  expect(await isShown).toBe(false);

  await app.pullToRefresh();
  await expect(error).toBeVisible();
  // The first message must be gone, or it would satisfy the check after the tab press.
  await expect(error).toBeHidden();
  await app.tab('报名中(6)').click();
  await expect(error).toBeVisible();
});

type Point = { x: number; y: number };

/**
 * Sends touch events over the DevTools protocol, which only Chromium offers. From x 320 to 100,
 * the first of the 15 moves reaches about 305.3 and the last exactly 100.
 */
async function swipe(page: Page, from: Point, to: Point) {
  const session = await page.context().newCDPSession(page);
  const touch = (type: 'touchStart' | 'touchMove' | 'touchEnd', ...touchPoints: Point[]) =>
    session.send('Input.dispatchTouchEvent', { type, touchPoints });
  const steps = 15;
  const at = (step: number, axis: 'x' | 'y') => from[axis] + ((to[axis] - from[axis]) * step) / steps;
  await touch('touchStart', from);
  for (let step = 1; step <= steps; step++) await touch('touchMove', { x: at(step, 'x'), y: at(step, 'y') });
  // The protocol wants an empty list of points at the end of a touch, which the rest parameter
  // yields here.
  await touch('touchEnd');
}
