/*
 * Follows a supplier through the tender list and detail screens: signing, contact updates,
 * notices, and moving between tenders. Before each test the app is opened as the supplier; a link
 * then shows the tenders of one status, `numbers` reads their numbers, and a click on one opens
 * its detail. Tests force failures with one-time overrides, hold responses to create races, and
 * move a tender on with `advanceTender` while the app still shows its old state. Promises that
 * wait for a request, response or popup are created before the click that causes it.
 */
import type { Page } from '@playwright/test';
import { createScreenLink } from '../sandbox/commands';
import { expect, test } from './app';

/**
 * Most detail requests go below this path. Contact updates and the signing of older results use
 * `/api/tender/TenderApp` instead.
 */
const bidApp = '/api/hesper/v1/mobile/bidApp';

/** Creates a link to the list of tenders with the given status. */
const linkTo = (status: string) =>
  createScreenLink('BidManageMiniApp', { screen: 'BidListScreen', params: { status } });

/** Finds an exact text on the visible screen. */
const shown = (page: Page, text: string | RegExp) => page.getByText(text, { exact: typeof text === 'string' });

const numbers = async (page: Page) => {
  // `allInnerTexts` does not wait and would return an empty array while the list is loading, so a
  // visible label is awaited first.
  await expect(shown(page, '招标编号：').first()).toBeVisible();
  // Returns the numbers in page order. The pattern accepts forms such as AB-2024-0012 and
  // AB/2024/0012, and only where the number is the entire text.
  return shown(page, /^[A-Z]{2}[-/]\d{4}[-/]\d{4}$/).allInnerTexts();
};

// Covers `app` only; a test that uses `colleague` has to open that one itself.
test.beforeEach(async ({ app }) => {
  await app.open({ as: 'supplier' });
});

for (const { status, next } of [
  { status: '公告待签收', next: '报名中' },
  { status: '文件待签收', next: '待投标' },
]) {
  test(`${status}: keeps the status when signing fails, and continues with ${next} after a retry`, async ({
    app,
    page,
    sandbox,
  }) => {
    await app.phone('link', linkTo(status));
    await shown(page, (await numbers(page))[1]).click();
    const toSign = page.getByText('请签收');
    // The wildcard covers the different signing requests of both statuses. Each override is used
    // up by one click, so every attempt below needs its own.
    const overrideSignResponse = (body: object) =>
      sandbox.overrideResponse({ path: `${bidApp}/sign*`, times: 1, body });
    await overrideSignResponse({ success: false, desc: '正在更换，请稍后签收' });
    await toSign.click();
    await expect(page.getByText('正在更换，请稍后签收')).toBeVisible();
    // Reports success but carries no `data`, so the description has to be shown as the reason and
    // the tender must stay unsigned.
    await overrideSignResponse({ success: true, desc: '该标讯已撤回，不能签收' });
    await toSign.click();
    await expect(page.getByText('该标讯已撤回，不能签收')).toBeVisible();
    // Waits for the message to go away, so that the same check after the next attempt cannot be
    // confused by it.
    await expect(page.getByRole('alert')).toHaveCount(0);
    // `data: false` means not signed, although the description says 操作成功. Neither a success nor an
    // error may appear.
    await overrideSignResponse({ success: true, data: false, desc: '操作成功' });
    // This attempt shows no text to wait for, so the response itself is awaited. Listening starts
    // before the click, or a fast response could be missed.
    const signResponse = page.waitForResponse(/bidApp\/sign/);
    await toSign.click();
    await signResponse;
    await expect(page.getByRole('status')).toHaveCount(0);
    await expect(page.getByRole('alert')).toHaveCount(0);
    // No override is left, so this attempt gets the regular answer and succeeds.
    await toSign.click();
    await expect(page.getByText('签收成功')).toBeVisible();
    await expect(shown(page, next).last()).toBeVisible();
    await expect(toSign).toHaveCount(0);
  });
}

test('updates a tender that a colleague has already signed for', async ({ app, page, colleague }) => {
  await colleague.open({ as: 'supplier' });
  // Both users open the same tender before either signs, so the second one still has the button
  // when the first has finished.
  for (const each of [app, colleague]) {
    await each.phone('link', linkTo('文件待签收'));
    await shown(each.page, (await numbers(each.page))[1]).click();
    await expect(each.page.getByText('请签收')).toBeVisible();
  }
  await colleague.page.getByText('请签收').click();
  await expect(colleague.page.getByText('签收成功')).toBeVisible();
  await page.getByText('请签收').click();
  // Signing again is answered with a message, and the outdated button must then disappear.
  await expect(page.getByText('没有需要签收的内容')).toBeVisible();
  await expect(page.getByText('请签收')).toHaveCount(0);
});

test('shows an error when a contact is saved after the deadline, and removes the edit button', async ({
  app,
  page,
  sandbox,
}) => {
  await app.phone('link', linkTo('报名中'));
  const number = (await numbers(page))[1];
  await shown(page, number).click();
  const update = page.getByText('更新', { exact: true });
  await update.click();
  await page.getByRole('textbox', { name: '联系人' }).fill('王小明');
  // The deadline passes while the form is open, so the app still offers to save and only the
  // service can refuse.
  await sandbox.advanceTender(number);
  await page.getByText('确认更新').click();
  await expect(page.getByText('报名已截止，不能修改联系人')).toBeVisible();
  await page.getByRole('button', { name: '关闭' }).click();
  // Closing the form must reveal the new status, in which the contact can no longer be edited.
  await expect(page.getByText('文件待签收')).toBeVisible();
  await expect(update).toHaveCount(0);
});

test('removes a tender from its list on return if its status has changed', async ({ app, page, sandbox }) => {
  await app.phone('link', linkTo('待投标'));
  const [number] = await numbers(page);
  await expect(app.tab('待投标(7)')).toBeVisible();
  // The status changes after the list has loaded, so the list still offers the tender under 待投标
  // and only the detail shows 已投标.
  await sandbox.advanceTender(number);
  await shown(page, number).click();
  await expect(page.getByText('已投标')).toBeVisible();
  await app.phone('back');
  // The count drops from 7 to 6 on return, without the user refreshing the list.
  await expect(app.tab('待投标(6)')).toBeVisible();
  await expect(shown(page, number)).toBeHidden();
});

test('signs for the result of an older tender through the older service', async ({ app, page, sandbox }) => {
  await app.phone('link', linkTo('结果待签收'));
  await shown(page, (await numbers(page))[1]).click();
  // Moves from the second tender of the list to the first, which is the one handled by the older
  // service.
  await page.getByText('上一个').click();
  await page.getByText('请签收').click();
  await expect(page.getByText('签收成功')).toBeVisible();
  await expect(page.getByText('未中标').last()).toBeVisible();
  const [signed] = await sandbox.getRequests('/api/tender/TenderApp/SupplierSignTenderResult');
  // The older service identifies the tender by a numeric `tenderSysNo` instead of
  // `bidBasicInfoNo`.
  expect(signed.body).toEqual({ tenderSysNo: 660003 });
});

test('ignores the late response of the previous tender', async ({ app, page, sandbox }) => {
  await app.phone('link', linkTo('待投标'));
  const [first, second, third] = await numbers(page);
  await shown(page, first).click();
  // The first tender must have loaded, otherwise the pause set next would catch its response and
  // not that of the second.
  await expect(page.getByText('招标结果')).toBeVisible();

  // Holds one response only, so the third tender loads normally while the second is still waiting.
  await sandbox.pauseResponse({ path: `${bidApp}/tenderDetail`, times: 1 });
  // Picks out the request by the tender number in its body; the `?.` passes over requests without
  // a body.
  const secondRequest = page.waitForRequest(request => request.postDataJSON()?.bidBasicInfoNo === second);
  await page.getByText('下一个').click();
  const request = await secondRequest;
  await page.getByText('下一个').click();
  await expect(shown(page, third)).toBeVisible();
  await sandbox.resumeResponses();
  // Waits until the late response has really arrived. Without this, the check below could pass
  // before there was anything to ignore.
  await request.response();
  await expect(shown(page, third)).toBeVisible();
  await page.getByText('查看公告').click();
  await expect(page.getByRole('tab', { name: '公告正文' })).toBeVisible();
  const [notice] = await sandbox.getRequests(`${bidApp}/getAnnouncementInfo`);
  // Proves that later actions use the third tender as well, not just the visible text.
  expect(notice.body).toEqual({ bidBasicInfoNo: third });
});

test('opens another tender by link from an open one, and signs for it only once', async ({ app, page, sandbox }) => {
  await app.phone('link', linkTo('公告待签收'));
  // Skips the first number, so these are the second and third tenders of the list.
  const [, first, second] = await numbers(page);
  await shown(page, first).click();
  const sign = page.getByRole('button', { name: '请签收' });
  await expect(sign).toBeVisible();
  const items = [{ bizTenderCode: second, dataSource: 'V2', tenderId: second }];
  // Arrives while the detail of `first` is open, so the screen has to switch to `second`.
  await app.phone(
    'link',
    createScreenLink('BidManageMiniApp', { screen: 'BidDetailScreen', params: { items } }, 'navigate'),
  );
  await expect(shown(page, second)).toBeVisible();

  // Delays the reload that follows signing. The button stays visible meanwhile, which gives the
  // second click its chance.
  await sandbox.pauseResponse({ path: `${bidApp}/tenderDetail` });
  await sign.click();
  await expect(page.getByText('签收成功')).toBeVisible();
  await sign.click();
  await sandbox.resumeResponses();
  await expect(sign).toBeHidden();
  const signed = await sandbox.getRequests(`${bidApp}/signTenderNotice`);
  // Two clicks must lead to one request, and it must name the tender from the link rather than the
  // one opened before.
  expect(signed.map(({ body }) => body)).toEqual([{ bidBasicInfoNo: second }]);
});

test('shows an error for an attachment without a URL', async ({ app, page, sandbox }) => {
  await app.phone('link', linkTo('报名中'));
  await shown(page, (await numbers(page))[1]).click();
  const files = [{ name: '招标公告.pdf', url: null }];
  const body = { success: true, data: { announcementAttachments: files } };
  // Set before the notice opens, because its attachments come with this response.
  await sandbox.overrideResponse({ path: `${bidApp}/getAnnouncementInfo`, body });
  await page.getByText('查看公告').click();
  await page.getByRole('tab', { name: '公告附件' }).click();
  await page.getByText('招标公告.pdf').click();
  await expect(page.getByText('文件地址错误')).toBeVisible();
});

test('keeps the tender and the typed contact when requests fail', async ({ app, page, sandbox }) => {
  const errorBody = { success: false, desc: '服务繁忙，请稍后再试' };
  await app.phone('link', linkTo('报名中'));
  await shown(page, (await numbers(page))[1]).click();
  await page.getByText('查看公告').click();
  // Closing the notice reloads the tender. When that fails, the error is shown but the loaded
  // tender stays, so its contact can still be edited.
  await sandbox.overrideResponse({ path: `${bidApp}/tenderDetail`, times: 1, body: errorBody });
  await page.getByRole('button', { name: '关闭' }).click();
  await expect(page.getByText(errorBody.desc)).toBeVisible();
  await page.getByText('更新', { exact: true }).click();

  const name = page.getByRole('textbox', { name: '联系人' });
  await name.fill('王小明');
  // Holds a failing answer, which separates two moments: the form closes at once on confirming,
  // and comes back with the typed name when the failure arrives.
  await sandbox.pauseResponse({ path: '/api/tender/TenderApp/UpdateContactInfo', times: 1, body: errorBody });
  await page.getByText('确认更新').click();
  await expect(name).toBeHidden();
  await sandbox.resumeResponses();
  await expect(name).toHaveValue('王小明');
  // The outer `success` is true and only the inner code tells of the failure, so the app has to
  // check both levels.
  const closed = { success: true, data: { code: 500, message: '报名已截止，不能更新' } };
  await sandbox.overrideResponse({ path: '/api/tender/TenderApp/UpdateContactInfo', times: 1, body: closed });
  await page.getByText('确认更新').click();
  await expect(page.getByText(closed.data.message)).toBeVisible();
  await expect(name).toHaveValue('王小明');
  // The third attempt has no override and sends the name that survived both failures.
  await page.getByText('确认更新').click();
  await expect(page.getByText('更新信息成功')).toBeVisible();
  await expect(page.getByText('王小明')).toBeVisible();
});

test('keeps the button beside a long step name, and shows the results of reviews and price changes', async ({
  app,
  page,
  sandbox,
}) => {
  const reached = { arrive: true, releasTimeStamp: 1 };
  // The first step has a name long enough to squeeze the button beside it. The other two carry a
  // review result and price rounds in different states.
  const tenderDetailNodes = [
    { ...reached, nodeCode: 10, nodeName: '招标公告（含资格预审公告）及补充材料提交与复核', success: false },
    {
      ...reached,
      nodeCode: 60,
      nodeName: '资格预审',
      success: true,
      releasTime: 0,
      changeInfo: [{ content: '已复核' }],
    },
    {
      ...reached,
      nodeCode: 100,
      nodeName: '投标',
      success: true,
      adjustPriceInfo: [
        { order: 1, startAdjustPrice: true, hasAdjustPrice: true },
        { order: 2, startAdjustPrice: true, abandonAdjustPrice: true },
        { order: 3, startAdjustPrice: true },
        { order: 4, startAdjustPrice: false },
      ],
    },
  ];
  await sandbox.overrideResponse({
    path: `${bidApp}/tenderDetail`,
    body: { success: true, data: { tenderDetailNodes } },
  });
  await app.phone('link', linkTo('报名中'));
  await shown(page, (await numbers(page))[0]).click();
  await expect(page.getByText('已复核')).toBeVisible();
  // Rounds 1 to 3 show adjusted, abandoned and not adjusted. Round 4 has not started and must be
  // missing, since the array requires exactly three matches in this order.
  await expect(page.getByText(/^已开启调价/)).toHaveText([/第1轮.*已调价$/, /第2轮.*放弃调价$/, /第3轮.*未调价$/]);
  const label = await page.getByText('请签收').boundingBox();
  // A squeezed label would wrap its characters and become taller than wide. If the label has no
  // box, the check fails.
  expect(label?.width).toBeGreaterThan(label?.height ?? 0);
});

test('shows the notice of a tender, its attachments and its changes', async ({ app, page }) => {
  await app.phone('link', linkTo('报名中'));
  await shown(page, (await numbers(page))[0]).click();
  // Looked up again on each use. While the file preview is open there are several such buttons, so
  // `last()` closes the preview and the plain click closes the notice.
  const close = page.getByRole('button', { name: '关闭' });
  await app.expectValues({
    项目: /(项目|工程)$/,
    招标区域: /市$/,
    招标编号: /^[A-Z]{2}[-/]/,
    招标单位: /^Merridan/,
    发布时间: /^\d{4}-/,
  });

  await page.getByText('查看公告').click();
  await expect(page.frameLocator('iframe[title="正文"]').getByRole('cell', { name: '最高限价（元）' })).toBeVisible();
  await page.getByRole('tab', { name: '公告附件' }).click();
  await page.getByText('招标公告（盖章扫描件）.pdf').click();
  // The notice text has a frame of its own, so the preview is the last one.
  await expect(page.frameLocator('iframe').last().getByText('tender-document.pdf')).toBeVisible();
  await close.last().click();
  await expect(page.getByText('文件预览')).toHaveCount(0);
  await page.getByText(/^施工图纸.*\.zip$/).click();
  // The archive opens in a new window after a confirmation, unlike the PDF, which is previewed
  // inside the app.
  const download = page.waitForEvent('popup');
  await page.getByText('确定', { exact: true }).click();
  await download;
  await close.click();

  await page.getByText('查看变更').click();
  // Cuts off the label and the colon before parsing: for 变更前 that is 3 + 1 = 4 characters. A text
  // that is no date gives NaN, which fails the comparison.
  const deadline = async (when: string) =>
    Date.parse((await page.getByText(new RegExp(`^${when}：\\d{4}`)).innerText()).slice(when.length + 1));
  // In the sample data, changes always postpone the deadline.
  expect(await deadline('变更前')).toBeLessThan(await deadline('变更后'));
  await close.click();
});

test('validates and updates the contact of a bid', async ({ app, page }) => {
  await app.phone('link', linkTo('报名中'));
  await shown(page, (await numbers(page))[0]).click();
  await page.getByText('更新', { exact: true }).click();
  const phone = page.getByRole('textbox', { name: '手机号' });
  // One digit short of the 11 that a mobile number needs, so it must be rejected before the valid
  // number is tried.
  await phone.fill('1390000000');
  await page.getByText('确认更新').click();
  await expect(page.getByText('请输入正确的手机号')).toBeVisible();
  await phone.fill('13900000009');
  await page.getByText('确认更新').click();
  await expect(page.getByText('更新信息成功')).toBeVisible();
  // Only the phone number was edited; the name and email must come through the update unchanged.
  await app.expectValues({ '联系人:': '陈立新', '手机号:': '13900000009', '邮箱:': 'chenlixin@hengze.example' });
  await page.getByText('更新', { exact: true }).click();
  // The form has to start from the saved number when it is opened again.
  await expect(phone).toHaveValue('13900000009');
});

test('reloads a tender after an error, and shows a message if it has no steps', async ({ app, page, sandbox }) => {
  const path = `${bidApp}/tenderDetail`;
  await sandbox.overrideResponse({ path, times: 1, status: 500 });
  await app.phone('link', linkTo('报名中'));
  await shown(page, (await numbers(page))[0]).click();
  await expect(page.getByText('出错啦！')).toBeVisible();
  // The app must leave the retry to the user, so exactly one request is allowed before the button
  // is pressed.
  expect(await sandbox.getRequests(path)).toHaveLength(1);
  // A successful response without steps must lead to the empty message and not to the error
  // screen.
  await sandbox.overrideResponse({ path, times: 1, body: { success: true, data: { tenderDetailNodes: [] } } });
  await page.getByRole('button', { name: '重试一下' }).click();
  await expect(page.getByText('暂无数据')).toBeVisible();
});
