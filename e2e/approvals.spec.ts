/*
 * Drives the approval screens through a browser as a buyer or a supplier, covering the lists, the
 * details, file previews and the user search. A test opens the app first, then reaches its screen
 * through a link or by tapping, and checks the result through visible text and roles. The sandbox
 * stands between app and services: tests use it to fail, hold or replace responses and to read the
 * requests the app has sent. Overrides and pauses must be in place before the step that triggers
 * the request, and listeners before the click.
 */
import { createScreenLink } from '../sandbox/commands';
import { expect, test } from './app';

const FLOW = '/api/uac/v1/admin/audit/flow';
const LIST = `${FLOW}/instance/queryAuditFlowInstancePage`;
/**
 * The brackets are full-width characters, so the pattern matches them literally and forms no
 * group.
 */
const LONG = /（T201-0092宗地）/;

const openList = createScreenLink('AuditCenterMiniApp', { screen: 'ApprovalListScreen' });

test('sorts, filters and searches pending approvals', async ({ app, page, sandbox }) => {
  await app.open({ as: 'buyer' });
  await app.tab('工作台').click();
  await page.getByRole('button', { name: '审批中心' }).click();
  // Locators are looked up anew at each use, so this one also describes the list after filtering,
  // searching or switching tabs.
  const cards = page.getByRole('button', { name: /发起人/ });
  // A digit from 1 to 9 is required, so a tab that shows no count or a count of 0 does not pass.
  await expect(app.tab('待审批')).toContainText(/[1-9]/);
  await expect(cards.filter({ hasText: LONG })).toHaveCount(1);
  await expect(page.getByText('已阅').first()).toBeVisible();

  await page.getByText('筛选').click();
  await page.getByRole('radio', { name: '按待审时长最久优先' }).click();
  await page.getByRole('radio', { name: '采购计划审批' }).click();
  await page.getByText('确定', { exact: true }).click();
  await expect(cards).toHaveCount(11);
  await expect(cards.first()).toContainText('采购计划');
  // Opening the list has already sent requests to this path, so only the last one reflects the
  // confirmed filter.
  const [sorted] = (await sandbox.getRequests(LIST)).slice(-1);
  expect(sorted.body).toMatchObject({ sortField: 'startTime', nodeCode: 'PURCHASE_PLAN_AUDIT', pageNo: 1 });
  // Longest waiting first means the earliest start time first. The request expresses this by
  // leaving the descending flag out altogether; even a value of false would fail here.
  expect(sorted.body).not.toHaveProperty('sortDesc');

  const field = page.getByPlaceholder('申请名称，流程名称，发起人，组织');
  await field.fill('没有这样的申请');
  await page.getByText('搜索', { exact: true }).click();
  await expect(page.getByText('没有找到相关审批内容')).toBeVisible();
  // Clearing the field brings the results back without pressing the search button. The count is
  // again 11, the number found with the category filter, so the search must not reset that filter.
  await field.fill('');
  await expect(cards).toHaveCount(11);
});

test('filters submitted approvals by status only after confirmation', async ({ app, page }) => {
  await app.open({ as: 'buyer' });
  await app.phone('link', openList);
  const cards = page.getByRole('button', { name: /发起人/ });
  await app.tab('已发起').click();
  const active = cards.filter({ hasText: '审批中' }).first();
  await expect(active).toContainText('刘思远');
  await page.getByText('筛选').click();
  await expect(page.getByRole('radio', { name: '按待审时长最久优先' })).toBeHidden();
  await page.getByRole('radio', { name: '处理中' }).click();
  // Cancelling has to discard the choice just made. The list alone could not prove this, so the
  // filter is reopened below to see that the option for all statuses is still checked.
  await page.getByText('取消', { exact: true }).click();
  await expect(active).toBeVisible();
  await page.getByText('筛选').click();
  await expect(page.getByRole('radio', { name: '全部状态' })).toBeChecked();
  await page.getByRole('radio', { name: '处理中' }).click();
  await page.getByText('确定', { exact: true }).click();
  await expect(cards).toHaveCount(2);
  await app.tab('抄送我').click();
  await expect(cards).toHaveCount(2);
});

test('shows the bill, the files, the approvers and earlier submissions of an approval', async ({
  app,
  page,
  sandbox,
}) => {
  await app.open({ as: 'buyer' });
  await app.phone('link', openList);
  await page.getByText(LONG).click();
  await expect(page.getByText('申请编号 SP')).toBeVisible();
  await app.expectValues({
    发起人: '孙超',
    所属组织: /华中公司$/,
    审批流程名称: '集团重大分包考核审批流程',
    审批节点名称: '分供方考核评价审批',
  });
  await page.getByText('审批单据详情').click();
  await expect(page.getByText('考核得分')).toBeVisible();
  await expect(page.getByText(/^\d+分$/)).toBeVisible();

  await page.getByText('履约评价现场照片及监理单位意见汇总（含整改回复单）.pdf').first().click();
  // The document is rendered as images inside an iframe, which page locators do not look into,
  // hence the frame locator.
  const preview = page.getByRole('dialog').frameLocator('iframe');
  await expect(preview.locator('img').first()).toBeVisible();
  await page.getByRole('button', { name: '关闭' }).click();

  // The first argument must be the label currently shown, because clicking it opens the choice.
  // Waiting for the dialog to disappear keeps the next step from acting on a dialog that is still
  // closing.
  const change = async (from: string, to: string) => {
    await page.getByText(from).click();
    await page.getByText(to).click();
    await expect(page.getByRole('dialog')).toBeHidden();
  };
  await change('第3次申请', '第1次申请');
  await expect(page.getByText('评价依据不足，请补充考核记录后重新提交。')).toBeVisible();
  await expect(page.getByText('已拒绝').first()).toBeVisible();
  // This step belongs to the third submission, as the end of the test shows, so it must not remain
  // on screen with the first one.
  await expect(page.getByText('技术管理部审批')).toBeHidden();

  // Set only now, so that the records loaded so far are unaffected and the single failure hits the
  // switch to the second submission. Moving on to the third must then work without pressing retry.
  await sandbox.overrideResponse({ path: `${FLOW}/instance/record`, status: 500, times: 1 });
  await change('第1次申请', '第2次申请');
  await expect(page.getByText('重试一下')).toBeVisible();
  await change('第2次申请', '第3次申请');
  await expect(page.getByText('技术管理部审批')).toBeVisible();
  // Three switches and one failed record must not reload the list of submissions.
  expect(await sandbox.getRequests(`${FLOW}/instance/history`)).toHaveLength(1);
});

test('opens approvals of the older system as far as the app can display them', async ({ app, page }) => {
  await app.open({ as: 'buyer' });
  await app.phone('link', openList);
  const card = (title: string) => page.getByRole('button', { name: /发起人/ }).filter({ hasText: title });
  await card('江西赣北石材').click();
  // The list stays usable after this message, so the next card is clicked without going back. The
  // iframe case below does need the back key.
  await expect(page.getByText('审批单据页开发中，敬请期待~')).toBeVisible();
  await card('湖南湘江商品混凝土').click();
  await expect(page.locator('iframe')).toBeVisible();
  await app.phone('back');
  await card('河南中原门窗').click();
  await expect(page.getByText('审批流程', { exact: true })).toBeVisible();
});

test('opens a file once after loading its preview URL, or shows the error message', async ({ app, page, sandbox }) => {
  const previewUrlPath = '/getPreviewUrl';
  await sandbox.pauseResponse({ path: previewUrlPath });
  // The single error is delivered despite the pause, since its message is expected before
  // responses are resumed. The request after it is the one that is held.
  await sandbox.overrideResponse({ path: previewUrlPath, times: 1, body: { success: false, message: '文件已过期' } });
  await app.open({ as: 'buyer' });
  await app.phone('link', openList);
  await page.getByText(LONG).click();
  const file = page.getByText('比价表.xlsx').first();
  await file.click();
  await expect(page.getByText('文件已过期')).toBeVisible();
  await expect(page.getByRole('dialog')).toHaveCount(0);

  // Both clicks happen while the preview URL is held. They must share one request and open one
  // dialog, which makes two requests in total: the failed one and this one.
  await file.click();
  await file.click();
  await sandbox.resumeResponses();
  await expect(page.getByRole('dialog')).toHaveCount(1);
  await page.getByRole('button', { name: '关闭' }).click();
  await expect(page.getByRole('dialog')).toHaveCount(0);
  expect(await sandbox.getRequests(previewUrlPath)).toHaveLength(2);
});

test('puts an assessment into effect after the supplier has confirmed it', async ({ app, page }) => {
  const cards = page.getByRole('button', { name: /发起人/ });
  await app.open({ as: 'supplier' });
  await app.phone('link', openList);
  const title = '岳阳科创中心项目湖北恒泽建材有限公司分供方考核评价审批';
  await cards.filter({ hasText: title }).click();
  await page.getByText('同意', { exact: true }).click();
  await page.getByText('确定', { exact: true }).click();
  await expect(page.getByText('操作成功')).toBeVisible();
  await app.tab('已审批').click();
  await expect(cards.filter({ hasText: title })).toContainText('已通过');
  await app.phone('link', createScreenLink('CreditScoreMiniApp', { screen: 'EvaluationMerridanScreen' }));
  // Another assessment is still pending.
  await expect(page.getByText('审批中')).toHaveCount(1);
});

test('shows service errors with a retry button, and reports an unreadable bill', async ({ app, page, sandbox }) => {
  // No status is set in the overrides using this body, so the app has to recognise the failure
  // from the success flag.
  const errorBody = { success: false, message: '审批服务繁忙' };
  await sandbox.overrideResponse({ path: LIST, body: errorBody, times: 1 });
  await sandbox.overrideResponse({ path: `${FLOW}/instance/record`, body: errorBody, times: 1 });
  // Without a times limit this override stays active for the whole test. The value is JSON that
  // breaks off after a key, so parsing it fails although the response reports success.
  await sandbox.overrideResponse({
    path: '/ifs/varrick/web/admin/v1/template/detail/by/form/and/org',
    body: { success: true, data: { itemValue: '{"schema":' } },
  });
  await app.open({ as: 'buyer' });
  await app.phone('link', openList);
  await expect(page.getByText(errorBody.message)).toBeVisible();
  await page.getByText('重试一下').click();
  // Registered before the click, as a quick response could otherwise be missed. Once it has
  // arrived, a missing approve button can no longer be explained by a task that is still loading.
  const taskResponse = page.waitForResponse(/getTaskId/);
  await page.getByText(LONG).click();
  await taskResponse;
  await expect(page.getByText(errorBody.message)).toBeVisible();
  // The user can only decide after the details are visible.
  const agree = page.getByRole('button', { name: '同意' });
  await expect(agree).toHaveCount(0);
  await page.getByText('重试一下').click();
  await expect(agree).toBeVisible();
  await page.getByText('审批单据详情').click();
  await expect(page.getByText('单据内容无法识别')).toBeVisible();
});

test('finds users by organisation and name, and limits how many can be selected', async ({ app, page, sandbox }) => {
  const search = createScreenLink('AuditCenterMiniApp', { screen: 'ApprovalMemberSearchScreen', params: { max: 2 } });
  await app.open({ as: 'buyer' });
  await app.phone('link', search);
  const people = page.getByRole('checkbox');
  const member = people.filter({ hasText: '刘思远' });
  await app.expectValues({ 组织: /华中公司$/, 职位: '物资采购主管', 账号: 'buyer', 电话: '13800000003' }, member);
  await member.click();
  await people.filter({ hasText: '方静怡' }).click();
  // With a maximum of 2, the third selection is refused and the first two stay as they were.
  await people.nth(2).click();
  await expect(page.getByText('最多只能选择2个人')).toBeVisible();
  await expect(page.getByText('刘思远 方静怡')).toBeVisible();

  await page.getByText('所属组织').click();
  const picker = page.getByRole('dialog');
  await picker.getByRole('radio', { name: '选择Merridan建设集团', exact: true }).click();
  await picker.getByText('确认').click();
  await expect(page.getByText(/因平台层级下数据量较大/)).toBeVisible();
  // The chosen top level is too large to list, so the people shown still belong to the previous
  // organisation.
  await expect(people.first()).toContainText('华中公司');

  const path = '/ifs/ostrel/api/ostrel/web/open/v1/user/pageSimpleInfoByOrgRole';
  await sandbox.overrideResponse({ path, body: { success: false, message: '人员服务繁忙' }, times: 1 });
  await page.getByPlaceholder('按姓名、账号、手机号搜索').fill('merridan1090');
  await page.getByText('搜索', { exact: true }).click();
  await expect(page.getByText('人员服务繁忙')).toBeVisible();
  // The override was used up by the first search, so repeating the same search succeeds.
  await page.getByText('搜索', { exact: true }).click();
  await expect(people).toHaveCount(1);
  await page.getByText('已选择').click();
  // Removing one of two people frees a place under the limit of 2, so the search result can be
  // selected next. The remaining name then comes first, followed by the new one.
  await page.getByRole('button', { name: '移除刘思远' }).click();
  await page.getByRole('dialog').getByText('确认').click();
  await people.first().click();
  await expect(page.getByText(/^方静怡 .+/)).toBeVisible();

  // A user without an organisation.
  await app.open({ as: 'buyer', stored: { KV_KEY_USER_INFO_CENTER_V2: '{"id":1}' } });
  // The stored profile holds an id and no organisation, so the picker has nothing to start from
  // and must say so.
  await app.phone('link', search);
  await page.getByText('所属组织').click();
  await expect(picker.getByText('抱歉，暂未找到相关数据!')).toBeVisible();
});
