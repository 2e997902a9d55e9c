/*
 * Follows a sign-in from login to expiry, together with the links and notifications that arrive
 * around it. The sandbox expires tokens or refuses requests, and a simulated stay in the
 * background makes the app notice. Request counts and the back button reveal what the visible
 * screen hides, such as a repeated load or an extra screen below.
 */
import { createScreenLink } from '../sandbox/commands';
import { expect, test } from './app';

test('opens a single login screen with an explanation when the sign-in has expired', async ({ app, page, sandbox }) => {
  await app.open({ as: 'supplier' });
  // Waits for pending requests, which would otherwise detect the expired sign-in first.
  await expect(page.getByText('产品质量(30)')).toBeVisible();
  await sandbox.expireTokens();
  // After this time in the background, the app reloads the user. The error disappears soon, so waiting starts earlier.
  await Promise.all([page.getByText('登录信息已过期').waitFor(), app.phone('background', 200_000)]);
  const account = page.getByPlaceholder('请输入帐号/手机号');
  // The typed name is a probe: a second login screen opening later would show an empty field or
  // make the locator ambiguous.
  await account.fill('supplier');
  await expect(app.tab('首页')).toHaveCount(0);
  await expect(account).toHaveValue('supplier');

  await app.signIn();
  await expect(app.tab('工作台')).toBeVisible();
});

test('opens the permission notice once after 403 responses, and closes it', async ({ app, page, sandbox }) => {
  // Without a limit on uses, each request for the shortcuts is refused, so repeated refusals must
  // still lead to one notice.
  await sandbox.overrideResponse({ path: '/api/quarn/v1/mobile/shortcut/getShortcutList', status: 403 });
  await app.open({ as: 'supplier' });
  await app.tab('工作台').click();
  const notice = page.getByText('对不起，您暂无权限');
  await expect(notice).toBeVisible();
  // The back button of the phone must leave the notice open; its own button closes it.
  await app.phone('back');
  await expect(notice).toBeVisible();
  // Several buttons may carry this name, and the last one in the document belongs to the notice.
  await page.getByRole('button', { name: '返回' }).last().click();
  await expect(notice).toBeHidden();
  await expect(app.tab('工作台')).toBeVisible();
});

test('closes all dialogs when the sign-in has expired', async ({ app, page, sandbox }) => {
  // Shared by both halves of the test. 200 seconds is long enough for the app to reload the user
  // on return, which reveals the expired tokens.
  const expire = async () => {
    await sandbox.expireTokens();
    await app.phone('background', 200_000);
    await expect(page.getByPlaceholder('请输入密码')).toBeVisible();
    await expect(page.getByRole('dialog')).toHaveCount(0);
  };
  await sandbox.overrideResponse({ path: '/api/quarn/v1/mobile/shortcut/getShortcutList', status: 403 });
  await app.open({ as: 'supplier' });
  await app.tab('工作台').click();
  await page.getByRole('button', { name: '选择角色' }).click();
  // Two dialogs are open at once, so closing just the top one would not pass.
  await expect(page.getByRole('dialog')).toHaveCount(2);
  await expire();

  // With these stored values the app shows a dialog right after it opens, which is the second case
  // to clean up.
  const legalPerson = { KEYS_AUTH_VISIBLE: '2', KEYS_LEGAL_PERSON_AUTH_VISIBLE: '1' };
  await app.open({ as: 'supplier', stored: legalPerson });
  await expect(page.getByRole('heading', { name: '温馨提示' })).toBeVisible();
  await expire();
});

test('opens the screen of a link after login if no one is signed in', async ({ app, page }) => {
  // Has to precede opening the app, so that its timers use the fake clock.
  await page.clock.install();
  await app.open();
  await expect(page.getByPlaceholder('请输入密码')).toBeVisible();
  await app.phone('link', createScreenLink('AboutUsScreen'));
  await page.clock.runFor(1000);
  await app.signIn();
  await expect(page.getByRole('heading', { name: '关于我们' })).toBeVisible();
  // The home tab must lie below the linked screen, not the login.
  await app.phone('back');
  await expect(app.tab('首页')).toBeVisible();
});

// On Android, the app opens a link one second after the tap: here either before or after the login response.
for (const delay of [1500, 0]) {
  test(`opens the screen of a link tapped during a login that takes ${delay} ms`, async ({ app, page, sandbox }) => {
    // With 1500 the link opens at about 1000 ms, roughly 500 ms before the login response. With 0
    // the response can arrive well ahead of the link.
    await sandbox.overrideResponse({ path: '/api/hesper/v1/login/mobile/appLogin', delay });
    await app.open();
    await app.signIn();
    await app.phone('link', createScreenLink('AboutUsScreen'));
    await expect(page.getByRole('heading', { name: '关于我们' })).toBeVisible();
  });
}

test('opens the screen of a tapped notification, and ignores unknown screens', async ({ app, page }) => {
  await app.open({ as: 'supplier' });
  // This screen is not accepted from a notification. One step back from the next screen reaches
  // the home tab, so nothing was opened in between.
  await app.phone('tapNotification', createScreenLink('SettingScreen'));
  await app.phone('tapNotification', createScreenLink('MyCollected'));
  await expect(page.getByRole('heading', { name: '我的收藏' })).toBeVisible();
  await app.phone('back');
  await expect(app.tab('首页')).toBeVisible();
});

test('opens the screen of the link or notification that starts the app only once', async ({ app, page }) => {
  await app.open({ as: 'supplier' });
  const favourites = page.getByRole('heading', { name: '我的收藏' });

  for (const cause of ['link', 'tapNotification']) {
    // Here the link or notification launches the app instead of reaching a running one.
    await app.phone(cause, createScreenLink('MyCollected'), { start: true });
    await expect(favourites).toBeVisible();
    // The reload is a second start without a new cause, so the home tab must appear instead of the
    // earlier screen.
    await page.reload();
    await expect(app.tab('首页')).toBeVisible();
    // Links open in order. If the first screen had opened again, it would be below this one.
    await app.phone('link', createScreenLink('AboutUsScreen'));
    await expect(page.getByRole('heading', { name: '关于我们' })).toBeVisible();
    await app.phone('back');
    await expect(app.tab('首页')).toBeVisible();
  }
});

test('reloads the user after a long time in the background, but not after a short one', async ({ app, sandbox }) => {
  const userRequests = async () => (await sandbox.getRequests('/ifs/ostrel/app/client/v1/user/currentUser')).length;
  await app.open({ as: 'supplier' });
  // Opening the app loads the user once, which is the baseline for the counts below.
  await expect.poll(userRequests).toBe(1);

  // Each return to the app loads the configuration. If the user was loaded as well, that request has been sent by then.
  const configurations = async () => (await sandbox.getRequests('/api/v1/project-config/keys')).length;
  // The two stays of 179 and 181 seconds enclose the limit, which therefore lies close to three
  // minutes.
  await app.phone('background', 179_000);
  // One load comes from the start and one from this return.
  await expect.poll(configurations).toBe(2);
  expect(await userRequests()).toBe(1);
  await app.phone('background', 181_000);
  await expect.poll(userRequests).toBe(2);
});
