/*
 * Checks how the app offers a new version, downloads it and hands it to the phone's installer.
 * Each test first chooses a normal or forced upgrade in the sandbox and then opens the app, since
 * the offer appears at the start. The outcome is read from the dialog, from the requests the
 * sandbox recorded and from the calls made to the phone.
 */
import { expect, test } from './app';

const versionCheck = '/api/v1/project-versions/check-update';

test('does not offer a postponed update again after a restart, unless it is forced', async ({ app, page, sandbox }) => {
  const prompt = page.getByRole('alertdialog');
  await sandbox.reset({ upgrade: 'normal' });
  await app.open({ as: 'supplier' });
  await expect(prompt.getByRole('heading', { name: '发现新版本' })).toBeVisible();
  await expect(prompt.getByText(/清除未读\n2\. 招标详情/)).toBeVisible();
  await prompt.getByText('下次提醒').click();
  await expect(prompt).toBeHidden();

  const checked = page.waitForResponse(response => response.url().includes(versionCheck));
  await page.reload();
  await checked;
  // A hidden dialog passes the check at once, even if it is about to appear. Waiting for the
  // network to go quiet gives it time to show up.
  await page.waitForLoadState('networkidle');
  await app.tab('工作台').click();
  await expect(prompt).toBeHidden();
  // One check belongs to the first start and one to the reload, so the app did ask again and
  // merely kept the prompt back.
  expect(await sandbox.getRequests(versionCheck)).toHaveLength(2);

  await sandbox.reset({ upgrade: 'forced' });
  await app.open({ as: 'supplier' });
  await expect(prompt.getByText('立即更新')).toBeVisible();
  await expect(prompt.getByText('下次提醒')).toBeHidden();
  await expect(prompt.getByRole('button', { name: '关闭' })).toBeHidden();
  // The phone's back button must not get the user past a forced update either.
  await app.phone('back');
  await expect(prompt).toBeVisible();
});

test('shows the progress of a download, and then opens the installer', async ({ app, page, sandbox }) => {
  const prompt = page.getByRole('alertdialog');
  await sandbox.reset({ upgrade: 'forced' });
  await app.open();
  await prompt.getByText('立即更新').click();
  // Catches the download midway, for example at 1.20Mb of 4.58Mb.
  await expect(prompt.getByText(/^下载进度：\d\.\d\dMb\/4\.58Mb$/)).toBeVisible();
  await expect(prompt.getByRole('progressbar')).toBeVisible();
  await expect(prompt.getByText('下载完成，开始安装')).toBeVisible();
  const installations = async () =>
    (await app.phoneCalls()).filter(call => (call as { operation: string }).operation === 'installPackage');
  const installation = { module: 'installer', args: [expect.stringMatching(/1\.2\.0\.apk$/)] };
  await expect.poll(installations).toMatchObject([installation]);

  // A user who has left the installer can open it again.
  await prompt.getByText('立即更新').click();
  await expect.poll(installations).toMatchObject([installation, installation]);
  // The installer was opened twice from a single download, so the file already on the phone is
  // used again.
  expect(await sandbox.getRequests('/apk/vantrelo-1.2.0.apk')).toHaveLength(1);
});

test('opens the URL of the package in the browser if the download fails', async ({ app, page, sandbox }) => {
  await sandbox.reset({ upgrade: 'normal' });
  // Paths given to the sandbox leave out the /files prefix, which is part of the full address
  // below.
  await sandbox.overrideResponse({ path: '/apk/*', status: 500 });
  await app.open();
  await page.getByText('立即更新').click();
  await expect(page.getByRole('alertdialog')).toBeHidden();
  const packageUrl = `${sandbox.origin}/files/apk/vantrelo-1.2.0.apk`;
  expect(await app.phoneCalls()).toContainEqual({ module: 'links', operation: 'openURL', args: [packageUrl] });
});

test('shows an error if the app has no permission to install updates', async ({ app, page, sandbox }) => {
  await sandbox.reset({ upgrade: 'forced' });
  await app.open();
  await app.phone('set', { permissions: { installPackages: 'denied' } });
  await page.getByText('立即更新').click();
  await expect(page.getByText('获取安装应用权限失败，请前往系统设置开通安装应用权限')).toBeVisible();
  // The button must stay usable, so that the user can try again after granting the permission.
  // Without it, no download may start.
  await expect(page.getByText('立即更新')).toBeEnabled();
  expect(await sandbox.getRequests('/apk/vantrelo-1.2.0.apk')).toEqual([]);
});
