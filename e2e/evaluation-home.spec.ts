/*
 * Checks the home screen of the evaluation app, which opens by link: its tutorial, its count of
 * open assessments and its handling of missing or failed permissions. The sandbox stands in for
 * changes by colleagues and for server errors, and the screen has to follow on return or on retry.
 */
import { createScreenLink } from '../sandbox/commands';
import { expect, test } from './app';

const home = createScreenLink('CreditScoreMiniApp', { screen: 'OMBRISKHomeScreen' });

test('plays a tutorial, and updates the number of unconfirmed assessments on return', async ({
  app,
  page,
  sandbox,
}) => {
  await app.open({ as: 'buyer' });
  await app.phone('link', home);
  await expect(page.getByText('待确认 (5)')).toBeVisible();
  await expect(page.getByText('草稿')).toHaveCount(0);
  // Even a double click may open the tutorial only once, since a single step back has to reach the
  // home screen.
  await page.getByText('三分钟学会新增履约评价').dblclick();
  await expect(page.getByRole('heading', { name: '三分钟学会新增履约评价' })).toBeVisible();
  // A position above zero proves that the video plays and is not merely displayed.
  await expect
    .poll(() => page.locator('video').evaluate((video: HTMLVideoElement) => video.currentTime))
    .toBeGreaterThan(0);
  // A colleague confirms an assessment in the meantime.
  const data = { realtimeAssessCount: [{ code: 20, desc: '待确认', count: 4 }] };
  await sandbox.overrideResponse({ path: '/home/v1.1/assessCount', body: { code: 200, data } });
  await app.phone('back');
  await expect(page.getByRole('heading', { name: 'Ombrisk' })).toBeVisible();
  await expect(page.getByText('待确认 (4)')).toBeVisible();
});

test('shows suppliers that they have no access', async ({ app, page }) => {
  await app.open({ as: 'supplier' });
  await app.phone('link', home);
  await expect(page.getByText('暂未开通OmbriskApp权限：请联系管理员开通')).toBeVisible();
});

test('reloads the permissions of a buyer after an error', async ({ app, page, sandbox }) => {
  await sandbox.overrideResponse({ path: '/home/v1.1/*', status: 500 });
  await sandbox.overrideResponse({ path: '/base/v1/authUser/loadAuthUser', status: 500 });
  await app.open({ as: 'buyer' });
  await app.phone('link', home);
  await expect(page.getByText('未能获取您的权限')).toBeVisible();
  // Both failures have to be lifted before the retry, which then loads the permissions as well as
  // the counts.
  await sandbox.clearOverrides();
  await page.getByText('重试一下').click();
  await expect(page.getByText('企业评价')).toBeVisible();
  await expect(page.getByText('待确认 (5)')).toBeVisible();
});
