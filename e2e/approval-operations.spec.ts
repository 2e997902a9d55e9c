/*
 * Works through the approval screens: deciding, forwarding, adding approvers, returning, copying,
 * reminding, revoking, resubmitting and launching. Most tests open the list by a link, find an
 * approval by its title, act on it, and check the message, the timeline or the lists. Operations
 * with similar sheets share the table `operations`. Several tests hold back, delay or fail single
 * responses, so the order of overrides and taps is part of what they test. `colleague` is a second
 * app on the same sandbox, which lets two users work on one approval.
 */
import type { Page } from '@playwright/test';
import { billPath } from '../sandbox/areas/low-code/billPage';
import { createScreenLink } from '../sandbox/commands';
import { getDateFromToday } from '../sandbox/dates';
import { type App, expect, test } from './app';

const FLOW = '/api/uac/v1/admin/audit/flow/instance';

/**
 * Puts the year in place of the colon and appends the plan type. In 2030, 华中公司：涂料 becomes
 * 华中公司2030年度涂料集中采购计划. A subject without a full-width colon would get no year.
 */
const getPlanTitle = (subject: string) =>
  subject.replace('：', `${getDateFromToday(0).slice(0, 4)}年度`).concat('集中采购计划');

/**
 * `app.open` returns once the home tab is there, so the link reaches an app that is already signed
 * in.
 */
const openList = async (app: App, as: 'buyer' | 'buyer2' = 'buyer') => {
  await app.open({ as });
  await app.phone('link', createScreenLink('AuditCenterMiniApp', { screen: 'ApprovalListScreen' }));
};

/**
 * Matches the exact text, so that 同意 does not find 确认同意审批？ as well. The last match counts, because
 * an open dialog can repeat the text of a button behind it.
 */
const press = (page: Page, text: string) => page.getByText(text, { exact: true }).last().click();

/**
 * The filter accepts any part of the card's text. A status such as 审批中 therefore works like a
 * title, and an empty string selects all cards.
 */
const card = (page: Page, title: string | RegExp) =>
  page.getByRole('button', { name: /发起人/ }).filter({ hasText: title });

/** Returns the number of pending approvals from the tab, after it has loaded. */
async function countPending({ page, tab }: App) {
  // Without a digit in the tab, the result below would be 0, because `Number('')` is 0.
  await expect(tab('待审批')).toContainText(/\d/);
  // Drops everything but the digits, so 待审批 12 gives 12.
  return Number((await page.getByRole('tab', { name: '待审批' }).textContent())?.replace(/\D/g, ''));
}

/** Finds an approval by its title in a long list and opens it. */
async function openCard(page: Page, title: string) {
  await page.getByPlaceholder('申请名称，流程名称，发起人，组织').fill(title);
  await press(page, '搜索');
  await card(page, title).click();
}

/** Presses the back key after all sheets have disappeared. It is ignored during their closing animation. */
async function goBack(app: App) {
  await expect(app.page.getByRole('dialog')).toHaveCount(0);
  await app.phone('back');
}

/**
 * Needs an open sheet with a user search. Each call searches, ticks and confirms one user. The
 * exact 确认 does not match the sheet's own button, such as 确认转交.
 */
async function chooseUser(page: Page, account: string) {
  await page.getByRole('dialog').getByRole('button', { name: '按姓名、账号、手机号搜索' }).click();
  await page.getByPlaceholder('按姓名、账号、手机号搜索').fill(account);
  await press(page, '搜索');
  await page.getByRole('checkbox').filter({ hasText: account }).click();
  await press(page, '确认');
}

test('approves with a comment and a file, and shows an error to a colleague who decides later', async ({
  app,
  page,
  sandbox,
  colleague,
}) => {
  const title = getPlanTitle('华中公司武汉分公司：配电箱柜');
  await openList(colleague, 'buyer2');
  // The colleague opens the approval before it is decided, so that their screen still offers the
  // outdated actions later.
  await card(colleague.page, title).click();
  await expect(colleague.page.getByText('拒绝', { exact: true })).toBeVisible();

  await openList(app);
  const pendingCount = await countPending(app);
  await card(page, title).click();
  await press(page, '输入审批意见');
  await page.getByPlaceholder('请填写审批意见').fill('价格合理，同意采购。');
  // The button is enabled once the upload is complete, so the decision is sent with a finished
  // file.
  await expect(await app.attachFile('photos/site-1.jpg')).toBeEnabled();
  await page.getByRole('dialog').getByText('同意', { exact: true }).click();
  await expect(page.getByText('操作成功')).toBeVisible();

  await expect(app.tab('待审批')).toContainText(String(pendingCount - 1));
  await expect(card(page, title)).toHaveCount(0);
  await app.tab('已审批').click();
  await card(page, title).click();
  await expect(page.getByText('价格合理，同意采购。')).toBeVisible();
  // The approval lists the file as 附件1 and not under its own name, site-1.jpg.
  await page.getByText('附件1.jpg').click();
  await expect(page.getByRole('dialog').frameLocator('iframe').locator('img')).toBeVisible();

  // The colleague's decision comes too late and is refused. This override makes the task ID
  // request fail as well, and both messages have to appear without closing the approval.
  await sandbox.overrideResponse({ path: `${FLOW}/getTaskId`, status: 500 });
  await press(colleague.page, '同意');
  await press(colleague.page, '确定');
  await expect(colleague.page.getByText('该审批已被处理，请刷新后查看')).toBeVisible();
  await expect(colleague.page.getByText('系统错误')).toBeVisible();
  await expect(colleague.page.getByText('审批详情')).toBeVisible();
});

test('asks for confirmation before rejecting, and keeps the approval open when the request fails', async ({
  app,
  page,
  sandbox,
}) => {
  const title = getPlanTitle('华中公司：空调机组');
  await openList(app);
  await card(page, title).click();
  // Only the first round of the loop below gets this error. The second round can press 拒绝 again
  // only if the approval has stayed open.
  await sandbox.overrideResponse({
    path: `${FLOW}/audit`,
    times: 1,
    body: { success: false, message: '审批服务繁忙' },
  });
  for (const outcome of ['审批服务繁忙', '操作成功']) {
    await press(page, '拒绝');
    await expect(page.getByText('确认拒绝审批？')).toBeVisible();
    await press(page, '确定');
    await expect(page.getByText(outcome)).toBeVisible();
  }
  await app.tab('已审批').click();
  await expect(card(page, title)).toContainText('已拒绝');
});

test('keeps the scroll position of the list after a decision, even if the reload fails', async ({
  app,
  page,
  sandbox,
}) => {
  await openList(app);
  const cards = card(page, '');
  // The wheel scrolls whatever is under the mouse, so the mouse has to be over the list first.
  await cards.first().hover();
  // Scrolling can load more cards, which move the end further down. The step repeats until the end
  // of the list is in view, and the short timeout keeps each attempt quick.
  await expect(async () => {
    await page.mouse.wheel(0, 600);
    await expect(page.getByText('已加载全部数据').first()).toBeInViewport({ timeout: 200 });
  }).toPass();
  // The first line of a card is its title. Locators built from titles still find the right card
  // after another one has left the list, which positions would not.
  const titles = (await cards.allInnerTexts()).map(text => text.split('\n')[0]);
  // Takes the last two cards: the second to last is decided, and the last one shows whether the
  // list has moved.
  const [decided, neighbour] = titles.slice(-2).map(title => card(page, title));

  await decided.click();
  // Set after the list has loaded, so that it hits the reload after the decision.
  await sandbox.overrideResponse({ path: `${FLOW}/queryAuditFlowInstancePage`, status: 500 });
  await press(page, '同意');
  await press(page, '确定');
  await expect(page.getByText('操作成功')).toBeVisible();
  await expect(page.getByText('刷新失败：系统错误')).toBeVisible();
  await expect(neighbour).toBeInViewport();

  // A tap on an outdated card reloads the list instead of opening the approval.
  await sandbox.clearOverrides();
  const place = await neighbour.boundingBox();
  // Taps a fixed point, without the checks and the pause of `click`, so that the tap reaches the
  // card while the list is still outdated.
  await page.touchscreen.tap(place?.x ?? 0, place?.y ?? 0);
  await expect(decided).toHaveCount(0);
  await expect(neighbour).toBeInViewport();
});

test('applies a late response only to its own approval, even if that was opened again', async ({
  app,
  page,
  sandbox,
}) => {
  const [late, other] = [getPlanTitle('华中公司：空调机组'), getPlanTitle('华中公司武汉分公司：配电箱柜')];
  await openList(app);
  const pendingCount = await countPending(app);
  // Holds back the answer to the first decision, so that the user can open another approval in the
  // meantime.
  await sandbox.pauseResponse({ path: `${FLOW}/audit` });
  await card(page, late).click();
  await press(page, '同意');
  await press(page, '确定');
  await goBack(app);
  await card(page, other).click();
  await press(page, '输入审批意见');
  await page.getByPlaceholder('请填写审批意见').fill('价格偏高');
  // Delays the reload of the task ID for the open approval.
  await sandbox.overrideResponse({ path: `${FLOW}/getTaskId`, delay: 5000, times: 1 });
  // The released response belongs to `late`. Its message may appear above `other`, but the comment
  // typed there must survive.
  await sandbox.resumeResponses();
  await expect(page.getByText('操作成功')).toBeVisible();
  await expect(page.getByPlaceholder('请填写审批意见')).toHaveValue('价格偏高');

  // From here on, `other` itself is rejected, closed and opened again while its response is held
  // back.
  await sandbox.pauseResponse({ path: `${FLOW}/audit` });
  await page.getByRole('dialog').getByText('拒绝', { exact: true }).click();
  // The first press closes the sheet. `goBack` waits until it has disappeared, and its press then
  // leaves the approval.
  await app.phone('back');
  await goBack(app);
  // Only the decision on `late` has been answered so far, so the number is lower by one and not by
  // two.
  await expect(app.tab('待审批')).toContainText(String(pendingCount - 1));
  await expect(card(page, late)).toHaveCount(0);
  await card(page, other).click();
  await expect(page.getByText('拒绝', { exact: true })).toBeVisible();
  // The screen that sent this decision is closed, but the reopened one shows the same approval. It
  // has to apply the response and remove its actions.
  await sandbox.resumeResponses();
  await expect(page.getByText('已拒绝').first()).toBeVisible();
  await expect(page.getByText('拒绝', { exact: true })).toHaveCount(0);
});

test('hides the actions of a revoked approval even if it fails to reload', async ({ app, page, sandbox }) => {
  await openList(app);
  await app.tab('已发起').click();
  await card(page, '审批中').first().click();
  await press(page, '撤销');
  // Set while the approval is already open, so the revocation succeeds and only the reload fails.
  // The button must disappear on the strength of the first response alone.
  await sandbox.overrideResponse({ path: `${FLOW}/record`, status: 500 });
  await press(page, '确定');
  await expect(page.getByText('操作成功')).toBeVisible();
  await expect(page.getByText('刷新失败：系统错误')).toBeVisible();
  await expect(page.getByText('撤销', { exact: true })).toHaveCount(0);
  await sandbox.clearOverrides();
  await app.pullToRefresh();
  await expect(page.getByText('已撤销').first()).toBeVisible();
});

type Step = (page: Page) => Promise<void>;

/** Operations with a sheet of their own, and the text that the timeline of the approval shows afterwards. */
const operations: {
  name: string;
  button: string;
  title: string;
  /**
   * Fills in what is special to the sheet. The shared test enters the comment afterwards.
   */
  fill: Step;
  confirm: string;
  timelineText: string | RegExp;
  /**
   * Fields that the request has to contain in addition to the comment.
   */
  request?: object;
  /**
   * Whether the user can still decide afterwards. The test then expects 拒绝 and the card in the
   * pending list to remain.
   */
  staysPending?: boolean;
}[] = [
  {
    name: 'forwards an approval to another user',
    button: '转交',
    title: '衡阳科创中心项目广东盛钧',
    fill: page => chooseUser(page, 'merridan1003'),
    confirm: '确认转交',
    timelineText: '已转交',
  },
  {
    name: 'adds two approvers before the user',
    button: '加签',
    title: getPlanTitle('华中公司：涂料'),
    // The users of two separate searches have to add up. The pattern for the timeline therefore
    // asks for a separator between two names.
    async fill(page) {
      await chooseUser(page, 'merridan1004');
      await chooseUser(page, 'merridan1005');
    },
    confirm: '确认加签',
    timelineText: /刘思远添加审批人：.+[、,，].+/,
  },
  {
    name: 'adds an approver after the user',
    button: '加签',
    title: getPlanTitle('华中公司：电梯'),
    // 后加签 puts the new approver after the user, whose own approval is given with it. The timeline
    // says so with 已通过.
    async fill(page) {
      await chooseUser(page, 'merridan1004');
      await page.getByRole('radio', { name: '后加签' }).click();
    },
    confirm: '确认加签',
    timelineText: /刘思远已通过添加审批人：/,
  },
  {
    name: 'adds an approver to a step that a single decision completes',
    button: '加签',
    title: getPlanTitle('华中公司武汉分公司：门窗'),
    // One decision completes this step, so the added approver does not take it away from the user.
    fill: page => chooseUser(page, 'merridan1004'),
    confirm: '确认加签',
    timelineText: /^添加审批人：/,
    staysPending: true,
  },
  {
    name: 'returns an approval to an earlier approver',
    button: '退回',
    title: '恩施土家族苗族自治州科创中心项目河南中垣',
    // Selects one step and then another. The timeline must name the second, so a new choice
    // replaces the earlier one.
    async fill(page) {
      await page.getByRole('dialog').getByText('发起申请').click();
      await page.getByRole('dialog').getByRole('button', { name: '项目经理审批' }).click();
    },
    confirm: '确认退回',
    timelineText: '退回至 项目经理审批',
  },
  {
    name: 'returns an approval to its applicant, and names the approvers who have to decide again',
    button: '退回',
    title: '襄阳东津新区安置房项目广东联晟电缆有限公司分供方考核评价审批',
    // Ticks the first approver listed. The request has to name that person under the step to be
    // repeated.
    fill: page => page.getByRole('dialog').getByRole('checkbox').first().click(),
    confirm: '确认退回',
    timelineText: '退回至 发起申请',
    request: { nodes: [{ nodeId: 'project', operators: ['300001'] }] },
  },
];

for (const { name, button, title, fill, confirm, timelineText, request, staysPending = false } of operations) {
  test(name, async ({ app, page, sandbox }) => {
    await openList(app);
    await openCard(page, title);
    await press(page, button);
    await fill(page);
    await page.getByPlaceholder(/^请填写.*意见/).fill('请核对清单');
    await press(page, confirm);
    await expect(page.getByText('操作成功')).toBeVisible();
    // Takes the first match, because a pattern can fit several elements of the timeline.
    await expect(page.getByText(timelineText).first()).toBeVisible();
    await expect(page.getByPlaceholder(/^请填写.*意见/)).toBeHidden();
    // The input is hidden by now, so this is the comment as the approval shows it.
    await expect(page.getByText('请核对清单')).toBeVisible();
    // Searches the requests of all paths, because the operations need not share one. The comment
    // identifies the right request, and spreading an undefined `request` adds no condition.
    const bodies = (await sandbox.getRequests()).map(({ body }) => body);
    expect(bodies).toContainEqual(expect.objectContaining({ comment: '请核对清单', ...request }));
    await expect(page.getByText('拒绝', { exact: true })).toHaveCount(staysPending ? 1 : 0);
    await goBack(app);
    await expect(card(page, title)).toHaveCount(staysPending ? 1 : 0);
    await app.tab('已审批').click();
    // The user has acted in either case, so the card is listed here even if the approval also
    // stays pending.
    await expect(card(page, title)).toHaveCount(1);
  });
}

test('keeps the input and uploads of a closed sheet, and then sends the copy to its recipients', async ({
  app,
  page,
  sandbox,
}) => {
  const title = getPlanTitle('华中公司：铝合金模板');
  await openList(app);
  await openCard(page, title);
  await press(page, '抄送');
  await press(page, '确认抄送');
  await expect(page.getByText('请选择抄送人')).toBeVisible();
  await page.getByPlaceholder('请填写抄送意见').fill('请知悉');
  // Keeps the upload running while the sheet is closed, opened again and submitted too early.
  await sandbox.pauseResponse({ path: '/upload' });
  await expect(await app.attachFile('photos/site-1.jpg')).toBeDisabled();
  // Chooses two recipients in separate searches and removes 方静怡 again. That leaves 刘思远, the
  // signed-in user, whose own 抄送我 tab can then show the copy.
  await chooseUser(page, 'buyer2');
  await chooseUser(page, '刘思远');
  await page.getByRole('button', { name: '移除方静怡' }).click();
  await press(page, '取消');
  await press(page, '抄送');
  await expect(page.getByPlaceholder('请填写抄送意见')).toHaveValue('请知悉');
  // This attempt is refused because the file is still uploading. The same button works after the
  // upload has been released.
  await press(page, '确认抄送');
  await expect(page.getByText('附件上传中，请稍后重试。')).toBeVisible();
  await sandbox.resumeResponses();
  await expect(page.getByRole('button', { name: 'site-1.jpg' })).toBeEnabled();
  await press(page, '确认抄送');
  await expect(page.getByText('操作成功')).toBeVisible();
  await goBack(app);
  await app.tab('抄送我').click();
  await card(page, title).click();
  await expect(page.getByText('请知悉')).toBeVisible();
  await expect(page.getByText(/^附件1/)).toBeVisible();
});

test('reminds selected approvers, and revokes an application', async ({ app, page, sandbox }) => {
  const title = getPlanTitle('华中公司武汉分公司：商品混凝土');
  await openList(app);
  await app.tab('已发起').click();
  await card(page, title).click();
  // Makes three approvers with the IDs 0 to 2. The first two can be reminded at once, but the
  // third still has to wait, so the button counts two.
  const data = [0, 0, 60_000].map((remainingTime, id) => ({
    remindUserId: `${id}`,
    remindUserName: `审批人${id}`,
    remainingTime,
  }));
  // Replaces only the list of approvers, which is read with GET. The reminder itself goes to the
  // same path and is not affected.
  await sandbox.overrideResponse({
    path: `${FLOW}/remind`,
    method: 'GET',
    times: 1,
    body: { code: 200, success: true, data },
  });
  await press(page, '催办');
  // Approvers who can be reminded are selected from the start, so this tap removes 审批人0. One of
  // two remains, and the request names ID 1.
  await page.getByRole('checkbox', { name: '审批人0' }).click();
  await press(page, '发送催办消息(1/2)');
  await expect(page.getByText('催办人已处理该审批')).toBeVisible();
  expect((await sandbox.getRequests(`${FLOW}/remind`)).at(-1)?.body).toMatchObject({ remindUserIds: ['1'] });
  // The invented list was valid once. The sheet now shows the sandbox's own list, with a single
  // approver.
  await press(page, '催办');
  await press(page, '发送催办消息(1/1)');
  await expect(page.getByText('操作成功')).toBeVisible();
  await press(page, '催办');
  // The waiting time starts at 30 minutes and may already be running, so the pattern accepts 30分0秒
  // and anything from 29分59秒 down to 29分50秒.
  await expect(page.getByText(/^(30分0|29分5\d)秒后可再次催办$/)).toBeVisible();
  // The only approver has to wait, so nobody is selected and nobody can be.
  await expect(page.getByText('发送催办消息(0/0)')).toBeVisible();
  await press(page, '取消');
  await press(page, '撤销');
  await press(page, '确定');
  await expect(page.getByText('已撤销').first()).toBeVisible();
  await expect(page.getByText('催办', { exact: true })).toHaveCount(0);
  await goBack(app);
  await expect(card(page, title)).toContainText('已撤销');
});

test('resubmits an application that was returned to its applicant', async ({ app, page }) => {
  await openList(app);
  await app.tab('已发起').click();
  await card(page, '处理中').first().click();
  await press(page, '重新提交');
  await press(page, '确定');
  await expect(page.getByText('重新提交', { exact: true }).first()).toBeVisible();
  // Reminders are offered only while an application waits for approval, so this button shows that
  // it is pending again.
  await expect(page.getByText('催办', { exact: true })).toBeVisible();
});

test('hides the approve button of a returned application until its corrected bill has loaded', async ({
  app,
  page,
  sandbox,
  colleague: applicant,
}) => {
  const title = getPlanTitle('华中公司武汉分公司：商品混凝土');
  // The main page belongs to the approver buyer2 here. The colleague signs in as buyer, who made
  // the application.
  await openList(app, 'buyer2');
  await card(page, title).click();
  // Loads the bill before the return, so that this screen holds an outdated version later.
  await page.getByText('审批单据详情').click();
  await expect(page.getByText('计划金额')).toBeVisible();
  await press(page, '退回');
  await press(page, '确认退回');
  await expect(page.getByText('操作成功')).toBeVisible();

  await openList(applicant);
  await applicant.tab('已发起').click();
  await card(applicant.page, title).click();
  await press(applicant.page, '重新提交');
  await press(applicant.page, '确定');
  await expect(applicant.page.getByText('操作成功')).toBeVisible();
  const bill = { title, description: '已补充报价依据' };
  await sandbox.overrideResponse({ path: billPath, body: { success: true, data: bill } });

  // The approver's screen has not been refreshed yet. Offering 同意 now would allow a decision on
  // the old bill.
  await expect(page.getByText('同意', { exact: true })).toHaveCount(0);
  await app.pullToRefresh();
  await expect(page.getByText('同意', { exact: true })).toBeVisible();
  await expect(page.getByText(bill.description)).toBeVisible();
});

test('closes an open decision dialog if the bill was corrected overnight, but keeps the comment', async ({
  app,
  page,
  sandbox,
}) => {
  // Eight hours in milliseconds, which is 28,800,000.
  const night = 8 * 3_600_000;
  const comment = page.getByPlaceholder('请填写审批意见');
  // A different task ID tells the app that the approval has changed since it was opened.
  const returnCorrected = (data: string) =>
    sandbox.overrideResponse({ path: `${FLOW}/getTaskId`, body: { success: true, code: 200, data } });
  await openList(app);
  await card(page, getPlanTitle('华中公司：空调机组')).click();

  await press(page, '同意');
  await expect(page.getByText('确认同意审批？')).toBeVisible();
  await returnCorrected('T9001');
  await app.phone('background', night);
  await expect(page.getByText('确认同意审批？')).toBeHidden();

  await press(page, '输入审批意见');
  await comment.fill('价格合理');
  // Needs an ID other than T9001, which the app already knows after the first return.
  await returnCorrected('T9002');
  await app.phone('background', night);
  await expect(comment).toBeHidden();
  await press(page, '输入审批意见');
  await expect(comment).toHaveValue('价格合理');
});

test('offers the available approval flows, and submits an approval with the chosen approvers', async ({
  app,
  page,
  sandbox,
}) => {
  await app.open({ as: 'buyer' });
  const params = { nodeCode: 'PURCHASE_PLAN_AUDIT', businessSysNo: '990001' };
  const launch = createScreenLink('AuditCenterMiniApp', { screen: 'ApprovalLaunchFlowScreen', params });
  const flows = '/api/uac/v1/admin/audit/flow/queryAuditFlowList';
  // Answers once with null instead of a list. The app has to treat that as no flows, and the
  // second launch gets the real ones.
  await sandbox.overrideResponse({ path: flows, times: 1, body: { success: true, data: null } });
  await app.phone('link', launch);
  await expect(page.getByText('没有可用的审批流程')).toBeVisible();
  await app.phone('back');
  await app.phone('link', launch);
  await page.getByText('华中公司标准审批流程').click();
  await press(page, '华中公司简易审批流程');
  // Removes the only approver of a step, which the service is to complain about below.
  await page.getByText(/^刘思远 +X$/).click();
  // The dropped request gets no answer, so the app can only report 提交失败. Once the override is
  // gone, the same submission is answered and names the step without an approver.
  await sandbox.overrideResponse({ path: `${FLOW}/submit/once`, drop: true });
  await press(page, '提交审批');
  await expect(page.getByText('提交失败')).toBeVisible();
  await sandbox.clearOverrides();
  await press(page, '提交审批');
  await expect(page.getByText('请选择“初审人审批”的审批人')).toBeVisible();

  await page.getByRole('button', { name: '添加' }).first().click();
  for (const name of ['赵振华', '方静怡']) await page.getByRole('checkbox').filter({ hasText: name }).click();
  await press(page, '确认');
  // Choosing the same flow again keeps the selected approvers.
  await press(page, '华中公司简易审批流程');
  await page.getByRole('dialog').getByText('华中公司简易审批流程').click();
  // The second tap must not remove the next approver, who moves into the same place.
  await page.getByText(/^赵振华 +X$/).dblclick();
  // Keeps the submission running while the user leaves the screen and returns by the same link.
  // The progress has to show again instead of a form that could be sent twice.
  await sandbox.pauseResponse({ path: `${FLOW}/submit/once` });
  await press(page, '提交审批');
  await expect(page.getByText('提交中')).toBeVisible();
  await app.phone('back');
  await expect(page.getByText('提交中')).toBeHidden();
  await app.phone('back');
  await expect(app.tab('首页')).toBeVisible();
  await app.phone('link', launch);
  await expect(page.getByText('提交中')).toBeVisible();
  await sandbox.resumeResponses();
  await expect(page.getByText('提交成功')).toBeVisible();
  // The link contains no organisation, so the app sends that of the user.
  const [sent] = await sandbox.getRequests(`${FLOW}/submit/once`);
  expect(sent.body).toMatchObject({ organizationCode: '00010003' });
  await app.phone('link', createScreenLink('AuditCenterMiniApp', { screen: 'ApprovalListScreen' }));
  await app.tab('已发起').click();
  await card(page, '刘思远发起的采购计划审批').click();
  // 方静怡 is the approver who was left after 赵振华 had been removed.
  await expect(page.getByText('方静怡', { exact: true })).toBeVisible();
});
