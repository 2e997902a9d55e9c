import { openScreen } from '../sandbox/commands';
import { expect, test } from './app';

test('an expired sign-in ends on one login screen that says why', async ({ app, page, sandbox }) => {
  await app.open({ as: 'supplier' });
  // Requests still under way would meet the expiry first.
  await expect(page.getByText('产品质量(30)')).toBeVisible();
  await sandbox.expireTokens();
  // After so long the app asks anew who is signed in. What it then says doesn't stay, so the look-out comes first.
  await Promise.all([page.getByText('登录信息已过期').waitFor(), app.phone('background', 200_000)]);
  const account = page.getByPlaceholder('请输入帐号/手机号');
  await account.fill('supplier');
  await expect(app.tab('首页')).toHaveCount(0);
  await expect(account).toHaveValue('supplier');

  await app.signIn();
  await expect(app.tab('工作台')).toBeVisible();
});

test('a refused request opens the no-permission page once, and it closes', async ({ app, page, sandbox }) => {
  await sandbox.answer({ path: '/api/quarn/v1/mobile/shortcut/getShortcutList', status: 403 });
  await app.open({ as: 'supplier' });
  await app.tab('工作台').click();
  const notice = page.getByText('对不起，您暂无权限');
  await expect(notice).toBeVisible();
  await app.phone('back');
  await expect(notice).toBeVisible();
  await page.getByRole('button', { name: '返回' }).last().click();
  await expect(notice).toBeHidden();
  await expect(app.tab('工作台')).toBeVisible();
});

test('what lies over the app for the signed-in user ends with the sign-in', async ({ app, page, sandbox }) => {
  const expire = async () => {
    await sandbox.expireTokens();
    await app.phone('background', 200_000);
    await expect(page.getByPlaceholder('请输入密码')).toBeVisible();
    await expect(page.getByRole('dialog')).toHaveCount(0);
  };
  await sandbox.answer({ path: '/api/quarn/v1/mobile/shortcut/getShortcutList', status: 403 });
  await app.open({ as: 'supplier' });
  await app.tab('工作台').click();
  await page.getByRole('button', { name: '选择角色' }).click();
  await expect(page.getByRole('dialog')).toHaveCount(2);
  await expire();

  const legalPerson = { KEYS_AUTH_VISIBLE: '2', KEYS_LEGAL_PERSON_AUTH_VISIBLE: '1' };
  await app.open({ as: 'supplier', stored: legalPerson });
  await expect(page.getByRole('heading', { name: '温馨提示' })).toBeVisible();
  await expire();
});

test('a link opens its screen, after the login when nobody is signed in', async ({ app, page }) => {
  await page.clock.install();
  await app.open();
  await expect(page.getByPlaceholder('请输入密码')).toBeVisible();
  await app.phone('link', openScreen('AboutUsScreen'));
  await page.clock.runFor(1000);
  await app.signIn();
  await expect(page.getByRole('heading', { name: '关于我们' })).toBeVisible();
  await app.phone('back');
  await expect(app.tab('首页')).toBeVisible();
});

// A phone runs a link a second after it was tapped: here before the login's answer, and after it.
for (const delay of [1500, 0]) {
  test(`a link tapped during a login of ${delay} ms opens its screen`, async ({ app, page, sandbox }) => {
    await sandbox.answer({ path: '/api/hesper/v1/login/mobile/appLogin', delay });
    await app.open();
    await app.signIn();
    await app.phone('link', openScreen('AboutUsScreen'));
    await expect(page.getByRole('heading', { name: '关于我们' })).toBeVisible();
  });
}

test('a tapped notification opens its screen; an unknown one changes nothing', async ({ app, page }) => {
  await app.open({ as: 'supplier' });
  await app.phone('tapNotification', openScreen('SettingScreen'));
  await app.phone('tapNotification', openScreen('MyCollected'));
  await expect(page.getByRole('heading', { name: '我的收藏' })).toBeVisible();
  await app.phone('back');
  await expect(app.tab('首页')).toBeVisible();
});

test('what starts the app opens its screen, once', async ({ app, page }) => {
  await app.open({ as: 'supplier' });
  const favourites = page.getByRole('heading', { name: '我的收藏' });

  for (const cause of ['link', 'tapNotification']) {
    await app.phone(cause, openScreen('MyCollected'), { start: true });
    await expect(favourites).toBeVisible();
    await page.reload();
    await expect(app.tab('首页')).toBeVisible();
    // Commands run one after the other: what had been opened again would lie below the next.
    await app.phone('link', openScreen('AboutUsScreen'));
    await expect(page.getByRole('heading', { name: '关于我们' })).toBeVisible();
    await app.phone('back');
    await expect(app.tab('首页')).toBeVisible();
  }
});

test('a long absence refreshes the user, a short one does not', async ({ app, sandbox }) => {
  const userRequests = async () => (await sandbox.requests('/ifs/ostrel/app/client/v1/user/currentUser')).length;
  await app.open({ as: 'supplier' });
  await expect.poll(userRequests).toBe(1);

  // Each return asks for the configuration: once that has arrived, the user would have been asked for as well.
  const configurations = async () => (await sandbox.requests('/api/v1/project-config/keys')).length;
  await app.phone('background', 179_000);
  await expect.poll(configurations).toBe(2);
  expect(await userRequests()).toBe(1);
  await app.phone('background', 181_000);
  await expect.poll(userRequests).toBe(2);
});
