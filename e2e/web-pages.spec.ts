import { createScreenLink } from '../sandbox/commands';
import { expect, test } from './app';

type Parameters = { url: string; title?: string };

/**
 * Gives the page's global app object a type, for code that runs inside the iframe.
 */
type BridgePage = typeof window & { app: { call: (action: string, argument: unknown) => void } };

const openPage = (params: Parameters) => createScreenLink('WebViewScreen', params);

test('shows a progress bar while a web page loads, and a retry button if it fails', async ({ app, page, sandbox }) => {
  await sandbox.overrideResponse({ path: '/portal.html', drop: true });
  await app.open({ as: 'supplier' });
  await app.tab('工作台').click();
  await page.getByText('采购门户').click();
  await expect(page.getByText('网页加载失败')).toBeVisible();

  await sandbox.clearOverrides();
  // Holds the second attempt, as the progress bar could otherwise vanish before it is checked.
  await sandbox.pauseResponse({ path: '/portal.html' });
  await page.getByText('重试一下').click();
  await expect(page.getByText('网页加载失败')).toBeHidden();
  await expect(page.getByRole('progressbar')).toBeVisible();
  await sandbox.resumeResponses();
  await expect(page.frameLocator('iframe').getByText('服务热线')).toBeVisible();
  await expect(page.getByRole('progressbar')).toBeHidden();
  await expect(page.getByRole('heading', { name: 'Pelloq采购门户' })).toBeVisible();
});

test("lets the platform's own pages call every function of the bridge", async ({ app, page, sandbox }) => {
  const pageUrl = `${sandbox.origin}/pages/bridge.html`;
  await app.open({ as: 'supplier' });
  await app.phone('link', openPage({ url: pageUrl }));
  const web = page.frameLocator('iframe');
  const press = (name: string) => web.getByRole('button', { name, exact: true }).click();
  const header = (name: string) => page.getByRole('heading', { name, exact: true });
  await expect(header('页面能力')).toBeVisible();

  await press('修改标题');
  await expect(header('新的标题')).toBeVisible();
  await press('隐藏标题栏');
  await expect(header('新的标题')).toBeHidden();
  await press('显示标题栏');
  await expect(header('新的标题')).toBeVisible();
  await press('失败提示');
  await expect(page.getByText('保存失败')).toBeVisible();

  await press('打开消息');
  await expect(page.getByText('我的消息')).toBeVisible();
  await app.phone('back');
  // The page lists the events it receives. Coming back from the messages must be reported to it,
  // together with its own address.
  await expect(web.getByText('1. focus')).toBeVisible();
  await expect(web.locator('#events').getByText(pageUrl)).toBeVisible();

  await press('打开图片');
  await page.getByRole('dialog').getByLabel('1/1').click();
  await expect(page.getByRole('dialog')).toBeHidden();
  await press('打开压缩包');
  await page.getByRole('button', { name: '确定' }).click();
  await expect(page.getByText('暂无文件')).toBeVisible();
  await app.phone('back');
  // The document opens in a new tab, so start listening before the press and await the tab
  // afterwards.
  const document = page.context().waitForEvent('page');
  await press('打开文档');
  await document;

  await press('分享网页');
  await page.getByText('微信朋友圈').click();
  await page.getByText('取消').click();
  await press('打开小程序');
  const calls = async () => (await app.phoneCalls()).filter(call => (call as { module: string }).module === 'wechat');
  // Calls reach the record with a delay, so poll for all three before comparing. The first is left
  // out of the comparison, and the other two must come in the order of the presses.
  await expect.poll(calls).toHaveLength(3);
  expect((await calls()).slice(1)).toEqual([
    {
      module: 'wechat',
      operation: 'sharePage',
      args: [expect.objectContaining({ webpageUrl: pageUrl, title: '年度集中采购启动', scene: 1 })],
    },
    {
      module: 'wechat',
      operation: 'launchMiniProgram',
      args: [{ userName: 'gh_0123456789ab', miniProgramType: 0, path: 'pages/index/index' }],
    },
  ]);

  await press('绑定成功');
  await press('关闭本页');
  await expect(app.tab('首页')).toBeVisible();
  // Closing must remove the iframe altogether, not just cover it with the home tab.
  await expect(page.locator('iframe')).toHaveCount(0);
});

test('does not open a file that has loaded after the user went back', async ({ app, page, sandbox }) => {
  await app.open({ as: 'supplier' });
  const open = () => app.phone('link', openPage({ url: `${sandbox.origin}/pages/bridge.html` }));
  const press = (name: string) => page.frameLocator('iframe').getByRole('button', { name, exact: true }).click();
  const notice = page.getByText('暂不支持解压');
  /** Presses a button of the page, and goes back before the file has loaded. */
  const pressAndGoBack = async (name: string, file: string) => {
    await sandbox.pauseResponse({ path: file });
    // Both waits begin before the press, because a fast request or answer would otherwise slip by.
    const fileRequest = page.waitForRequest(request => request.url().endsWith(file));
    const answer = page.waitForResponse(response => response.url().endsWith(file));
    await press(name);
    // Going back before the request is sent would not test a late file at all.
    await fileRequest;
    await app.phone('back');
    await sandbox.resumeResponses();
    // Waits for the whole file, so that any code that would still open it has its chance to run.
    await (await answer).finished();
  };

  await open();
  await pressAndGoBack('打开文档', '/documents/tender-document.pdf');
  await expect(app.tab('首页')).toBeVisible();
  await open();
  await pressAndGoBack('打开压缩包', '/documents/attachments.zip');
  // The archive was left with one step back, and the web page is still there. Its title change
  // also passes through the bridge, which gives a late notice time to appear before the next
  // check.
  await press('修改标题');
  await expect(page.getByRole('heading', { name: '新的标题' })).toBeVisible();
  await expect(notice).toBeHidden();
  // Without going back, the same button does show the notice. This proves that the check above
  // looked for the right text.
  await press('打开压缩包');
  await expect(notice).toBeVisible();
  expect(await app.phoneCalls()).not.toContainEqual(expect.objectContaining({ operation: 'openDocument' }));
});

test('goes back through the history of a page, but closes the page at once when it asks for that', async ({
  app,
  page,
  sandbox,
}) => {
  await app.open({ as: 'supplier' });
  const web = page.frameLocator('iframe');
  const open = () => app.phone('link', openPage({ url: `${sandbox.origin}/pages/bridge.html` }));
  const openNextPage = async (step: number) => {
    await web.getByText('打开下一页').click();
    await expect(page.getByRole('heading', { name: `页面能力 第${step}页` })).toBeVisible();
  };

  await open();
  await openNextPage(2);
  await openNextPage(3);
  // Steps back from page 3 to 2 with the header's button, then from 2 to 1 with the phone's. The
  // next press finds no history left and closes the screen.
  await page.getByRole('button', { name: '返回' }).last().click();
  await expect(page.getByRole('heading', { name: '页面能力 第2页' })).toBeVisible();
  await app.phone('back');
  await expect(page.getByRole('heading', { name: '页面能力', exact: true })).toBeVisible();
  await app.phone('back');
  await expect(page.locator('iframe')).toHaveCount(0);

  await open();
  await openNextPage(2);
  // Page 1 is still in the history here, but a page that asks to be closed must not fall back to
  // it.
  await web.getByRole('button', { name: '关闭本页' }).click();
  await expect(page.locator('iframe')).toHaveCount(0);

  await open();
  await openNextPage(2);
  await web.getByRole('button', { name: '退出登录' }).click();
  await expect(page.getByPlaceholder('请输入密码')).toBeVisible();
  await expect(page.locator('iframe')).toHaveCount(0);
  // Signing out from within a page has to remove the cookies as well, not just show the login
  // form.
  expect(await page.context().cookies()).toEqual([]);
});

test('hides a loading spinner when the page that showed it is left', async ({ app, page, sandbox }) => {
  // This page asks for the spinner while it is still loading, so the app must not clear it as a
  // leftover of the page before.
  const busy = `<script src="${sandbox.origin}/pages/bridge.js"></script><title>加载数据</title>
    <script>app.call('showLoading')</script>`;
  await page.route('**/busy.html', route => route.fulfill({ contentType: 'text/html; charset=utf-8', body: busy }));
  await app.open({ as: 'supplier' });
  await app.phone('link', openPage({ url: `${sandbox.origin}/pages/bridge.html` }));
  const spinner = page.getByRole('status', { name: '加载中' });
  const header = (name: string) => page.getByRole('heading', { name, exact: true });
  // The first frame is the app itself and the second the web page, so the code runs where app.call
  // exists.
  const run = (code: string) => page.frames()[1].evaluate(code);
  await expect(header('页面能力')).toBeVisible();

  await run("app.call('showToast', { msg: null })");
  await run("app.call('showLoading')");
  await expect(spinner).toBeVisible();
  // The visible spinner shows that the earlier call with a null message has been handled, so a
  // single count without retries is enough.
  expect(await page.getByText('null').count()).toBe(0);
  // A new query loads the document again, which counts as leaving the page that showed the
  // spinner.
  await run("location.href = '?step=2'");
  await expect(header('页面能力 第2页')).toBeVisible();
  await expect(spinner).toBeHidden();

  // A spinner of the next page stays until the user goes back.
  await run("location.href = 'busy.html'");
  await expect(header('加载数据')).toBeVisible();
  await expect(spinner).toBeVisible();
  await app.phone('back');
  await expect(header('页面能力 第2页')).toBeVisible();
  await expect(spinner).toBeHidden();
});

test('shows a hidden header again on another host', async ({ app, page, sandbox }) => {
  const pageUrl = `${sandbox.origin}/pages/bridge.html`;
  await app.open({ as: 'supplier' });
  await app.phone('link', openPage({ url: pageUrl }));
  const web = page.frameLocator('iframe');
  const header = (step: number) => page.getByRole('heading', { name: `页面能力 第${step}页` });
  await web.getByText('打开下一页').click();
  await expect(header(2)).toBeVisible();
  await web.getByRole('button', { name: '隐藏标题栏' }).click();
  await expect(header(2)).toBeHidden();
  await web.getByText('打开下一页').click();
  // The app's header is hidden and cannot tell which step is open, so look at the heading inside
  // the page.
  await expect(web.getByRole('heading', { name: '页面能力 3' })).toBeVisible();
  await expect(header(3)).toBeHidden();
  // Leads to the same server under another host name. The request to hide the header must not
  // carry over to it.
  await page.frames()[1].evaluate(`location.href = '${pageUrl.replace('localhost', '127.0.0.1')}?step=4'`);
  await expect(header(4)).toBeVisible();
  await app.phone('back');
  // Step 3 is back on the first host, where the header was hidden, so it has to disappear again.
  await expect(header(3)).toBeHidden();
});

test('leaves a page that blocks going back after further presses', async ({ app, page, sandbox }) => {
  await app.open({ as: 'supplier' });
  const frame = page.locator('iframe');
  const blockGoingBack = (urlPrefix: string) =>
    page.frames()[1].evaluate(next => {
      let times = 0;
      const keep = () => {
        // An empty prefix yields an empty address, which keeps the current one. With '?kept=' the
        // entries become ?kept=0, ?kept=1 and so on.
        history.pushState(null, '', next && `${next}${times}`);
        (window as BridgePage).app.call('setTitle', `挽留${times}次`);
        times++;
      };
      addEventListener('popstate', keep);
      // Adds the first entry and sets the title 挽留0次. The first step back then triggers popstate,
      // which adds another entry and sets 挽留1次.
      keep();
    }, urlPrefix);

  // The page blocks going back by adding history entries, either with the same URL or with a new one each time.
  for (const urlPrefix of ['', '?kept=']) {
    await app.phone('link', openPage({ url: `${sandbox.origin}/pages/bridge.html` }));
    await page.frameLocator('iframe').getByText('打开下一页').click();
    await expect(page.getByRole('heading', { name: '页面能力 第2页' })).toBeVisible();
    await blockGoingBack(urlPrefix);
    await expect(page.getByRole('heading', { name: '挽留0次' })).toBeVisible();
    await app.phone('back');
    await expect(page.getByRole('heading', { name: '挽留1次' })).toBeVisible();
    await expect(async () => {
      // The number of presses needed is left open. Looking for the iframe first avoids a further
      // press once the screen has closed, which would act on the screen below.
      if ((await frame.count()) > 0) await app.phone('back');
      await expect(frame).toHaveCount(0, { timeout: 500 });
    }).toPass();
  }
});

test("hides the token from pages on external hosts, and ignores their calls on the user's behalf", async ({
  app,
  page,
  sandbox,
}) => {
  const foreign = sandbox.origin.replace('localhost', '127.0.0.1');
  await app.open({ as: 'supplier' });
  await app.phone('link', openPage({ url: `${foreign}/pages/bridge.html`, title: '外部网页' }));
  const web = page.frameLocator('iframe');
  const press = (name: string) => web.getByRole('button', { name, exact: true }).click();

  // Of these calls, just the change of title may take effect. It comes last, so its heading shows
  // that the app has already dealt with the others.
  for (const name of ['打开消息', '打开图片', '打开小程序', '退出登录', '修改标题']) await press(name);
  await expect(page.getByRole('heading', { name: '新的标题' })).toBeVisible();
  // Posts a message without going through the bridge script, with an object where a title should
  // be text. The app has to keep working, as the steps below show.
  await page.frames()[1].evaluate(() => parent.postMessage({ webView: 'page', url: '无', title: {} }, '*'));
  await expect(page.getByRole('dialog')).toHaveCount(0);
  await expect(web.getByText('x-pelloq-auth-token')).toHaveCount(0);
  const [request] = await sandbox.getRequests('/bridge.html');
  // The header is absent when no cookies are sent, and the empty string lets the check cover that
  // case too.
  expect(request.headers.cookie ?? '').not.toContain('x-pelloq-auth-token');

  // A single step back leads to the home tab, so the page neither opened the messages above itself
  // nor signed the user out.
  await app.phone('back');
  await expect(app.tab('首页')).toBeVisible();
});
