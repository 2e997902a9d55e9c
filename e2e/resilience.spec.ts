import { expect, test } from './app';

const shortcuts = '/api/quarn/v1/mobile/shortcut/getShortcutList';

const quality = { quotaDimensionCode: 'q', quotaDimensionName: '产品质量', quotaDimensionScore: 30 };
const radarOf = (quotaDimension: unknown[]) => ({
  path: '/supplier/wb/home/radar',
  body: { success: true, data: { score: null, ranking: null, quotaDimension, dimensionScore: null } },
});

test('null fields leave the home tab and the workbench whole, after a restart too', async ({ app, page, sandbox }) => {
  await sandbox.answer(radarOf([quality]));
  await sandbox.answer({ path: '/portal/*', body: { success: true, data: { records: null, totalCount: null } } });
  const category = { shortcutCatCode: 'a', shortcutCatName: '合同与结算', shortcuts: null };
  const data = { myShortcuts: null, allShortcuts: [category] };
  await sandbox.answer({ path: shortcuts, body: { success: true, data } });

  await app.open({ as: 'supplier' });
  for (const start of ['first', 'again']) {
    if (start === 'again') await page.reload();
    await expect(page.getByText('产品质量(30)')).toBeVisible();
    await app.tab('工作台').click();
    await expect(page.getByText('合同与结算')).toBeVisible();
  }
  await expect(page.getByText('界面出错啦')).toHaveCount(0);
});

test('an error in one screen leaves the rest usable, and goes away when tried again', async ({
  app,
  page,
  sandbox,
}) => {
  const notice = page.getByText('界面出错啦，请退出重新进入');
  await sandbox.answer(radarOf([null]));
  await app.open({ as: 'supplier' });
  await expect(notice).toBeVisible();
  await app.tab('消息').click();
  await expect(page.getByText('我的消息')).toBeVisible();

  await sandbox.answerAsUsual();
  await app.tab('首页').click();
  await page.getByText('重试一下').click();
  await expect(page.getByText('产品质量(30)')).toBeVisible();
  await expect(notice).toBeHidden();
});
