/*
 * Checks that the app stays usable when data is malformed, the network drops, an external page
 * changes its header or the sign-in expires. Tests put faulty answers in place before the app
 * opens, since the home tab requests its data at once. Most then leave the affected screen and
 * return to it, to show that the failure neither spreads nor persists.
 */
import { expect, test } from './app';

/**
 * The JSON is percent-encoded because its quotes, braces and nested addresses would otherwise
 * break the query of the link.
 */
const command = (data: object) => `vantrelo://open?d=${encodeURIComponent(JSON.stringify(data))}`;

const shortcuts = '/api/quarn/v1/mobile/shortcut/getShortcutList';

/**
 * Valid entry that the home tab shows as name and score: 产品质量(30).
 */
const quality = { quotaDimensionCode: 'q', quotaDimensionName: '产品质量', quotaDimensionScore: 30 };
/**
 * The parameter is unknown so that a test can pass a valid list as well as a value of the wrong
 * type.
 */
const radarOf = (quotaDimension: unknown) => ({
  path: '/supplier/wb/home/radar',
  body: { success: true, data: { score: null, ranking: null, quotaDimension, dimensionScore: null } },
});

test('renders the home tab and the workbench despite null fields, even after a restart', async ({
  app,
  page,
  sandbox,
}) => {
  // One valid entry among null fields gives the test a visible sign that the chart was rendered.
  await sandbox.overrideResponse(radarOf([quality]));
  await sandbox.overrideResponse({
    path: '/portal/*',
    body: { success: true, data: { records: null, totalCount: null } },
  });
  const category = { shortcutCatCode: 'a', shortcutCatName: '合同与结算', shortcuts: null };
  const data = { myShortcuts: null, allShortcuts: [category] };
  await sandbox.overrideResponse({ path: shortcuts, body: { success: true, data } });

  await app.open({ as: 'supplier' });
  // The overrides have no limit on uses, so the second round meets the same null fields after a
  // reload, along with whatever the app stored in the first.
  for (const start of ['first', 'again']) {
    if (start === 'again') await page.reload();
    await expect(page.getByText('产品质量(30)')).toBeVisible();
    await app.tab('工作台').click();
    await expect(page.getByText('合同与结算')).toBeVisible();
  }
  await expect(page.getByText('界面出错啦')).toHaveCount(0);
});

test('keeps other screens usable after a render error, and recovers on retry', async ({ app, page, sandbox }) => {
  const notice = page.getByText('界面出错啦，请退出重新进入');
  // A string in place of the list makes the home tab fail while rendering.
  await sandbox.overrideResponse(radarOf('broken'));
  await app.open({ as: 'supplier' });
  await expect(notice).toBeVisible();
  await app.tab('消息').click();
  await expect(page.getByText('我的消息')).toBeVisible();

  // The normal data has to be back before the retry, which would otherwise fail in the same way.
  await sandbox.clearOverrides();
  await app.tab('首页').click();
  await page.getByText('重试一下').click();
  await expect(page.getByText('产品质量(30)')).toBeVisible();
  await expect(notice).toBeHidden();
});

test('lets the user leave a feature that failed to load offline, and opens it later', async ({ app, page }) => {
  await app.open({ as: 'supplier' });
  await app.tab('工作台').click();
  const orders = page.getByRole('button', { name: '订单管理' }).first();
  // The workbench must be loaded before the connection is cut, or the button would not be there to
  // tap.
  await expect(orders).toBeVisible();
  await page.context().setOffline(true);
  await orders.click();
  await expect(page.getByText('网络错误')).toBeVisible();
  await page.getByRole('button', { name: '返回' }).click();
  await page.context().setOffline(false);
  // The second tap has to load the feature again instead of repeating the earlier failure.
  await orders.click();
  await expect(page.getByText('订单编号').first()).toBeVisible();
});

test('keeps the header above an external page from a link, before and after login', async ({ app, page, sandbox }) => {
  // Both hosts reach the same server, but browsers treat them as different origins, which makes
  // the page external to the app.
  const url = `${sandbox.origin.replace('localhost', '127.0.0.1')}/pages/bridge.html`;
  // The link asks for a hidden header, yet the test expects one, with the title 页面能力 instead of
  // the one given here.
  const params = { url, title: { text: '登录' }, navigationOpt: { headerShown: false, title: { text: '登录' } } };
  const link = command({ name: 'WebViewScreen', type: 'replace', params });
  const header = page.getByRole('heading', { name: '页面能力' });
  const back = page.getByRole('button', { name: '返回' });

  // The fake clock goes in before the app loads, so that the app's timers run on it and the delay
  // below can be skipped.
  await page.clock.install();
  await app.open();
  await expect(page.getByPlaceholder('请输入密码')).toBeVisible();
  await app.phone('link', link);
  // On Android, the app opens a link one second after the tap.
  await page.clock.runFor(1000);
  await app.signIn();
  await expect(header).toBeVisible();
  await back.click();
  await expect(app.tab('首页')).toBeVisible();

  await app.phone('link', link);
  // The page first asks to hide the header and then to rename it. Seeing the new heading proves
  // that the header stayed.
  await page.frameLocator('iframe').getByRole('button', { name: '隐藏标题栏' }).click();
  await page.frameLocator('iframe').getByRole('button', { name: '修改标题' }).click();
  await expect(page.getByRole('heading', { name: '新的标题' })).toBeVisible();
  await back.click();
  await expect(app.tab('首页')).toBeVisible();
});

test("removes the user's screens and dialogs when the sign-in has expired", async ({ app, page, sandbox }) => {
  await app.open({ as: 'supplier' });
  await expect(page.getByText('产品质量(30)')).toBeVisible();
  await app.phone('link', command({ name: 'MyCollected' }));
  await expect(page.getByText('招标编号').first()).toBeVisible();
  await app.phone('link', command({ name: 'OrderMiniApp' }));
  // Leaves a dialog open above two of the user's screens, so that all of them have to be removed.
  await page.getByRole('button', { name: '拒绝', exact: true }).first().click();
  const question = page.getByText('确定拒绝此订单？');
  await expect(question).toBeVisible();
  // The tokens expire before the next link, so that opening it leads to the login screen.
  await sandbox.expireTokens();
  await app.phone('link', command({ name: 'PublicTenderScreen', type: 'replace' }));
  await expect(page.getByPlaceholder('请输入密码')).toBeVisible();
  // Going back from the login must not uncover anything of the previous user.
  await app.phone('back');
  await expect(page.getByPlaceholder('请输入密码')).toBeVisible();
  await expect(page.getByText('我的收藏')).toHaveCount(0);
  await expect(question).toHaveCount(0);
});
