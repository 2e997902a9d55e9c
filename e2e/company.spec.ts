/*
 * Checks the company pages behind the 我的 tab: qualifications with their filters and certificates,
 * the member list, and the invitation of colleagues. The tests compare what the screens show with
 * the sandbox's data, and in one case also with the requests the app has sent. Several answers are
 * overridden to report a failure and still carry data, because the screens must then show both the
 * message and the rows.
 */
import type { Page } from '@playwright/test';
import { expect, test } from './app';

/**
 * The exact match matters for names like 证书1, which would otherwise also match 证书10.
 */
const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true });

test('filters qualifications by type and validity, and shows their certificates', async ({ app, page, sandbox }) => {
  await app.open({ as: 'supplier' });
  await app.tab('我的').click();
  await page.getByText('企业资质', { exact: true }).click();
  // A filter is found by the label it shows at the moment. Once 荣誉资质 is chosen, that text replaces
  // 资质类型, so the next change of the type has to ask for 荣誉资质.
  const choose = async (filter: string, option: string) => {
    await page.getByText(filter, { exact: true }).first().click();
    await page.getByRole('option', { name: option, exact: true }).click();
  };
  await expect(page.getByText('营业执照')).toBeVisible();
  await choose('资质类型', '荣誉资质');
  const card = (name: string) => page.getByRole('button', { name });
  await expect(card('高新技术企业证书')).toContainText(/有效期\d{4}-\d\d-\d\d/);
  await expect(card('湖北省守合同重信用企业')).toContainText('有效期长期有效');
  await choose('有效期', '长期有效');
  await expect(page.getByText('湖北省守合同重信用企业')).toBeVisible();
  await expect(page.getByText('高新技术企业证书')).toBeHidden();
  await choose('荣誉资质', '全部');
  await app.expectValues({ '编号：': '91420100MA4KX58001', 等级: '--', 有效期: '长期有效' });
  const requests = await sandbox.getRequests('/api/zuv-erer/supplier/qualification/page');
  // One request for opening the screen and one for each of the three choices, in this order. An
  // untouched validity is sent as null, whereas choosing 全部 for the type sends an empty string.
  expect(requests.map(({ body }) => (body as { param?: object }).param)).toEqual([
    undefined,
    { qualifyType: 'HONOUR', permanent: null },
    { qualifyType: 'HONOUR', permanent: true },
    { qualifyType: '', permanent: true },
  ]);

  // Has to be in place before the qualification opens, so that its pictures fail at the first
  // attempt.
  await sandbox.overrideResponse({ path: '/certificates/*', status: 500 });
  await page.getByText('91420100MA4KX58001').click();
  await app.expectValues({
    企业资质名称: '营业执照',
    资质证书编号: '91420100MA4KX58001',
    资质等级: '--',
    证书有效期: '长期有效',
    上传时间: /^\d{4}-/,
  });
  const failure = page.getByText('图片加载失败，点击重试');
  await expect(failure).toBeVisible();
  await sandbox.clearOverrides();
  await failure.click();
  await expect(failure).toBeHidden();
  await button(page, '证书1').click();
  const picture = page.getByRole('dialog').locator('img').first();
  // The natural width stays 0 until the picture has loaded, and also if it is broken, so a visible
  // element alone would prove less.
  await expect.poll(() => picture.evaluate((image: HTMLImageElement) => image.naturalWidth)).toBeGreaterThan(0);
});

test('lists all members, and copies an invitation', async ({ app, page }) => {
  await app.open({ as: 'supplier' });
  await app.tab('我的').click();
  await page.getByText('成员管理').click();
  await expect(page.getByText('张海峰')).toBeVisible();
  await app.expectValues({ 账号: 'supplier', 手机: '13800000001', 姓名: '陈立新', ID: '100201' });
  // The wheel acts where the pointer is, hence the move onto the list first. Scrolling repeats
  // because one turn may not reach the last members.
  await expect(async () => {
    await page.mouse.move(200, 500);
    await page.mouse.wheel(0, 3000);
    await expect(page.getByText('吕梦琪')).toBeVisible({ timeout: 500 });
  }).toPass();

  await page.getByText('邀请成员').click();
  await app.expectValues({ 账号: 'xuchunhua', 手机: '13871005501', 注册时间: /15:04:00$/ });
  // Browsers provide no clipboard on pages without HTTPS.
  await page.evaluate(() => Object.defineProperty(navigator, 'clipboard', { value: undefined, configurable: true }));
  await button(page, '复制').click();
  await expect(page.getByText('复制失败')).toBeVisible();
  // The undefined value was an own property hiding the browser's clipboard. Deleting it, which
  // configurable: true allows, brings the real one back.
  await page.evaluate(() => Reflect.deleteProperty(navigator, 'clipboard'));
  // Reading the clipboard back in the page needs the permission as much as writing does.
  await page.context().grantPermissions(['clipboard-read', 'clipboard-write']);
  await button(page, '复制').click();
  await expect(page.getByText('复制成功')).toBeVisible();
  expect(await page.evaluate(() => navigator.clipboard.readText())).toMatch(
    /^您的同事 陈立新 邀请您注册！\n注册组织：湖北恒泽建材有限公司\n注册链接：http\S+$/,
  );
});

test('shows the invited members together with the error messages of the service', async ({ app, page, sandbox }) => {
  await app.open({ as: 'supplier' });
  await app.tab('我的').click();
  await page.getByText('成员管理').click();
  // The rows come inside an answer marked as failed, and must be shown all the same.
  const registered = { records: [{ userId: 1, loginName: 'fangjingyi' }], totalCount: 1 };
  await sandbox.overrideResponse({
    path: '/ifs/ostrel/app/client/v1/user/pageInvitedRolePage',
    body: { success: false, message: '部分记录暂不可见', data: registered },
  });
  await sandbox.overrideResponse({
    path: '/ifs/ostrel/app/client/v1/user/getInvitedRoleRegisterInfo',
    body: { success: false, message: '暂不能邀请' },
  });
  await page.getByText('邀请成员').click();
  await expect(page.getByText('暂不能邀请')).toBeVisible();
  await expect(page.getByText('部分记录暂不可见')).toBeVisible();
  await expect(page.getByText('fangjingyi')).toBeVisible();
});

test('shows a partial list of members with its error message, and hides the invitation from buyers', async ({
  app,
  page,
  sandbox,
}) => {
  await app.open({ as: 'buyer' });
  await app.tab('我的').click();
  const data = { records: [{ id: 1, name: '方静怡' }], totalCount: 1 };
  await sandbox.overrideResponse({
    path: '/ifs/ostrel/app/client/v1/user/page',
    body: { success: false, message: '部分成员暂不可见', data },
  });
  await page.getByText('成员管理').click();
  await expect(page.getByText('部分成员暂不可见')).toBeVisible();
  await expect(page.getByText('方静怡')).toBeVisible();
  // Checked only after the member is visible, since on a screen still loading the button would be
  // absent anyway.
  await expect(page.getByText('邀请成员')).toBeHidden();

  // This time the failure brings no data. The test relies on the newer override of the same path
  // taking effect.
  await sandbox.overrideResponse({
    path: '/ifs/ostrel/app/client/v1/user/page',
    body: { success: false, message: '成员服务维护中' },
  });
  await app.pullToRefresh();
  await expect(page.getByText('成员服务维护中')).toBeVisible();
});
