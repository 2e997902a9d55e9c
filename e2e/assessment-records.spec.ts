/*
 * Drives the assessment screens in a browser, with the sandbox answering, delaying or failing
 * requests behind them. The tests sign in, jump to the list through a screen link, act on visible
 * texts, and then check the screen and often the request bodies the sandbox has recorded.
 * Submitting takes two steps: the assessment is sent to EDIT, then an approval is started at
 * CENTER or OLDER, depending on the user. The tests from the failure table onwards break this
 * sequence at different points. Overrides, pauses and routes have to be in place before the click
 * that sends the request.
 */
import type { Page } from '@playwright/test';
import { createScreenLink } from '../sandbox/commands';
import type { ResponseOverride } from '../sandbox/control';
import { expect, test } from './app';

const LIST = '/assess/v1/assessResult/list';
/**
 * Serves both to look up recorded requests and, behind a `**` glob, to intercept them in the page,
 * so it has to stay a plain path without a host.
 */
const EDIT = '/assess/v1/assessResult/edit';
const CONFIRM = '/assess/v1/assessResult/confirm';

/**
 * Without `statusStr` the list is not limited to one status. The tests that reopen the app rely on
 * this, because the card may then be 草稿, 待提交 or 审批中.
 */
const records = (params = {}) => createScreenLink('CreditScoreMiniApp', { screen: 'CreditscoreListScreen', params });

/**
 * A click fails if several buttons match, so this suits only names that are unique at that moment.
 * Where the submission form repeats 提交审批, the tests use `last()` instead.
 */
const press = (page: Page, name: string) => page.getByRole('button', { name, exact: true }).click();
/**
 * Each text narrows the groups further: `card(page, '围标串标行为', '-50')` needs both in one group.
 * Because of `first()` the count is 0 or 1, so `toHaveCount(0)` means that no group matches at
 * all.
 */
const card = (page: Page, ...texts: string[]) =>
  texts.reduce((cards, hasText) => cards.filter({ hasText }), page.getByRole('group')).first();

/** Selects an approver for each level of the older approval system. */
async function chooseApprovers(page: Page) {
  // The name is matched as a substring, so whatever precedes 级审批 on the button does not matter.
  // Each picker is confirmed before the next one opens.
  for (const role of ['商务合约经理', '物资采购主管', '分管副总经理']) {
    await page.getByRole('button', { name: `级审批：${role}` }).click();
    await page.getByRole('checkbox').filter({ hasText: '登录账号' }).first().click();
    await press(page, '确定');
  }
}

test('deletes an assessment even if the user leaves the list before the response arrives', async ({
  app,
  page,
  sandbox,
}) => {
  await app.open({ as: 'buyer' });
  await app.phone('link', records({ statusStr: '草稿' }));
  const remove = page.getByRole('button', { name: '删除', exact: true });
  await expect(remove).toHaveCount(3);
  // Has to come before the click, so that the deletion is still unanswered when the user leaves
  // the list.
  await sandbox.pauseResponse({ path: '/assess/v1/assessResult/delete' });
  await remove.first().click();
  await page.getByRole('alertdialog').getByText('删除', { exact: true }).click();
  // Falls from 3 to 2 while the response is held, so the card disappears without waiting for the
  // service.
  await expect(remove).toHaveCount(2);
  await app.phone('back');
  await expect(app.tab('首页')).toBeVisible();
  await app.phone('link', records({ statusStr: '草稿' }));
  // The end-of-list text shows that loading is complete. Without this wait, a count of 2 could
  // come from a list that is still filling.
  await expect(page.getByText('已加载全部数据')).toBeVisible();
  await expect(remove).toHaveCount(2);
  await sandbox.resumeResponses();
  // The screen that started the deletion is gone by now, yet its success message must still
  // appear.
  await expect(page.getByText('删除成功')).toBeVisible();
  await expect(card(page, '湖北恒泽')).toHaveCount(0);
  await expect(remove).toHaveCount(2);
});

test('searches and filters assessments, and resets the filters', async ({ app, page, sandbox }) => {
  // Reads the log anew on each call and returns the whole body of the latest list request; callers
  // pick `param` from it.
  const lastParam = async () => (await sandbox.getRequests(LIST)).at(-1)?.body as { param: object };
  await app.open({ as: 'buyer' });
  await app.phone('link', records({ statusStr: '草稿' }));
  // The button of the status filter carries the current choice as its name, here the status from
  // the link.
  await press(page, '草稿');
  await page.getByRole('option', { name: '所有状态' }).click();
  await page.getByPlaceholder('请输入分供方名称').fill('恒泽');
  await page.getByPlaceholder('请输入分供方名称').press('Enter');
  // Waits until the name search has taken effect before the filters are added to it.
  await expect(card(page, '四川瑞岭')).toHaveCount(0);
  await press(page, '筛选');
  await page.getByRole('tab', { name: '类型与维度' }).click();
  await page.getByRole('option', { name: '履约' }).click();
  await page.getByRole('option', { name: '安全文明' }).click();
  await press(page, '确认');
  await expect(card(page, '湖北恒泽', '现场安全文明施工')).toBeVisible();
  await expect(card(page, '获得政府或行业表彰')).toHaveCount(0);
  // This check does not retry, so the card checks above must first prove that the filtered list
  // has arrived. The two options picked are sent as `ruleType` 12 and dimension `WD003`.
  expect(await lastParam()).toMatchObject({
    pageNum: 1,
    param: { supplierName: '恒泽', ruleType: 12, dimension: ['WD003'], includeChildrenOrg: true },
  });

  await press(page, '筛选');
  await expect(page.getByRole('option', { name: '安全文明' })).toHaveAttribute('aria-selected', 'true');
  await page.getByRole('tab', { name: '所属组织' }).click();
  // Ticked but not confirmed, so the reset has to clear this choice as well as the applied
  // filters.
  await page.getByRole('checkbox', { name: '武汉分公司' }).click();
  await press(page, '重置');
  await expect(page.getByRole('checkbox', { name: '武汉分公司' })).toHaveAttribute('aria-checked', 'false');
  await press(page, '返回');
  await expect(card(page, '获得政府或行业表彰')).toBeVisible();
  // The exact comparison fails if a rule type, dimension or organisation is left over. The name
  // search is not part of the filter panel and survives the reset.
  expect((await lastParam()).param).toEqual({ supplierName: '恒泽', includeChildrenOrg: true });
});

test('approves a bonus and rejects an appeal', async ({ app, page, sandbox }) => {
  await app.open({ as: 'buyer' });
  await app.phone('link', records({ statusStr: '待确认' }));
  await expect(page.getByRole('button', { name: '去确认' })).toHaveCount(5);
  await page.getByRole('button', { name: '去确认' }).first().click();
  await page.getByPlaceholder('请输入处理意见').fill('情况属实');
  // Applies to one request only: the first 通过 fails with this message and the second gets the
  // regular answer.
  await sandbox.overrideResponse({ path: CONFIRM, body: { code: 500, message: '评价已锁定' }, times: 1 });
  await press(page, '通过');
  await expect(page.getByText('评价已锁定')).toBeVisible();
  // The opinion is not typed again. The body checked below proves that the form kept it after the
  // error.
  await press(page, '通过');
  await expect(page.getByText('操作成功')).toBeVisible();
  await expect(page.getByRole('button', { name: '去确认' })).toHaveCount(4);

  await page.getByRole('tab', { name: '已申诉' }).click();
  await page.getByRole('button', { name: '去确认' }).first().click();
  await expect(page.getByText('延误系项目部临时调整收货计划所致')).toBeVisible();
  await press(page, '驳回');
  await expect(page.getByRole('button', { name: '去确认' })).toHaveCount(1);
  const bodies = (await sandbox.getRequests(CONFIRM)).map(({ body }) => body);
  // The failed first attempt is recorded too, so `slice(1)` skips it. Approving sends
  // `operateType` 4 and rejecting sends 5, with an empty comment as none was typed.
  expect(bodies.slice(1)).toEqual([
    { id: 76004, operateType: 4, dealComments: '情况属实' },
    // ID of the assessment that the appeal has created, not of the original one.
    { id: 77003, operateType: 5, dealComments: '' },
  ]);
});

test('submits a returned assessment with a new score, and shows its approval', async ({ app, page, sandbox }) => {
  await app.open({ as: 'buyer' });
  await app.phone('link', records({ statusStr: '待提交' }));
  await card(page, '围标串标行为').click();
  // The button name joins the label and the current value, so it changes once another severity is
  // chosen.
  await press(page, '情节 较轻');
  await page.getByText('严重', { exact: true }).click();
  await page.getByText('确定', { exact: true }).click();
  await expect(page.getByText('围标串标，情节严重')).toBeVisible();
  // The picker handles the back key until its closing animation has ended.
  await expect(page.getByRole('dialog')).toHaveCount(0);
  // The changed severity has not been saved, so going back must ask first. Cancelling keeps the
  // screen and the new values for the submission.
  await app.phone('back');
  await expect(page.getByText('你正在编辑中,是否退出当前页面？')).toBeVisible();
  await page.getByRole('alertdialog').getByText('取消').click();
  await press(page, '提交审批');
  await expect(page.getByText('其他提交内容')).toBeVisible();
  // The form opened by the first 提交审批 has a button of the same name, and `last()` picks that one.
  await page.getByRole('button', { name: '提交审批' }).last().click();
  await expect(page.getByText('提交成功')).toBeVisible();
  const [{ body }] = await sandbox.getRequests(EDIT);
  // Choosing 严重 must reach the service as a score of -50. Other fields are ignored, but the
  // attachment list must hold exactly one entry.
  expect(body).toMatchObject({ type: 3, id: 76028, score: -50, attachments: [{ fileUrl: 'photos/site-1.jpg' }] });

  await press(page, '待提交');
  await page.getByRole('option', { name: '审批中' }).click();
  // Adding the score to the texts finds the card only if the list shows the new value.
  const sent = card(page, '围标串标行为', '-50');
  await app.expectValues({ 所属项目: '株洲科创中心项目', 评价结果: '-50', 创建人: '刘思远' }, sent);
  await sent.click();
  await expect(page.getByText('项目经理审批')).toBeVisible();
  await app.expectValues({
    分供方名称: '湖北润川建筑劳务有限公司',
    规则类型: '信用',
    评价维度: '诚信经营',
    所属组织: /株洲分公司$/,
    评价项目: '株洲科创中心项目',
    品类: '空调机组',
    所属区域: '株洲',
    评价得分: '-50',
    信用行为类型: '围标串标',
    行为发生原因: '围标串标，情节严重',
  });
});

test('publishes a new score after an appeal was approved', async ({ app, page, sandbox }) => {
  await app.open({ as: 'buyer' });
  await app.phone('link', records());
  await app.tab('已申诉').click();
  await press(page, '编辑');
  await page.getByLabel('拖欠金额').fill('150');
  // The placeholder is matched as a substring and fits several fields. The last one is the
  // explanation, sent as `explainReason`.
  await page.getByPlaceholder('请输入').last().fill('按复查记录重新评分');
  await press(page, '发布');
  await page.getByRole('alertdialog').getByText('确定').click();
  await expect(page.getByText('发布成功')).toBeVisible();
  const [{ body }] = await sandbox.getRequests('/assess/v1/assessResult/editAppeal');
  // The typed 150 must arrive as the string '150' and inside 拖欠150万元, together with a score of
  // -15. The empty objects match any attachment, so the list must have three entries of which only
  // the first is compared.
  expect(body).toMatchObject({
    // ID of the assessment that the appeal has created, not of the original one.
    newResultId: 77002,
    operateType: 2,
    appealUpdated: true,
    score: -15,
    explainReason: '按复查记录重新评分',
    creditResultVoList: [{ creditType: 105, ruleComment: '拖欠150万元' }],
    ruleAttrs: [{ attrValueKey: 'amount', attrValueInput: '150' }],
    attachments: [{ fileUrl: 'photos/site-1.jpg' }, {}, {}],
  });
});

test('disables an assessment while its approval is starting, and keeps the current screen open afterwards', async ({
  app,
  page,
  sandbox,
}) => {
  await app.open({ as: 'buyer' });
  await app.phone('link', records({ statusStr: '待提交' }));
  await card(page, '围标串标行为').click();
  await press(page, '提交审批');
  await expect(page.getByText('其他提交内容')).toBeVisible();
  // Holds the start of the approval, which leaves time to go back while it is pending.
  await sandbox.pauseResponse({ path: '/api/uac/v1/admin/audit/flow/instance/submit/once' });
  await page.getByRole('button', { name: '提交审批' }).last().click();
  // Closes only the submission form. The edit screen below must then refuse to save, since its
  // assessment is being submitted.
  await app.phone('back');
  await expect(page.getByText('其他提交内容')).toHaveCount(0);
  await expect(page.getByRole('button', { name: '保存' })).toBeDisabled();
  // Returns to the list before the response arrives. The late success must remove the card but not
  // navigate any further, hence the check for the 未申诉 tab at the end.
  await app.phone('back');
  await sandbox.resumeResponses();
  await expect(page.getByText('提交成功')).toBeVisible();
  await expect(card(page, '围标串标行为')).toHaveCount(0);
  await expect(page.getByRole('tab', { name: '未申诉' })).toBeVisible();
});

test('deletes the stored user data of the assessments when the sign-in has expired', async ({ app, page, sandbox }) => {
  await app.open({ as: 'buyer' });
  await app.phone('link', records({ statusStr: '待提交' }));
  // The list has to load with a valid sign-in first; the expiry is then met by the next action.
  await expect(card(page, '围标串标行为')).toBeVisible();
  await sandbox.expireTokens();
  await press(page, '新增履约');
  await expect(page.getByText('手机号登录')).toBeVisible();
  // Serialising the whole storage covers keys as well as values. The login screen is awaited
  // beforehand because this check does not retry.
  expect(await page.evaluate(() => JSON.stringify(localStorage))).not.toContain('CREDIT_SCORE_KEYS_USER_INFO');
});

test('lets users of the older approval system choose an approver for each level', async ({ app, page, sandbox }) => {
  await app.open({ as: 'buyer2' });
  await app.phone('link', records({ statusStr: '待提交' }));
  // The app asks for this when the assessment opens, so the override precedes the click on the
  // card. It is used up by one request, which lets the retry succeed.
  await sandbox.overrideResponse({
    path: '/auditMgt/auditFlow/loadAuditNodeOrganizationByCode',
    status: 500,
    times: 1,
  });
  await card(page, '围标串标行为').click();
  const retry = page.getByText('未能确认是否需要审批，点击重试');
  await expect(retry).toBeVisible();
  // Until the app knows whether an approval is needed, the button reads 发布 and stays disabled.
  // After the retry it becomes 提交审批.
  await expect(page.getByRole('button', { name: '发布' })).toBeDisabled();
  await retry.click();
  await press(page, '提交审批');
  await chooseApprovers(page);
  const errorBody = { code: 500, desc: '审批人已离职' };
  await sandbox.overrideResponse({ path: '/auditMgt/auditFlow/checkAuditFlowInstance', body: errorBody, times: 1 });
  await page.getByRole('button', { name: '提交审批' }).last().click();
  await expect(page.getByText('审批人已离职')).toBeVisible();
  // The approval check runs before the assessment is sent, so a refusal there must leave the
  // assessment unsubmitted.
  expect(await sandbox.getRequests(EDIT)).toHaveLength(0);
  // The approvers are not chosen again, so the form has to keep them after the error.
  await page.getByRole('button', { name: '提交审批' }).last().click();
  await expect(page.getByText('提交审批成功')).toBeVisible();

  await press(page, '待提交');
  await page.getByRole('option', { name: '审批中' }).click();
  await card(page, '围标串标行为').click();
  await app.expectValues({ 发起人所属组织: /华中公司$/, 发起人: '刘思远', 发起日期: /^\d{4}-/ });
  // One pending entry for each of the three levels filled by `chooseApprovers`.
  await expect(page.getByText('待审批')).toHaveCount(3);
});

/**
 * Starts the approval for `buyer`, and the path below does so for `buyer2`.
 */
const CENTER = '/api/uac/v1/admin/audit/flow/instance/submit/once';
const OLDER = '/auditMgt/auditFlow/submitAuditFlowInstance';
const errorBody = { code: 500, desc: '审批服务繁忙' };

/**
 * Returns right after the final click without waiting for a result, so callers can expect either a
 * success or an error.
 */
async function submit(page: Page, as: 'buyer' | 'buyer2') {
  await press(page, '提交审批');
  if (as === 'buyer') await expect(page.getByText('其他提交内容')).toBeVisible();
  else await chooseApprovers(page);
  await page.getByRole('button', { name: '提交审批' }).last().click();
}

/** Lets the service process the next request for a path, but drops the response. */
const dropResponse = (page: Page, path: string) =>
  page.route(`**${path}`, route => route.fetch().then(() => route.abort()), { times: 1 });

/**
 * `answers` replaces responses through the sandbox, while `droppedResponse` names a path whose
 * request is still processed but whose response never reaches the app.
 */
type Failure = {
  name: string;
  as: 'buyer' | 'buyer2';
  answers?: ResponseOverride[];
  droppedResponse?: string;
  message: string | RegExp;
};

/** Failures between submitting an assessment and starting its approval. */
const failures: Failure[] = [
  { name: 'the response to its submission was lost', as: 'buyer', droppedResponse: EDIT, message: /获取业务数据失败/ },
  {
    name: 'its approval has failed to start',
    as: 'buyer2',
    answers: [{ path: OLDER, body: errorBody }],
    message: '审批服务繁忙',
  },
  {
    name: 'the connection was lost while its approval was starting',
    as: 'buyer',
    answers: [
      { path: CENTER, drop: true },
      { path: '/assess/v1/assessResult/detail', drop: true },
    ],
    message: '提交失败',
  },
];

for (const { name, as, answers = [], droppedResponse, message } of failures) {
  test(`submits an assessment again after a restart if ${name}`, async ({ app, page, sandbox }) => {
    await app.open({ as });
    await app.phone('link', records({ statusStr: '待提交' }));
    await card(page, '围标串标行为').click();
    // Waits until the screen is ready, so that the overrides set next meet the submission and not
    // the loading of the assessment.
    await expect(page.getByRole('button', { name: '提交审批' })).toBeEnabled();
    for (const answer of answers) await sandbox.overrideResponse(answer);
    if (droppedResponse) await dropResponse(page, droppedResponse);
    await submit(page, as);
    await expect(page.getByText(message)).toBeVisible();

    // The answers carry no `times`, so they are removed here to let the second attempt through. A
    // dropped response needs no cleanup, as its route handles a single request.
    await sandbox.clearOverrides();
    await app.open({ as });
    await app.phone('link', records({}));
    const assessment = card(page, '围标串标行为', '株洲科创中心项目');
    // Which of the two statuses appears depends on how far the failed attempt got; both must allow
    // another submission.
    await expect(assessment).toContainText(/草稿|待提交/);
    await assessment.click();
    await submit(page, as);
    // Covers 提交成功 for `buyer` and 提交审批成功 for `buyer2`.
    await expect(page.getByText(/^提交(审批)?成功$/)).toBeVisible();
    await expect(assessment).toContainText('审批中');
  });
}

test("keeps a colleague's submission when the user submits the same assessment later", async ({
  app,
  page,
  sandbox,
}) => {
  await app.open({ as: 'buyer' });
  await app.phone('link', records({ statusStr: '待提交' }));
  await card(page, '围标串标行为').click();
  await page.route(
    `**${EDIT}`,
    async route => {
      // Sends a copy with another explanation and waits for it, so the colleague's version is
      // stored before the user's own request goes on.
      await route.fetch({ postData: { ...route.request().postDataJSON(), explain: '同事的说明' } });
      await route.continue();
    },
    { times: 1 },
  );
  await submit(page, 'buyer');
  await expect(page.getByText(/评价状态已变化/)).toBeVisible();

  await app.open({ as: 'buyer' });
  await app.phone('link', records({}));
  const assessment = card(page, '围标串标行为', '株洲科创中心项目');
  await expect(assessment).toContainText('审批中');
  await assessment.click();
  await expect(page.getByText('同事的说明')).toBeVisible();
  // One request is the colleague's and one the user's; a third would mean that the app had
  // submitted again.
  expect((await sandbox.getRequests(EDIT)).map(({ body }) => body)).toMatchObject([{ type: 3 }, { type: 3 }]);
});

test('submits an assessment with changes after its approval has failed to start', async ({ app, page, sandbox }) => {
  await app.open({ as: 'buyer' });
  await app.phone('link', records({ statusStr: '待提交' }));
  await card(page, '围标串标行为').click();
  await expect(page.getByRole('button', { name: '提交审批' })).toBeEnabled();
  await sandbox.overrideResponse({ path: CENTER, drop: true });
  await sandbox.overrideResponse({ path: '/assess/v1/assessResult/detail', drop: true });
  await submit(page, 'buyer');
  await expect(page.getByText('提交失败')).toBeVisible();
  await sandbox.clearOverrides();

  // Closes the form but not the edit screen, so the second attempt happens in the same session and
  // includes the added text.
  await app.phone('back');
  await page.getByPlaceholder('请输入').last().fill('补充说明');
  await submit(page, 'buyer');
  await expect(page.getByText('提交成功')).toBeVisible();
});

// `as const` keeps the user names as literal types, which `submit` requires.
for (const [as, launch] of [
  ['buyer', CENTER],
  ['buyer2', OLDER],
] as const) {
  test(`reports a started approval as submitted even if the response was lost: ${as}`, async ({
    app,
    page,
    sandbox,
  }) => {
    await app.open({ as });
    await app.phone('link', records({ statusStr: '待提交' }));
    await card(page, '围标串标行为').click();
    // The service does start the approval, so the app has to find that out by itself and report a
    // success.
    await dropResponse(page, launch);
    await submit(page, as);
    await expect(page.getByText(/^提交(审批)?成功$/)).toBeVisible();
    // Opening the app again checks the status held by the service, not one the app remembers.
    await app.open({ as });
    await app.phone('link', records({}));
    await expect(card(page, '围标串标行为', '株洲科创中心项目')).toContainText('审批中');
    // The array must match in length, so this also proves that the assessment was sent only once.
    expect((await sandbox.getRequests(EDIT)).map(({ body }) => body)).toMatchObject([{ type: 3 }]);
  });
}
