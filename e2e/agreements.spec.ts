/*
 * Tests the screens on which a user agrees to terms: the agreement with its accept button, and the
 * privacy terms at the first start. The entries and options given to `app.open` decide which one
 * appears, and `app.phone` simulates the back key, a link and iOS.
 */
import { expect, test } from './app';

test("accepts the agreement only after scrolling to its end, then asks for the legal person's consent", async ({
  app,
  page,
}) => {
  await app.open({
    as: 'supplier',
    stored: { KEYS_AUTH_VISIBLE: '1', 'kelbrin-common-config': '{"authAgreement":1}' },
  });
  const accept = page.getByRole('button', { name: '浏览到底部并同意' });
  await expect(accept).toBeDisabled();
  // The back key must not dismiss the agreement, which the test accepts afterwards.
  await app.phone('back');
  const text = page.frameLocator('iframe').locator('body');
  // The agreement is a page inside an iframe, so the scrolling has to run in that frame and not in
  // the app's window.
  await text.evaluate(() => window.scrollTo(0, document.body.scrollHeight));
  await accept.click();
  await expect(accept).toBeHidden();
  await page.waitForFunction(() => localStorage.getItem('KEYS_AGREEMENT_AUTH_DATA'));

  await app.phone('link', `vantrelo://open?d=${encodeURIComponent('{"name":"MyCollected"}')}`);
  await expect(page.getByText('郑国栋')).toBeVisible();
  await page.getByRole('button', { name: '知道了' }).click();
  await expect(page.getByText('郑国栋')).toBeHidden();
  await expect(app.tab('首页')).toBeVisible();
});

test('enables the accept button immediately when the whole agreement fits on the screen', async ({ app, page }) => {
  // Replaces the agreement before the app loads it. One line can't be scrolled, so no scroll event
  // could enable the button.
  await page.route('**/migration.html', route =>
    route.fulfill({
      contentType: 'text/html',
      body: '<!doctype html><script src="/pages/bridge.js"></script>同意即可',
    }),
  );
  await app.open({ as: 'supplier', stored: { KEYS_AUTH_VISIBLE: '1' } });
  const accept = page.getByRole('button', { name: '浏览到底部并同意' });
  await accept.click();
  await expect(accept).toBeHidden();
});

test('explains on iOS why the agreement is required, because the app cannot close itself there', async ({
  app,
  page,
}) => {
  await app.open({ termsAccepted: false });
  await app.phone('set', { os: 'ios' });
  await page.getByRole('button', { name: '拒绝' }).click();
  await expect(page.getByText('同意后才能使用本应用')).toBeVisible();

  await app.open({ as: 'supplier', stored: { KEYS_AUTH_VISIBLE: '1' } });
  await app.phone('set', { os: 'ios' });
  await page.getByRole('button', { name: '不同意并退出' }).click();
  await expect(page.getByText('同意用户协议后才能继续使用')).toBeVisible();
  await expect(page.getByPlaceholder('请输入密码')).toBeVisible();
  await expect(app.tab('首页')).toHaveCount(0);
});
