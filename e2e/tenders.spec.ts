/*
 * Covers the public tenders: searching them, opening one by link or from the results, and marking
 * them as favourites. Most of the tests on favourites hold an answer with pauseResponse, check
 * what the screen shows meanwhile, and then release it to see whether the state lasts. Locators
 * are looked up afresh on each use, so the same star can stand for a row in the search or on the
 * home tab, depending on the screen in front. Waits for a request or response are set up before
 * the action that causes it, since an earlier one would be missed.
 */
import { createScreenLink } from '../sandbox/commands';
import { expect, test } from './app';

test('searches tenders by keyword, area and type, and keeps the scroll position on return', async ({
  app,
  page,
  sandbox,
}) => {
  await app.open({ as: 'supplier' });
  await app.phone('link', createScreenLink('PublicTenderScreen'));
  const count = page.getByText('已为您找到');
  await expect(count).toHaveText('已为您找到72条招标采购');

  const field = page.getByPlaceholder('请输入要搜索的关键字');
  await field.fill('武汉');
  await field.press('Enter');
  await page.getByRole('button', { name: '地区' }).click();
  // Confirming without a city brings up a message and leaves the picker open, so the test can
  // carry on in it.
  await page.getByText('确定', { exact: true }).click();
  await expect(page.getByText('请选择城市')).toBeVisible();
  await page.getByRole('tab', { name: '湖北省' }).click();
  // Choosing everything within 湖北省 sends the code of the province itself, which is the areaCode
  // 420000 expected below.
  await page.getByRole('checkbox', { name: '全部' }).click();
  await page.getByText('确定', { exact: true }).click();
  await page.getByRole('button', { name: '招标类型' }).click();
  await page.getByRole('option', { name: '劳务分包' }).click();
  // The requests are read once, so wait until the number of results shows that the filters have
  // taken effect.
  await expect(count).not.toHaveText('已为您找到72条招标采购');
  const searches = await sandbox.getRequests('/portal/tender/search');
  expect(searches.at(-1)?.body).toMatchObject({
    param: { keywords: '武汉', query: '武汉', areaCode: '420000', categoryTypeCode: 2 },
  });

  // The filter button now bears the name of the chosen province. Opening it again must bring back
  // both the tab and the ticked box.
  await page.getByRole('button', { name: '湖北省' }).click();
  await expect(page.getByRole('checkbox', { name: '全部' })).toBeChecked();
  await expect(page.getByRole('tab', { name: '湖北省' })).toBeInViewport();
  // Area, type and keyword are undone one after another, each by its own control. The full 72
  // results return only when all three are gone.
  await page.getByText('重置', { exact: true }).click();
  await page.getByRole('button', { name: '劳务分包', exact: true }).click();
  await page.getByRole('option', { name: '全部' }).click();
  await page.getByRole('button', { name: '清除' }).click();
  await expect(count).toHaveText('已为您找到72条招标采购');

  const far = page.getByRole('button', { name: /-0030/ });
  await page.mouse.move(195, 500);
  // Rows further down load while scrolling, so each pass scrolls another 600 pixels and looks
  // again. The short timeout keeps a pass that finds nothing from waiting long.
  await expect(async () => {
    await page.mouse.wheel(0, 600);
    await expect(far).toBeInViewport({ timeout: 200 });
  }).toPass();
  await far.click();
  await page.getByRole('checkbox', { name: '收藏', exact: true }).click();
  await expect(page.getByText('已收藏', { exact: true })).toBeVisible();
  await app.phone('back');
  await expect(far).toBeInViewport();
  // Every div around the row contains the button, and outer ones come first in the document. The
  // last match is thus the innermost, which holds the star of this row alone.
  await expect(page.locator('div', { has: far }).last().getByRole('checkbox', { name: '收藏' })).toBeChecked();
});

test('deletes single and selected favourites', async ({ app, page, sandbox }) => {
  await app.open({ as: 'supplier' });
  await app.phone('link', createScreenLink('MyCollected'));
  await app.expectValues({
    '招标企业：': /^Merridan/,
    '招标编号：': /^[A-Z]{2}[-/]/,
    '项目状态：': '报名中',
    '截止时间：': /^\d{4}-/,
  });
  const path = '/portal/tender/favorite/cancel';
  // The answer reports success but carries data: false, which the app has to treat as a failure.
  await sandbox.overrideResponse({ path, times: 1, body: { success: true, message: '操作成功', data: false } });
  await page.getByText('取消收藏').first().click();
  await expect(page.getByText('取消收藏失败')).toBeVisible();
  // The exact match leaves out the message 取消收藏失败, which may still be visible and contains the
  // same words.
  await page.getByText('取消收藏', { exact: true }).first().click();
  await expect(page.getByText('取消收藏成功')).toBeVisible();

  await page.getByText('管理', { exact: true }).click();
  await page.getByRole('checkbox', { name: '全选 0/20' }).click();
  await sandbox.overrideResponse({ path, times: 1, body: { success: false, message: '服务繁忙，请稍后再试' } });
  await page.getByText('删除', { exact: true }).click();
  await expect(page.getByText('服务繁忙，请稍后再试')).toBeVisible();
  await sandbox.pauseResponse({ path });
  // The second click lands while the first deletion is still held, and must not send another
  // request.
  await page.getByText('删除', { exact: true }).dblclick();
  await sandbox.resumeResponses();
  await expect(page.getByText('删除成功')).toBeVisible();
  const requests = await sandbox.getRequests(path);
  // Two single removals, the refused deletion and one request for the double click make four. The
  // last one carries all 20 selected entries.
  expect(requests).toHaveLength(4);
  expect(requests[3].body).toHaveLength(20);

  // One favourite was removed singly and 20 together, so these three are left of 24.
  await expect(page.getByText('取消收藏')).toHaveCount(3);
  await page.getByText('招标编号').first().click();
  // With the deletion held, the list can drop to two entries only by applying the change before
  // the server confirms it.
  await sandbox.pauseResponse({ path: '/portal/tender/favorite/*', method: 'DELETE' });
  await page.getByText('已收藏', { exact: true }).click();
  await app.phone('back');
  await expect(page.getByText('取消收藏')).toHaveCount(2);
  const reload = page.waitForResponse(/favorite\/search/);
  await sandbox.resumeResponses();
  await reload;
  // The count must also hold after the reload, when the list comes from the server again.
  await expect(page.getByText('取消收藏')).toHaveCount(2);
});

test('resets the star if saving a favourite fails, and updates it on every screen otherwise', async ({
  app,
  page,
  sandbox,
}) => {
  await app.open({ as: 'buyer' });
  await app.phone('link', createScreenLink('PublicTenderScreen'));
  await expect(page.getByText('已为您找到')).toBeVisible();
  const star = page.getByRole('checkbox', { name: '收藏' }).first();
  const path = '/portal/tender/favorite';
  // Holds the refusal, so that the star can be seen changing at once before it is set back.
  await sandbox.pauseResponse({ path, times: 1, body: { success: false, message: '招标信息不存在或已撤回' } });
  await star.click();
  await expect(star).toBeChecked();
  await sandbox.resumeResponses();
  await expect(page.getByText('招标信息不存在或已撤回')).toBeVisible();
  await expect(star).not.toBeChecked();

  await star.click();
  await app.phone('back');
  await expect(app.tab('首页')).toBeVisible();
  // The star is now the first one on the home tab, which has to show what was saved on the search
  // screen.
  await expect(star).toBeChecked();

  // The request of the second press must wait for that of the first one.
  await sandbox.pauseResponse({ path: `${path}/*`, method: 'DELETE' });
  await star.click();
  await star.click();
  await sandbox.resumeResponses();
  await expect(star).toBeChecked();
  // Saving posts to the path itself, while removing sends a DELETE to an address below it, so the
  // filter needs both conditions.
  const writes = async () =>
    (await sandbox.getRequests()).filter(request => request.path === path || request.method === 'DELETE');
  await expect
    .poll(async () => (await writes()).map(({ method }) => method))
    .toEqual(['POST', 'POST', 'DELETE', 'POST']);
});

test('keeps the new state of a star while it is being saved, even during another search', async ({
  app,
  page,
  sandbox,
}) => {
  await app.open({ as: 'supplier' });
  await app.phone('link', createScreenLink('PublicTenderScreen'));
  // The home tab also contains stars, so wait until it is hidden.
  await expect(app.tab('首页')).toBeHidden();
  const star = page.getByRole('checkbox', { name: '收藏' }).first();
  await expect(star).not.toBeChecked();
  const path = '/portal/tender/favorite';
  await sandbox.pauseResponse({ path });
  await star.click();
  const search = '/portal/tender/search';
  const waitForSearch = () => page.waitForRequest(request => request.url().endsWith(search));
  await page.getByText('招标类型', { exact: true }).click();
  // Runs a search while the favourite is still being saved. Its results must not switch the star
  // off.
  await Promise.all([waitForSearch(), page.getByRole('option', { name: '全部' }).click()]);
  await expect(star).toBeChecked();
  // Releasing the save sets off another search. Its response is awaited too, because the star
  // could still change when those results arrive.
  const [searchRequest] = await Promise.all([waitForSearch(), sandbox.resumeResponses()]);
  await searchRequest.response();
  await expect(star).toBeChecked();

  // The star is saved, but the visible results were loaded before that.
  await sandbox.pauseResponse({ path: search });
  // The search that follows this change is held, so the rows on screen still date from when the
  // star was set.
  await Promise.all([waitForSearch(), star.click()]);
  const next = page.getByRole('checkbox', { name: '收藏' }).nth(2);
  await next.click();
  await expect(next).toBeChecked();
  await page.getByRole('button', { name: '全部', exact: true }).click();
  await Promise.all([waitForSearch(), page.getByRole('option', { name: '物资采购' }).click()]);
  // Neither the press on another star nor a new search may bring back the outdated state of the
  // first one.
  await expect(star).not.toBeChecked();
});

test('opens a tender by link with its countdown and notice, and opens its bid only once', async ({ app, page }) => {
  await app.open({ as: 'supplier' });
  await app.phone('link', createScreenLink('PublicTenderScreen'));
  // Takes a number from the results, so that the link points to a tender the sandbox has. The
  // label is cut off below, leaving a code that begins with ZY.
  const number = await page
    .getByText(/^招标编号：ZY/)
    .first()
    .innerText();
  const params = { bizTenderCode: number.replace('招标编号：', ''), dataSource: 1, routerTitle: '幕墙工程' };
  await app.phone('link', createScreenLink('BussinessTenderInfo', params));

  await expect(page.getByRole('heading', { name: '幕墙工程' })).toBeVisible();
  await expect(page.getByText('投标截止剩')).toBeVisible();
  await app.expectValues({ 招标编号: /^ZY-/, 招标单位: /^Merridan/, 招标区域: /市$/, 投标截止: /^\d{4}-/ });
  const notice = page.frameLocator('iframe[title="正文"]');
  // Column titles stay on one line, no matter how many columns the table has.
  const cell = await notice.getByRole('cell', { name: '最高限价（元）' }).boundingBox();
  // A missing or hidden cell has no box, and the undefined height then fails the check too.
  expect(cell?.height).toBeLessThan(40);
  await expect(notice.getByText('公告中的脚本被执行了')).toHaveCount(0);
  // An area of an image map has no box of its own to aim at, so the click is dispatched directly
  // to the element.
  const [picture] = await Promise.all([page.waitForEvent('popup'), notice.locator('area').dispatchEvent('click')]);
  await picture.close();

  const enrol = page.getByText('立即报名');
  // Three quick clicks must open a single screen. If they opened more, one step back would not
  // reveal the button again.
  await enrol.click({ clickCount: 3 });
  await expect(enrol).toBeHidden();
  await app.phone('back');
  await expect(enrol).toBeVisible();
});

test('opens another tender from a search above an open tender', async ({ app, page }) => {
  await app.open({ as: 'supplier' });
  await app.phone('link', createScreenLink('PublicTenderScreen'));
  await expect(page.getByText('已为您找到')).toBeVisible();
  await page.getByText('招标企业').first().click();
  await expect(page.getByText('立即报名')).toBeVisible();
  await app.phone('link', createScreenLink('PublicTenderScreen'));
  const search = page.getByText('已为您找到');
  await expect(search).toBeVisible();
  await page.getByText('招标企业').first().click();
  await expect(search).toBeHidden();
  // The stack is now tender, search, tender. One step back must lead to the search, not to the
  // tender opened first.
  await app.phone('back');
  await expect(search).toBeVisible();
});

test('shows an error for a link to a tender without its number', async ({ app, page }) => {
  await app.open({ as: 'supplier' });
  // The link has no parameters, so the screen has no bizTenderCode to load and must say so.
  await app.phone('link', createScreenLink('BussinessTenderInfo'));
  await expect(page.getByText('链接中的信息不完整，无法打开该页面')).toBeVisible();
});
