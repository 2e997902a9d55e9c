/*
 * Drives the assessment forms and their pickers, from choosing a supplier and a rule to drafts,
 * publishing and starting an approval. Tests open a screen by link, fill it in by accessible name,
 * and then compare what is shown with the request bodies recorded by the sandbox. Many cases
 * depend on timing: a response is paused, the user goes on working, and the late answer must
 * neither overwrite newer input nor get lost. The app is opened as a buyer before each test, and
 * tests that need another user open it again. Scores follow from the entered numbers, such as 10
 * of 20 giving 50.
 */
import type { Page } from '@playwright/test';
import { createScreenLink } from '../sandbox/commands';
import { expect, test } from './app';

const EDIT = '/assess/v1/assessResult/edit';
const BATCH = '/assess/v1/assessResult/insertBatch';
const APPROVAL = '/api/uac/v1/admin/audit/flow/instance/submit/once';

const screen = (name: string, params = {}) => createScreenLink('CreditScoreMiniApp', { screen: name, params });

/**
 * Form buttons carry the field label and its current value in their name, such as a category
 * followed by "please choose". The exact match therefore also checks the value shown before the
 * click.
 */
const press = (page: Page, name: string) => page.getByRole('button', { name, exact: true }).click();

/** Fills in the form from the rule type to the rule itself. */
async function chooseSubjectAndRule(page: Page, rule: string) {
  // Works only on an empty form, since the button names below contain the placeholder for a
  // missing value. The two pickers with checkboxes or options need a confirmation, while project,
  // supplier and rule are taken over by the click itself.
  await press(page, '规则类型 请选择');
  await page.getByText('履约', { exact: true }).click();
  await press(page, '所属组织 请选择');
  await page.getByRole('checkbox', { name: '武汉分公司' }).click();
  await press(page, '确认');
  await press(page, '项目 请选择');
  await page.getByRole('button', { name: '武汉光谷科创中心项目' }).click();
  await press(page, '品类 请选择');
  await page.getByRole('option', { name: '钢材' }).click();
  await press(page, '确认');
  await press(page, '考核分供方 请选择');
  await press(page, '湖北恒泽建材有限公司');
  await press(page, '新增');
  await press(page, rule);
}

/**
 * Passed as link parameters, so the form opens with project, category and supplier already filled
 * in.
 */
const supplier = {
  id: 6100,
  organizationCode: '000100030001',
  organizationName: 'Merridan建设集团华中公司武汉分公司',
  categoryCode: '0101',
  categoryName: '钢材',
  pjProjectCode: '81001',
  pjProjectName: '武汉光谷科创中心项目',
  projectOrgCode: '000100030001',
  pjSupplierCode: 'GYS58001',
  pjSupplierName: '湖北恒泽建材有限公司',
};

test.beforeEach(async ({ app }) => {
  await app.open({ as: 'buyer' });
});

test('scrolls to the top of the supplier list after a new search', async ({ app, page }) => {
  await app.open({ as: 'buyer' });
  await app.phone('link', screen('ChooseSupplierScreen'));
  const first = page.getByRole('button', { name: '湖北恒泽建材有限公司' });
  // The wheel acts on whatever lies under the pointer, so the pointer has to rest on the list
  // first.
  await first.hover();
  // More suppliers load while scrolling, so one turn of the wheel may not reach the end. The short
  // inner timeout makes an attempt fail quickly, and the next attempt scrolls again.
  await expect(async () => {
    await page.mouse.wheel(0, 2000);
    await expect(page.getByText('已加载全部数据')).toBeInViewport({ timeout: 500 });
  }).toPass();
  // The term also matches the first supplier, so it is still in the results and can be out of view
  // only if the list kept its old scroll position.
  await page.getByPlaceholder('请输入分供方名称').fill('公司');
  await page.getByPlaceholder('请输入分供方名称').press('Enter');
  await expect(first).toBeInViewport();
});

test('loads further users after "select all" was pressed, and disables it during a search', async ({
  app,
  page,
  sandbox,
}) => {
  await app.open({ as: 'buyer2' });
  await app.phone('link', screen('SelectApproverScreen', { isCcUser: true }));
  const users = page.getByRole('checkbox', { name: /^.{2,3}$/ });
  // Hovering over the sixth match waits until at least that many users have loaded.
  await users.nth(5).hover();
  await page.getByRole('checkbox', { name: '全选' }).click();
  // Clicking "select all" moved the pointer out of the list, so it is put back before the wheel is
  // used.
  await page.mouse.move(195, 400);
  await expect(async () => {
    await page.mouse.wheel(0, 1000);
    await expect(page.getByText('已加载全部数据')).toBeInViewport({ timeout: 100 });
  }).toPass();
  await expect(users.last()).toBeInViewport();

  // Holding the query keeps the search in its loading state while the disabled checkbox is
  // checked.
  await sandbox.pauseResponse({ path: '/api/userControl/auditCcUserQueryJson' });
  const search = page.getByPlaceholder('精准匹配 姓名全名/登录账号');
  await search.fill('方静怡');
  await search.press('Enter');
  await expect(page.getByRole('checkbox', { name: '全选' })).toBeDisabled();
});

test('keeps selected users visible while a search is loading or has failed', async ({ app, page, sandbox }) => {
  await app.open({ as: 'buyer2' });
  const path = '/api/userControl/auditCcUserQueryJson';
  const user = (name: string) => page.getByRole('checkbox', { name });
  await sandbox.pauseResponse({ path });
  // The query is held, so this user can only come from the link parameters. The middle character
  // of the name takes two UTF-16 units.
  const selectedApprover = [{ sysNo: 'chosen', userFullName: '王𬭚远' }];
  await app.phone('link', screen('SelectApproverScreen', { isCcUser: true, selectedApprover }));
  await expect(user('王𬭚远')).toBeChecked();
  // The short form consists of the last two characters. Cutting by UTF-16 units would keep half of
  // the middle character: the name has four units, and the last two are the second half of that
  // character and the final one.
  await expect(page.getByText('𬭚远', { exact: true })).toBeVisible();
  await expect(user('全选')).toBeDisabled();
  await sandbox.resumeResponses();
  await expect(user('全选')).toBeEnabled();

  await sandbox.overrideResponse({ path, status: 500, times: 1 });
  const search = page.getByPlaceholder('精准匹配 姓名全名/登录账号');
  await search.fill('方静怡');
  await search.press('Enter');
  await expect(page.getByRole('button', { name: '重试一下' })).toBeVisible();
  await expect(user('王𬭚远')).toBeInViewport();
  await expect(user('全选')).toBeDisabled();
  // The single failure is used up, so pressing Enter again repeats the search successfully. The
  // user found must start unchecked, and the earlier selection must survive both searches.
  await search.press('Enter');
  await expect(user('方静怡')).not.toBeChecked();
  await expect(user('王𬭚远')).toBeChecked();
});

test('saves an assessment as a draft, publishes it later, and prevents a second one for the same period', async ({
  app,
  page,
  sandbox,
}) => {
  await app.phone('link', screen('CreditscoreAddScreen'));
  await chooseSubjectAndRule(page, '月度供货及时率');
  // The number pads of some phones have no decimal point or minus sign, so the app uses the full keyboard.
  await expect(page.getByLabel('应到场批次')).not.toHaveAttribute('inputmode', /numeric|decimal/);
  await page.getByLabel('应到场批次').fill('24');
  // The letter is dropped and 23 remains. 23 of 24 is 95.83 percent, which appears as 95.8 below.
  await page.getByLabel('按时到场批次').fill('2e3');
  // Choosing the same category and rule again keeps the entered values.
  await press(page, '品类 钢材');
  await page.getByRole('option', { name: '钢材' }).click();
  await press(page, '确认');
  // Once a rule is chosen, the button for adding one offers to replace it instead.
  await press(page, '替换');
  await press(page, '月度供货及时率');
  await expect(page.getByText('95.8')).toBeVisible();
  // The upload is held so that the form can be seen with an unfinished file, when publishing must
  // be disabled. The file becomes enabled once the upload is complete.
  await sandbox.pauseResponse({ path: '/UploadHandler.ashx' });
  const file = await app.attachFile('documents/prices.xlsx');
  await expect(page.getByRole('button', { name: '发布' })).toBeDisabled();
  await sandbox.resumeResponses();
  await expect(file).toBeEnabled();
  await page.getByPlaceholder('请输入').last().fill('一批晚到');

  // The form contains input, so the back key asks first. Cancelling must leave everything in
  // place, because the same values are saved next.
  await app.phone('back');
  const question = page.getByText('你正在编辑中,是否退出当前页面？');
  await expect(question).toBeVisible();
  await page.getByRole('alertdialog').getByText('取消').click();

  // The connection is dropped until the overrides are cleared. The form must stay open with its
  // values, so that the second attempt can save them.
  await sandbox.overrideResponse({ path: EDIT, drop: true });
  await press(page, '保存草稿');
  await expect(page.getByText('网络错误')).toBeVisible();
  await sandbox.clearOverrides();
  await press(page, '保存草稿');
  await expect(page.getByRole('heading', { name: '采购方录入' })).toHaveCount(0);
  await expect(app.tab('首页')).toBeVisible();

  // Only the last request counts, as the dropped attempt may have been recorded too. The project
  // code is sent as a number, and the score is the rounded 95.8.
  expect((await sandbox.getRequests(EDIT)).at(-1)?.body).toMatchObject({
    type: 1,
    projectCode: 81001,
    score: 95.8,
    explain: '一批晚到',
    attachments: [{ fileName: 'prices.xlsx', fileUrl: expect.stringMatching(/^uploaded\//) }],
  });

  await app.phone('link', screen('CreditscoreListScreen'));
  await page.getByRole('button', { name: '编辑' }).first().click();
  await expect(page.getByLabel('应到场批次')).toHaveValue('24');
  await expect(page.getByRole('button', { name: 'prices.xlsx' })).toBeVisible();
  await app.expectValues({
    规则类型: '履约',
    所属组织: /武汉分公司$/,
    项目: '武汉光谷科创中心项目',
    品类: '钢材',
    考核分供方: '湖北恒泽建材有限公司',
  });
  // 24 of 24 gives 100, so the score has to be calculated anew for the reopened draft.
  await page.getByLabel('按时到场批次').fill('24');
  await expect(page.getByText('100', { exact: true })).toBeVisible();
  // While publishing is held, the back key still asks whether to leave. When the response arrives,
  // the form and the open question must both disappear.
  await sandbox.pauseResponse({ path: EDIT });
  await press(page, '发布');
  await app.phone('back');
  await expect(question).toBeVisible();
  await sandbox.resumeResponses();
  await expect(page.getByRole('heading', { name: '采购方录入' })).toHaveCount(0);
  await expect(question).toHaveCount(0);
  await expect(page.getByText('已生效').first()).toBeVisible();
  // The last two requests are the successful draft and the publication. The first has no id and
  // creates the record; the second carries an id and type 2, so it updates that record instead of
  // adding another.
  const [first, last] = (await sandbox.getRequests(EDIT)).slice(-2).map(({ body }) => body as { id?: number });
  expect(first.id).toBeUndefined();
  expect(last).toMatchObject({ type: 2, id: expect.any(Number), score: 100 });

  // The same supplier and rule now have a published result in this period, so choosing the rule
  // again must bring up the notice.
  await app.phone('link', screen('CreditscoreAddScreen'));
  await chooseSubjectAndRule(page, '月度供货及时率');
  await expect(page.getByText('当前供应商在本考核周期已完成“月度供货及时率”考核')).toBeVisible();
});

test('closes a reopened draft when its pending save completes, and keeps the saved values', async ({
  app,
  page,
  sandbox,
}) => {
  await app.phone('link', screen('CreditscoreListScreen'));
  const edit = page.getByRole('button', { name: '编辑' }).first();
  await edit.click();
  // The draft holds 24 expected deliveries, so 12 on time gives 50.
  await page.getByLabel('按时到场批次').fill('12');
  await expect(page.getByText('50', { exact: true })).toBeVisible();
  await sandbox.pauseResponse({ path: EDIT });
  await press(page, '保存草稿');
  await app.phone('back');
  await page.getByRole('alertdialog').getByText('确定').click();
  // The save is still held, so the reopened form loads the old value of 23. Completing the save
  // then closes this form too, as it shows outdated values; opening it once more gives 12.
  await edit.click();
  await expect(page.getByLabel('按时到场批次')).toHaveValue('23');
  await sandbox.resumeResponses();
  await expect(page.getByText('保存成功')).toBeVisible();
  await expect(page.getByRole('heading', { name: '采购方录入' })).toHaveCount(0);
  await edit.click();
  await expect(page.getByLabel('按时到场批次')).toHaveValue('12');
});

test('ignores the late rule check of another supplier, and hides the score of earlier values', async ({
  app,
  page,
  sandbox,
}) => {
  await app.phone('link', screen('CreditscoreAddScreen'));
  // Only the first check is held, the one for the first supplier. The check for the second
  // supplier runs normally.
  await sandbox.pauseResponse({ path: '/assess/v1/assessResult/hasAssessed', times: 1 });
  await chooseSubjectAndRule(page, '月度供货及时率');
  await press(page, '考核分供方 湖北恒泽建材有限公司');
  // The listener is set up before responses are resumed, so the late answer cannot slip past.
  // Going on only after it has arrived makes sure that the app has received it.
  const answer = page.waitForResponse(/hasAssessed/);
  await press(page, '四川瑞岭机电设备有限公司');
  await sandbox.resumeResponses();
  await answer;
  // The button offers to add a rule, not to replace one: changing the supplier has cleared the
  // rule, and the late answer must not bring it back.
  await press(page, '新增');
  await press(page, '月度供货及时率');

  await page.getByLabel('应到场批次').fill('20');
  await page.getByLabel('按时到场批次').fill('10');
  await expect(page.getByText('50', { exact: true })).toBeVisible();
  // With the calculation held, the 50 for 10 of 20 no longer fits the new input of 5 and must
  // vanish at once. After the response, 5 of 20 gives 25.
  await sandbox.pauseResponse({ path: '/rule/v1/calculateRule' });
  await page.getByLabel('按时到场批次').fill('5');
  await expect(page.getByText('50', { exact: true })).toHaveCount(0);
  await sandbox.resumeResponses();
  await expect(page.getByText('25', { exact: true })).toBeVisible();
});

test('blocks publishing after an upload has failed', async ({ app, page, sandbox }) => {
  await app.phone('link', screen('CreditscoreAddScreen'));
  await chooseSubjectAndRule(page, '月度供货及时率');
  await page.getByLabel('应到场批次').fill('20');
  await page.getByLabel('按时到场批次').fill('5');
  await expect(page.getByText('25', { exact: true })).toBeVisible();

  // The failure has no times limit, so uploads keep failing for the rest of the test.
  await sandbox.overrideResponse({ path: '/UploadHandler.ashx', drop: true });
  await app.attachFile('documents/prices.xlsx');
  await expect(page.getByText('上传失败', { exact: true })).toBeVisible();
  // The button can be pressed here, but the app answers with a message and sends nothing, as the
  // empty request list confirms.
  await press(page, '发布');
  await expect(page.getByText('附件上传失败，请确认附件。')).toBeVisible();
  expect(await sandbox.getRequests(EDIT)).toHaveLength(0);
});

test('keeps the form and creates no second record when the approval fails to start', async ({ app, page, sandbox }) => {
  // The approval list is opened first and lies beneath the form. After the submission its tab is
  // clicked without a new link, so the app has to return there by itself.
  await app.phone('link', createScreenLink('AuditCenterMiniApp', { screen: 'ApprovalListScreen' }));
  await expect(app.tab('已发起')).toBeVisible();
  await app.phone('link', screen('AppointAddScreen', supplier));
  const card = page.getByRole('group', { name: '进场材料抽检合格率' });
  await app.expectValues({ 规则名称: /^进场材料抽检合格率/, 评价维度: '产品质量' }, card);
  await card.getByLabel('抽检合格率', { exact: true }).fill('97');
  await card.getByRole('button', { name: '抽检日期 请选择' }).click();
  // No day is picked, so this accepts the date offered by the picker.
  await page.getByText('确定').click();
  await card.getByLabel('评价得分').fill('92');
  await card.getByLabel('不合格情况').fill('一批返工');
  await press(page, '提交审批');
  await expect(page.getByText('发起申请')).toBeVisible();
  // Going back from the application page must return to the filled form. No record may remain from
  // this first visit, since only one creation is expected at the end.
  await app.phone('back');
  await expect(card.getByLabel('评价得分')).toHaveValue('92');
  await press(page, '提交审批');
  await expect(page.getByText('发起申请')).toBeVisible();

  // After each failure, the app changes the record back to a draft. A retry also works if that change has failed.
  await sandbox.overrideResponse({ path: APPROVAL, status: 500, times: 2 });
  // This makes the first change back to a draft fail, with an error code in the body. The second
  // change back succeeds.
  await sandbox.overrideResponse({ path: EDIT, body: { code: 500, desc: '评价状态已变化' }, times: 1 });
  for (const changeCount of [1, 2]) {
    // The form beneath has a button with the same name, so the last match is taken, which belongs
    // to the page on top.
    await page.getByRole('button', { name: '提交审批' }).last().click();
    // The change back to a draft follows the failed approval, so its request is polled for. One is
    // expected after the first failure and two after the second.
    await expect.poll(() => sandbox.getRequests(EDIT)).toHaveLength(changeCount);
    await expect(page.getByText(/系统错误|提交失败/)).toBeVisible();
  }
  await page.getByRole('button', { name: '提交审批' }).last().click();
  await expect(page.getByText('提交成功')).toBeVisible();
  await app.tab('已发起').click();
  await page.getByRole('button', { name: '湖北恒泽建材有限公司分供方考核评价审批' }).click();
  await page.getByText('审批单据详情').click();
  await expect(page.getByText('92分')).toBeVisible();
  // Three attempts at submitting must create a single record; the later ones reuse its id.
  expect(await sandbox.getRequests(BATCH)).toHaveLength(1);
  const changes = (await sandbox.getRequests(EDIT)).map(({ body }) => body as { id?: number });
  const [{ id }] = changes;
  expect(id).toBeDefined();
  // The array must match in length as well. The first change back fails, so the record is still
  // submitted and the second attempt needs no change before its approval. After the second change
  // back it is a draft, so the third attempt first sends type 3 with the current values.
  expect(changes).toMatchObject([{ type: 1 }, { type: 1, id }, { type: 3, id, ruleId: 6002, score: 92 }]);
});

test('publishes quickly entered values with the score that belongs to them', async ({ app, page, sandbox }) => {
  // Each calculation takes 700 ms longer, so publishing below starts before the score for the last
  // input has arrived.
  await sandbox.overrideResponse({ path: '/rule/v1/calculateRule', delay: 700 });
  await app.phone('link', screen('AppointAddScreen', supplier));
  const card = page.getByRole('group', { name: '月度供货及时率' });
  await card.getByLabel('应到场批次').fill('20');
  await card.getByLabel('按时到场批次').fill('10');
  await expect(card.getByText('50', { exact: true })).toBeVisible();
  // The screen has just shown 50 for 10 of 20. Now 20 of 20 gives 100, and the request must wait
  // for that score instead of sending the 50.
  await card.getByLabel('按时到场批次').fill('20');
  await card.getByPlaceholder('请输入').last().fill('全部按时');
  await press(page, '发布');
  await expect(app.tab('首页')).toBeVisible();
  const [{ body }] = await sandbox.getRequests(BATCH);
  expect(body).toMatchObject({ type: 2, subVos: [{ ruleId: 6001, score: 100, explain: '全部按时' }] });
});

test('publishes only the rule that was selected last, and keeps the values of the other one', async ({
  app,
  page,
  sandbox,
}) => {
  await app.phone('link', screen('AppointAddScreen', supplier));
  const delivery = page.getByRole('group', { name: '月度供货及时率' });
  await sandbox.pauseResponse({ path: '/rule/v1/calculateRule' });
  await delivery.getByLabel('应到场批次').fill('20');
  // Registered before the second value is entered, since that input completes the pair and
  // triggers the calculation.
  const scoreRequest = page.waitForRequest(/calculateRule/);
  await delivery.getByLabel('按时到场批次').fill('10');
  await scoreRequest;
  // New requests pass from here on, while the calculation already sent stays held until responses
  // are resumed. Waiting for that request first is what makes sure it was caught.
  await sandbox.clearOverrides();
  const service = page.getByRole('group', { name: '售后服务响应' });
  // Entering a value in another rule makes that rule the selected one.
  await service.getByLabel('平均响应时长').fill('3');
  await page.getByRole('radio', { name: '95' }).click();
  const evidence = await app.attachFile('documents/prices.xlsx', '选择文件', service);
  await expect(evidence).toBeEnabled();
  await sandbox.resumeResponses();
  // The late score must appear in its own group without selecting that group again; the next
  // publication may contain only the other rule.
  await expect(delivery.getByText('50', { exact: true })).toBeVisible();
  await press(page, '发布');
  await expect(page.getByText('发布成功')).toBeVisible();
  // The published rule leaves the form together with its radio buttons and its file. The other one
  // stays with its values but has to be ticked again before it can be published.
  await expect(page.getByRole('radio')).toHaveCount(0);
  await expect(evidence).toHaveCount(0);
  await expect(delivery.getByLabel('按时到场批次')).toHaveValue('10');
  await page.getByRole('checkbox', { name: '月度供货及时率' }).click();
  await press(page, '发布');
  await expect(app.tab('首页')).toBeVisible();
  const written = (await sandbox.getRequests(BATCH)).map(({ body }) => body);
  // Two separate requests are expected, each with one rule. The empty attachment list shows that
  // the file of the first rule does not carry over to the second.
  expect(written).toMatchObject([
    { subVos: [{ ruleId: 6004, score: 95, attachments: [{ fileName: 'prices.xlsx' }] }] },
    { subVos: [{ ruleId: 6001, score: 50, attachments: [] }] },
  ]);
});

test('keeps the values of a rule while the category changes, and disables them where the rule does not apply', async ({
  app,
  page,
  sandbox,
}) => {
  const everywhere = { pjProjectCode: 'all', pjProjectName: '全部项目', projectOrgCode: '-1' };
  // The order of the spreads matters: the later entries replace the supplier's project with all
  // projects and remove its category code, so both fields start without a choice.
  await app.phone('link', screen('AppointAddScreen', { ...supplier, ...everywhere, categoryCode: undefined }));
  const rule = page.getByRole('group', { name: '进场材料抽检合格率' });
  const tick = page.getByRole('checkbox', { name: '进场材料抽检合格率' });
  const submit = page.getByRole('button', { name: '提交审批' });
  // The first argument must be the category shown at the moment, or the placeholder if there is
  // none, because the button is found by its exact name.
  const chooseCategory = async (before: string, group: string, category: string) => {
    await press(page, `品类 ${before}`);
    await app.tab(group).click();
    await page.getByRole('option', { name: category }).click();
    await press(page, '确认');
  };
  await rule.getByLabel('抽检合格率', { exact: true }).fill('97');
  await rule.getByRole('button', { name: '抽检日期 请选择' }).click();
  await page.getByText('确定').click();
  await rule.getByLabel('评价得分').fill('92');
  await press(page, '项目 请选择');
  await page.getByRole('button', { name: '武汉光谷科创中心项目' }).click();
  // Choosing a project must not untick a rule that already has input.
  await expect(tick).toBeChecked();
  await chooseCategory('请选择', '物资', '钢材');
  await expect(submit).toBeEnabled();

  // The material rule does not apply to this category, so it disappears and nothing is left to
  // publish. Its values have to be kept in the background.
  await chooseCategory('钢材', '劳务分包', '钢筋工程');
  await expect(page.getByRole('group', { name: '月度供货及时率' })).toBeVisible();
  await expect(rule).toHaveCount(0);
  await expect(page.getByRole('button', { name: '发布' })).toBeDisabled();
  await chooseCategory('钢筋工程', '物资', '水泥');
  // Back in a material category, the rule shows its earlier score again but is no longer ticked,
  // so the user has to select it deliberately.
  await expect(rule.getByLabel('评价得分')).toHaveValue('92');
  await expect(tick).not.toBeChecked();
  await tick.click();
  await expect(submit).toBeEnabled();

  // Two quick changes happen while the rules are held. The rule must stay hidden until rules for
  // the final category have arrived, and then appear with its values.
  await sandbox.pauseResponse({ path: '/assess/v1/assessResult/selectRule' });
  await chooseCategory('水泥', '劳务分包', '钢筋工程');
  await chooseCategory('钢筋工程', '物资', '水泥');
  await expect(page.getByRole('button', { name: '品类 水泥' })).toBeVisible();
  await expect(rule).toHaveCount(0);
  await sandbox.resumeResponses();
  await expect(rule.getByLabel('评价得分')).toHaveValue('92');
});

test("lists the user's organisation above its subordinate ones after these have loaded", async ({
  app,
  page,
  sandbox,
}) => {
  const path = '/ifs/ostrel/api/ostrel/web/open/v1/organization/page/byCode/search';
  const organizations = page.getByRole('checkbox');
  const own = page.getByRole('checkbox', { name: /华中公司$/ });
  await sandbox.overrideResponse({ path, status: 500, times: 1 });
  await app.phone('link', screen('ChooseOrganizationScreen'));
  await expect(page.getByText('重试一下')).toBeVisible();
  // The user's own organisation must not appear alone after a failure, only once its subordinate
  // ones have loaded.
  await expect(organizations).toHaveCount(0);
  await press(page, '重试一下');
  await expect(organizations.first()).toHaveText(/华中公司$/);

  // From here on the service returns an empty page. Expanding an entry therefore shows nothing,
  // while the top level still lists the user's own organisation, which is not part of this
  // response.
  await sandbox.overrideResponse({ path, body: { success: true, data: { records: [], pageNum: 1 } } });
  await page.getByRole('button', { name: /^展开/ }).first().click();
  await expect(organizations).toHaveCount(0);
  await page.getByRole('link', { name: '选择组织' }).click();
  await expect(own).toBeVisible();
  await expect(organizations).toHaveCount(1);
});

test('asks for confirmation before leaving a form with input, even if the input is on the other tab', async ({
  app,
  page,
}) => {
  await app.phone('link', screen('CreditscoreAddScreenV2'));
  await press(page, '项目 请选择');
  await page.getByRole('button', { name: '武汉光谷科创中心项目' }).click();
  await page.getByRole('group', { name: '月度供货及时率' }).getByLabel('应到场批次').fill('20');
  // The input is now on the tab that is not visible, and leaving must still ask.
  await app.tab('信用评价').click();
  const question = page.getByRole('alertdialog').filter({ hasText: '你正在编辑中,是否退出当前页面？' });
  await app.phone('back');
  await question.getByText('取消').click();
  // This is the back button on the page, whereas the step before used the one of the phone. Both
  // ways of leaving have to ask the same question.
  await page.getByLabel('返回').last().click();
  await question.getByText('确定').click();
  await expect(app.tab('首页')).toBeVisible();

  // The form opens empty after the input was discarded, and without input the back key leaves
  // without asking.
  await app.phone('link', screen('CreditscoreAddScreenV2'));
  await expect(page.getByRole('button', { name: '项目 请选择' })).toBeVisible();
  await app.phone('back');
  await expect(app.tab('首页')).toBeVisible();
});

test('keeps entered values during a search for rules and after publishing on the other tab', async ({
  app,
  page,
  sandbox,
}) => {
  // Called once on each tab, as the second tab starts with its own empty project, category and
  // supplier.
  const chooseSubject = async () => {
    await press(page, '项目 请选择');
    await page.getByRole('button', { name: '武汉光谷科创中心项目' }).click();
    await press(page, '品类 请选择');
    await page.getByRole('option', { name: '钢材' }).click();
    await press(page, '确认');
    await press(page, '考核分供方 请选择');
    await press(page, '湖北恒泽建材有限公司');
  };
  await app.phone('link', screen('CreditscoreAddScreenV2'));
  await chooseSubject();
  const delivery = page.getByRole('group', { name: '月度供货及时率' });
  await delivery.getByLabel('应到场批次').fill('20');
  await delivery.getByLabel('按时到场批次').fill('10');
  await expect(delivery.getByText('50', { exact: true })).toBeVisible();
  const search = page.getByPlaceholder('请输入规则名称');
  await search.fill('抽检');
  await search.press('Enter');
  await expect(page.getByRole('group', { name: '进场材料抽检合格率' })).toBeVisible();
  // One group is the rule found by the search. The other is the rule with input, which stays
  // visible although its name does not match the term.
  await expect(page.getByRole('group')).toHaveCount(2);
  await expect(search).toHaveValue('抽检');

  await app.tab('信用评价').click();
  await chooseSubject();
  await page.getByLabel('虚假材料份数').fill('1');
  await page.getByLabel('评价得分').fill('-10');
  // The rules cannot be reloaded after publishing, so the other tab is opened in that state. Its
  // values must be there during the wait and also after the response.
  await sandbox.pauseResponse({ path: '/assess/v1/assessResult/selectRule' });
  await press(page, '发布');
  await expect(page.getByText('发布成功')).toBeVisible();
  await app.tab('履约评价').click();
  await expect(delivery.getByLabel('按时到场批次')).toHaveValue('10');
  // The field is focused when the held rules arrive, so their arrival must not reset it.
  await delivery.getByLabel('按时到场批次').click();
  await sandbox.resumeResponses();
  await press(page, '发布');
  await expect(app.tab('首页')).toBeVisible();
  const written = (await sandbox.getRequests(BATCH)).map(({ body }) => body);
  // The credit rule is published first and the performance rule second. The latter still carries
  // 50 for 10 of 20, entered before the search and the other publication.
  expect(written).toMatchObject([{ ruleType: 11 }, { ruleType: 12, subVos: [{ ruleId: 6001, score: 50 }] }]);
});

test('lists suppliers after the organisation has loaded, and applies filters that were chosen earlier', async ({
  app,
  page,
  sandbox,
}) => {
  const list = '/supplier/v1/assess/supplierPageList';
  // Reads the list afresh at each call, so polling sees queries sent in the meantime.
  const lastParam = async () => (await sandbox.getRequests(list)).at(-1)?.body as { param: object };
  await sandbox.overrideResponse({ path: '/mdm/v1/organization/direct', status: 500, times: 1 });
  await app.phone('link', screen('AppointSupplierList'));
  await expect(page.getByText('系统错误')).toBeVisible();
  // The retry is held so that the project is chosen before the organisation is known. The query
  // must then contain both, without the earlier choice being lost.
  await sandbox.pauseResponse({ path: '/mdm/v1/organization/direct' });
  await press(page, '重试一下');
  await press(page, '项目选择');
  await page.getByRole('button', { name: '武汉光谷科创中心项目' }).click();
  await sandbox.resumeResponses();
  const organization = page.getByRole('button', { name: /公司$/ }).first();
  await expect(organization).toHaveText(/华中公司$/);
  await expect
    .poll(async () => (await lastParam()).param)
    .toMatchObject({ organizationCode: '00010003', projectSysNo: 81001 });

  // Switches to the branch and back to the parent, so the final query has to return to the
  // parent's code and must not keep the one of the branch.
  for (const name of [/武汉分公司$/, /华中公司$/]) {
    await organization.click();
    await page.getByRole('checkbox', { name }).click();
    await press(page, '确认');
    await expect(organization).toHaveText(name);
  }
  await expect.poll(async () => (await lastParam()).param).toMatchObject({ organizationCode: '00010003' });
});

test('loads the type of the user before the first query of a screen opened by a link', async ({
  app,
  page,
  sandbox,
}) => {
  const user = { sysNo: 200_118, sourceType: 20 };
  // The slow answer leaves enough time for a query to be sent too early, without the type of the
  // user.
  await sandbox.overrideResponse({
    path: '/base/v1/authUser/loadAuthUser',
    delay: 700,
    body: { code: 200, data: user },
  });
  await app.phone('link', screen('EvaluationCompanyScreen'));
  await expect(page.getByText('抱歉，暂未找到相关数据!')).toBeVisible();
  // Takes the very first query, since a later one with the right type would hide a premature one.
  const [{ body }] = await sandbox.getRequests('/result/v1/template/org/pageList');
  expect(body).toMatchObject({ param: { sourceType: 20 } });
});

test('opens the assessment form when the organisation has no code', async ({ app, page, sandbox }) => {
  // The entry has a title but no code, so it cannot serve as a preselection. The form must open
  // anyway and leave the organisation to be chosen.
  await sandbox.overrideResponse({
    path: '/mdm/v1/organization/direct',
    body: { code: 200, data: [{ title: '武汉分公司' }] },
  });
  await app.phone('link', screen('CreditscoreAddScreenV2'));
  await expect(page.getByRole('button', { name: '所属组织 请选择' })).toBeVisible();
});

test('shows that the user has no access to the projects after a 403 response', async ({ app, page, sandbox }) => {
  await sandbox.overrideResponse({
    path: '/mdm/v1/project/search',
    status: 403,
    body: { message: '您没有权限访问此资源' },
  });
  await app.phone('link', screen('ChooseProjectScreen'));
  // The app shows its own text for a 403 response, not the message from the body.
  await expect(page.getByText('暂未开通此功能')).toBeVisible();
});
