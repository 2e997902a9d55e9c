/*
 * Drives the supplier's home screen and the screens it leads to, with the service answers
 * controlled by the sandbox. A test usually sets up pauses or overrides, opens the app as a
 * supplier, and then compares visible text with what those answers should produce. Overrides set
 * before the app opens shape its first load, while later ones affect the requests that follow. The
 * text 暂无数据 stands in for the content of a card without data, so several tests count it to learn
 * how many cards are empty. Links sent to the phone open deeper screens directly.
 */
import { createScreenLink } from '../sandbox/commands';
import { expect, test } from './app';

test("shows each card as soon as its data has loaded, and explains the supplier's level", async ({
  app,
  page,
  sandbox,
}) => {
  // Holding back just the tender search leaves the other cards free to load, so they must not wait
  // for the slowest one.
  await sandbox.pauseResponse({ path: '/portal/tender/search' });
  await app.open({ as: 'supplier' });

  await expect(page.getByRole('button', { name: /待办 ?\d+/ })).toBeVisible();
  await expect(page.getByRole('button', { name: /签约额/ })).toContainText(/\d万/);
  await expect(page.getByText('关于平台系统升级维护的通知')).toBeVisible();
  await expect(page.getByText('产品质量(30)')).toBeVisible();
  await expect(page.getByText('您的得分已超过 90% 的同类分供方')).toBeVisible();
  await expect(page.getByText('供应链金融')).toBeVisible();
  // Finding nothing here proves that the tenders are still pending while the other cards are
  // visible. Without this check, the three matches after resuming would say nothing about the
  // order.
  await expect(page.getByText('剩余')).toHaveCount(0);
  await sandbox.resumeResponses();
  await expect(page.getByText('剩余')).toHaveCount(3);
  await expect(page.getByText('暂无数据')).toHaveCount(0);

  await page.getByText('黄金').click();
  await expect(page.getByText('品质稳定、服务周到')).toBeVisible();
  await page.getByRole('button', { name: '关闭' }).click();
  await expect(page.getByText('品质稳定、服务周到')).toBeHidden();
});

test('hides the comparison with other companies before the first assessment', async ({ app, page, sandbox }) => {
  // The answer is successful but has no results, so the card must not turn a ranking of 0 into a
  // comparison.
  const data = { score: 0, avgScore: 0, ranking: 0, resultCount: 0, quotaDimension: [], dimensionScore: [] };
  await sandbox.overrideResponse({ path: '/supplier/wb/home/radar', body: { success: true, data } });
  await app.open({ as: 'supplier' });
  // This has to come before the check for zero matches, which would also pass while the card is
  // still loading.
  await expect(page.getByText('暂无数据')).toBeVisible();
  await expect(page.getByText('您的得分已超过')).toHaveCount(0);
});

test('stays usable when all services fail, and reloads only failed cards on return', async ({ app, page, sandbox }) => {
  for (const path of ['/api/quarn/*', '/portal/*', '/supplier/*'])
    await sandbox.overrideResponse({ path, status: 500 });
  await app.open({ as: 'supplier' });
  await expect(page.getByText('暂无数据')).toHaveCount(6);

  // With the services failing, taps still have to get a response: first an error message, then the
  // notice of an entry that is under construction.
  await page.getByText('集采计划').click();
  await page.getByText('更多').first().click();
  await expect(page.getByText('操作失败')).toBeVisible();
  await page.getByText('询价报价').click();
  await expect(page.getByText('建设中,敬请期待！')).toBeVisible();

  const news = '/api/quarn/v1/mobile/dynamic/pageList';
  // Clearing comes first because it would also remove the override for the news. That one applies
  // to a single request, so returning to the tab repairs five of the six cards and leaves one
  // empty, and the next news request succeeds.
  await sandbox.clearOverrides();
  await sandbox.overrideResponse({ path: news, status: 500, times: 1 });
  await app.tab('工作台').click();
  await app.tab('首页').click();
  await expect(page.getByText('暂无数据')).toHaveCount(1);
  await expect(page.getByText('产品质量(30)')).toBeVisible();
  // The number of requests so far marks where the return from the background begins. Slicing off
  // that many leaves the paths requested afterwards.
  const before = await sandbox.getRequests();
  // The factor 3,600,000 is one hour in milliseconds, so the app spends eight hours in the
  // background. Even then, cards that already have data are not requested again.
  await app.phone('background', 8 * 3_600_000);
  await expect(page.getByText('关于平台系统升级维护的通知')).toBeVisible();
  await expect(page.getByText('暂无数据')).toHaveCount(0);
  const reloadedPaths = (await sandbox.getRequests()).slice(before.length).map(({ path }) => path);
  // The filter ignores unrelated requests that may also be sent on return. Comparing with a list
  // of one path fails both if another card reloads and if the news is requested twice.
  expect(
    reloadedPaths.filter(path => /dynamic|businessInfo|radar|ratingLevel|Shortcuts|tender|collectPlan/.test(path)),
  ).toEqual([news]);
});

test('loads missing cards as soon as the network is back after an offline start', async ({ app, page, sandbox }) => {
  await app.open({ as: 'supplier' });
  // The connection is dropped only after a normal start, so the reload is what meets the missing
  // network.
  await sandbox.overrideResponse({ path: '/*', drop: true });
  await page.reload();
  await expect(page.getByText('暂无数据')).toHaveCount(6);
  // Nothing is tapped after this, so the app itself has to notice that requests work again.
  await sandbox.clearOverrides();
  await expect(page.getByText('产品质量(30)')).toBeVisible();
  await expect(page.getByText('暂无数据')).toHaveCount(0);
});

test('opens another screen from every card, and keeps the scroll position on return', async ({
  app,
  page,
  sandbox,
}) => {
  await app.open({ as: 'supplier' });
  const title = page.getByText('我的权益');
  await expect(page.getByText('产品质量(30)')).toBeVisible();

  // Locators are resolved anew at each use, so the list stays valid although the home screen is
  // left and shown again in every round.
  const cards = [
    page.getByRole('button', { name: /投标数/ }),
    page.getByRole('button', { name: /签约额/ }),
    page.getByText('更多').first(),
    page.getByText('招标企业').first(),
    page.getByText('更多').nth(1),
    page.getByText('关于平台系统升级维护的通知'),
    page.getByText('电子保函'),
    page.getByText('投诉建议'),
  ];
  for (const card of cards) {
    await card.scrollIntoViewIfNeeded();
    // The position is measured after scrolling to the card, because that scrolling moves the
    // title. An equal box after going back means that the scroll offset was kept.
    const place = await title.boundingBox();
    await card.click();
    await expect(title).toBeHidden();
    await app.phone('back');
    await expect(title).toBeVisible();
    expect(await title.boundingBox()).toEqual(place);
  }

  await page.getByText('集采计划').click();
  await page.getByText(/钢材集中采购计划/).click();
  await expect(page.frameLocator('iframe').getByText('共42项')).toBeVisible();
  // The frame's content is awaited before this, so the jump request has been sent by now. The last
  // entry is taken in case there were earlier ones.
  const [jump] = await sandbox
    .getRequests('/ifs/ostrel/app/client/v1/oauth/getExternalJumpUrl')
    .then(all => all.slice(-1));
  expect(jump.query).toMatchObject({ appKey: 'collect-plan', jumpUrl: expect.stringContaining('/plans.html') });
  await app.phone('back');

  await page.getByRole('button', { name: /消息 ?\d+/ }).click();
  await expect(page.getByLabel('未读').first()).toBeVisible();
});

test('moves the keyboard focus from the open tab to the tab bar, and skips hidden tabs', async ({ app, page }) => {
  await app.open({ as: 'supplier' });
  // Visiting the second tab first gives it content that is hidden afterwards. A single Tab press
  // from the button must then reach the tab bar without stopping in that content.
  await app.tab('工作台').click();
  await expect(page.getByText('业务系统')).toBeVisible();
  await app.tab('首页').click();
  await page.getByRole('button', { name: '廉洁举报' }).focus();
  await page.keyboard.press('Tab');
  await expect(app.tab('首页')).toBeFocused();
});

test('filters news by category, and opens attached documents', async ({ app, page }) => {
  await app.open({ as: 'supplier' });
  // The category chosen on the home screen has to be selected in the full list as well.
  await page.getByRole('tab', { name: '平台公告' }).click();
  await page.getByText('更多').nth(1).click();

  await expect(page.getByRole('tab', { name: '平台公告', selected: true })).toBeVisible();
  await expect(page.getByText('已加载全部数据')).toBeVisible();
  await page.getByRole('tab', { name: '政策法规' }).click();
  await expect(page.getByText('保障中小企业款项支付条例要点')).toBeVisible();
  await page.getByRole('tab', { name: '平台公告' }).click();

  await page.getByRole('button', { name: /关于启用新版电子合同模板的通知/ }).click();
  await expect(page.frameLocator('iframe').getByText('坚持公开、公平、公正')).toBeVisible();
  await page.getByRole('button', { name: '招标文件示例.pdf' }).click();
  await expect(page.getByText('文件预览')).toBeVisible();
  // Going back closes one layer at a time: first the preview, then the article, which reveals the
  // list with its category unchanged.
  await app.phone('back');
  await expect(page.getByText('文件预览')).toBeHidden();
  await app.phone('back');
  await expect(page.getByRole('tab', { name: '平台公告', selected: true })).toBeVisible();
});

test('shows a message when responses contain no news or a link is incomplete', async ({ app, page, sandbox }) => {
  const news = '/api/quarn/v1/mobile/dynamic';
  const emptyMessage = page.getByText('抱歉，暂未找到相关数据!');
  // Both answers leave the news card empty: one has no body at all, and the other is successful
  // but holds an object with one category under the key 101.
  for (const body of [null, { code: 200, success: true, data: { 101: '平台公告' } }]) {
    await sandbox.overrideResponse({ path: `${news}/categoryAll`, body });
    await app.open({ as: 'supplier' });
    await expect(page.getByText('暂无数据')).toHaveCount(1);
    await page.getByText('更多').nth(1).click();
    await expect(emptyMessage).toBeVisible();
  }
  await sandbox.overrideResponse({ path: `${news}/detail`, body: null });
  await app.phone('link', createScreenLink('DynamicDetailScreen', { id: 1001 }));
  // The news list opened earlier can show the same message below this screen, so the last match is
  // the one that counts.
  await expect(emptyMessage.last()).toBeVisible();
  await app.phone('link', createScreenLink('DynamicDetailScreen'));
  await expect(page.getByText('链接中的信息不完整，无法打开该页面')).toBeVisible();
});

test('loads procurement plans page by page, and shows error messages', async ({ app, page, sandbox }) => {
  const path = '/api/quarn/v1/mobile/collectPlan/pageList';
  await app.open({ as: 'supplier' });
  await expect(page.getByText('经营动态')).toBeVisible();
  // The error is in the body rather than in the HTTP status, and its message has to reach the user
  // unchanged.
  await sandbox.overrideResponse({ path, body: { code: 500, message: '您没有查看集采计划的权限' } });
  await app.phone('link', createScreenLink('GroupProcurementPlanListScreen'));
  await expect(page.getByText('您没有查看集采计划的权限')).toBeVisible();

  // If the first page doesn't fill the screen, the next one loads automatically.
  const short = { records: [{ hierarchy: 0, typeName: '年度集采' }], totalCount: 30 };
  // The permission error would otherwise answer the retry too. The short page is then used once: 1
  // of 30 records, so the following page comes from the sandbox's regular data.
  await sandbox.clearOverrides();
  await sandbox.overrideResponse({ path, body: { code: 200, data: short }, times: 1 });
  await page.getByText('重试一下').click();
  await expect(page.getByText('年度集采').first()).toBeVisible();
  const rows = page.getByText('公司级', { exact: true });
  await expect(rows.first()).toBeVisible();
  // The count is taken before scrolling to the last row, and polled afterwards because the next
  // page arrives with a delay.
  const before = await rows.count();
  await rows.last().scrollIntoViewIfNeeded();
  await expect.poll(() => rows.count()).toBeGreaterThan(before);
});

test('uploads a photo for an appeal, and allows deleting it afterwards', async ({ app, page, sandbox }) => {
  await app.open({ as: 'supplier' });
  await expect(page.getByText('经营动态')).toBeVisible();
  await app.phone('link', createScreenLink('EvaluationListScreen'));
  await page.getByText('查看详情').first().click();

  // The pause keeps the upload unfinished long enough to see that the photo can be neither opened
  // nor deleted.
  await sandbox.pauseResponse({ path: '/UploadHandler.ashx' });
  await page.getByRole('button', { name: '添加文件' }).click();
  await page.getByText('拍摄', { exact: true }).click();
  await page.getByRole('button', { name: '拍照' }).click();
  const photograph = page.getByRole('button', { name: /\.jpg$/ });
  const remove = page.getByRole('button', { name: '删除' });
  await expect(photograph).toBeDisabled();
  await expect(remove).toBeHidden();
  await sandbox.resumeResponses();
  await expect(photograph).toBeEnabled();
  await remove.click();
  await expect(photograph).toBeHidden();
  expect(await sandbox.getRequests('/UploadHandler.ashx')).toHaveLength(1);
});

test('limits the length of the explanation of an appeal', async ({ app, page }) => {
  await app.open({ as: 'supplier' });
  await expect(page.getByText('经营动态')).toBeVisible();
  await app.phone('link', createScreenLink('EvaluationListScreen'));
  await page.getByText('查看详情').first().click();
  const explanation = page.getByPlaceholder('请输入', { exact: true });
  // This text has exactly ten characters. The eleventh is typed with real key presses at the end,
  // so it has to be refused there while the counter stays at 10/10.
  await explanation.fill('十个字的申诉说明文字');
  await explanation.press('End');
  await explanation.pressSequentially('多');
  await expect(explanation).toHaveValue('十个字的申诉说明文字');
  await expect(page.getByText('10/10')).toBeVisible();
});
