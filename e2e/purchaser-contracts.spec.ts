/*
 * Drives the contract screens as a signed-in buyer, with a sandbox that can replace, hold back and
 * report the app's requests. A hook signs in before each test, and the test then enters through a
 * deep link. Overrides are set just ahead of the action that triggers the request, and those
 * limited to one use let a retry reach the normal answer. Paused responses put a confirmation in
 * flight while the test moves to another screen.
 */
import { createScreenLink } from '../sandbox/commands';
import { expect, test } from './app';

/**
 * The screen name and its params are nested inside the params of the mini app. Without a second
 * argument the inner params are empty, which opens the contract list unfiltered.
 */
const linkTo = (screen: string, params = {}) => createScreenLink('ContractMiniApp', { screen, params });

test.beforeEach(async ({ app }) => {
  await app.open({ as: 'buyer' });
});

test('confirms contract disclosures, and removes them from the to-dos', async ({ app, page, sandbox }) => {
  const errorBody = { code: 500, message: '合同服务维护中' };
  // This has to be set before the link, because opening the list sends the request. It is used up
  // by the first load, so the retry gets the normal list with three to-dos.
  await sandbox.overrideResponse({ path: '/web/purchaser_app/v1/presentation/list', times: 1, body: errorBody });
  await app.phone('link', linkTo('PALVEXManagementScreen', { status: 'todo' }));
  await expect(page.getByText(errorBody.message)).toBeVisible();
  await page.getByText('重试一下').click();
  await expect(page.getByText('待确认交底(3)')).toBeVisible();
  await page.getByText('去交底').first().click();
  // An array makes toHaveText check the number and order of matches as well: exactly two states,
  // the first confirmed and the second not.
  await expect(page.getByText(/^[已未]确认$/)).toHaveText(['已确认', '未确认']);

  // Locators are resolved again at each use, so these two also serve for the next contract further
  // down.
  const confirm = page.getByRole('button', { name: '确认交底' });
  const agree = page.getByRole('button', { name: '确定' });
  // The first attempt is refused, and the button has to remain usable for the second one.
  await sandbox.overrideResponse({
    path: '/web/purchaser_app/v1/confirm',
    times: 1,
    body: { code: 500, message: '交底已撤回' },
  });
  await confirm.click();
  await agree.click();
  await expect(page.getByText('交底已撤回')).toBeVisible();
  // One status request fails around the second attempt. The success message and the new contract
  // state are expected all the same.
  await sandbox.overrideResponse({ path: '/web/purchaser_app/v1/status', times: 1, status: 500 });
  await confirm.click();
  await agree.click();
  await expect(page.getByText('交底成功, 刷新页面成功')).toBeVisible();
  await expect(page.getByText('签章完成')).toBeVisible();
  await expect(confirm).toHaveCount(0);
  // Going back shows whether the list follows the confirmation: the count in its title drops from
  // 3 to 2, and to 1 after the second contract.
  await app.phone('back');
  await expect(page.getByText('待确认交底(2)')).toBeVisible();

  await page.getByText('去交底').first().click();
  // Holding the answer back leaves the confirmation pending while the contract is closed and
  // opened again.
  await sandbox.pauseResponse({ path: '/web/purchaser_app/v1/confirm' });
  await confirm.click();
  await agree.click();
  // The dialog has to be gone before the back press, which is meant for the contract screen.
  await expect(agree).toBeHidden();
  await app.phone('back');
  // The pending contract is still first in the list, so this opens the same one again, with its
  // button still on offer.
  await page.getByText('去交底').first().click();
  await expect(confirm).toBeVisible();
  // The late answer must update the reopened screen too: the button disappears without another
  // tap.
  await sandbox.resumeResponses();
  await expect(page.getByText('交底成功')).toBeVisible();
  await expect(confirm).toHaveCount(0);
  await app.phone('back');
  await expect(page.getByText('待确认交底(1)')).toBeVisible();
});

test('keeps the open tab of a contract when the response for another one arrives late', async ({
  app,
  page,
  sandbox,
}) => {
  await app.phone('link', linkTo('PALVEXManagementScreen', { status: 'todo' }));
  await page.getByText('去交底').first().click();
  await sandbox.pauseResponse({ path: '/web/purchaser_app/v1/confirm' });
  await page.getByRole('button', { name: '确认交底' }).click();
  await page.getByRole('button', { name: '确定' }).click();
  await expect(page.getByRole('button', { name: '确定' })).toBeHidden();
  await app.phone('back');
  // Indexes start at 0, so this is the second contract. The first one is still listed because its
  // confirmation has no answer yet.
  await page.getByText('去交底').nth(1).click();
  await page.getByRole('tab', { name: '基本信息' }).click();
  const details = async () => (await sandbox.getRequests()).filter(({ path }) => path.includes('/detail/')).length;
  // Read after the second contract is open and before the answer is released, so that the
  // difference comes from the late confirmation.
  const before = await details();
  await sandbox.resumeResponses();
  await expect(page.getByText('交底成功')).toBeVisible();
  // Polling is needed because the reload is sent some time after the answer. If 2 detail requests
  // were counted before, the value to reach is 3.
  await expect.poll(details).toBe(before + 1);
  await expect(page.getByRole('tab', { name: '基本信息', selected: true })).toBeVisible();
});

test('shows the custom fields of a contract, with a placeholder for empty ones', async ({ app, page }) => {
  await app.phone('link', linkTo('PALVEXDetailsScreen', { sysNo: 520002 }));
  await page.getByRole('tab', { name: '自定义字段' }).click();
  // A zero is a real value and shows as 0, while an empty field shows the dashes.
  await app.expectValues({ 结算周期: '按月结算', 备用金比例: '0', 质保期: '--' });
});

test('shows the data of a contract, and opens protected documents only with the right password', async ({
  app,
  page,
}) => {
  await app.phone('link', linkTo('PALVEXManagementScreen'));
  await page.getByRole('button', { name: '筛选状态' }).click();
  await page.getByRole('option', { name: '已归档' }).click();
  // Waiting starts before the click and is awaited after it, otherwise a fast response could be
  // missed.
  const answer = page.waitForResponse(/purchaser_app\/v1\/detail/);
  await page.getByText('广东联晟电缆有限公司').first().click();
  // Many expected values are read from the response itself, so the checks compare the screen with
  // the data it received.
  const { purchaserAppContractBasicVO: contract, purchaserAppTenderVO: tender } = (await (await answer).json()).data;
  await app.expectValues({
    招标名称: tender.tenderName,
    中标供应商: '广东联晟电缆有限公司',
    招标组织: tender.tenderOrgName,
    招标分类: tender.tenderCategoryName,
  });
  await page.getByRole('tab', { name: '基本信息' }).click();
  // Numbers become text for the comparison, and times are cut to their first ten characters:
  // '2030-01-31 08:00:00' gives '2030-01-31'.
  await app.expectValues({
    甲方经办人: '刘思远',
    甲方联系电话: '13800000003',
    乙方: '广东联晟电缆有限公司',
    乙方联系人: '梁启文',
    乙方联系电话: '13900000034',
    '合同金额 (含税/万元）': String(contract.amount),
    '预付款比例 (%)': String(contract.advancePaymentPercent),
    '预付款金额 (万元）': String(contract.advancePaymentAmount),
    合同开始日期: contract.effectiveStartTime.slice(0, 10),
    合同结束日期: contract.effectiveEndTime.slice(0, 10),
    合同签订日期: contract.signTime.slice(0, 10),
    订单总金额: String(contract.orderAmount),
    结算总金额: String(contract.settlementAmount),
  });
  await page.getByRole('tab', { name: '签章/附件' }).click();
  // The button and the input share one label, so the role tells them apart.
  const locked = page.getByRole('button', { name: '附件密码' });
  const password = page.getByRole('textbox', { name: '附件密码' });
  const submit = page.getByRole('button', { name: '确定' });

  await locked.first().click();
  await password.fill('1111');
  await submit.click();
  await expect(page.getByText('附件密码错误')).toBeVisible();
  // The document is tapped again after each failed attempt. The field must start empty here: a
  // leftover 1111 would bring up the wrong-password message instead.
  await locked.first().click();
  await submit.click();
  await expect(page.getByText('请输入密码')).toBeVisible();
  await locked.first().click();
  await password.fill('2468');
  // Enter has to submit just as the button does.
  await password.press('Enter');
  await page.getByText(/双方盖章/).click();
  await expect(page.frameLocator('iframe').getByText('contract.pdf')).toBeVisible();
  // One correct password unlocks the whole list, so no locked entry may remain.
  await expect(locked).toHaveCount(0);
});

test('combines the status filter with the search, even if the statuses load late', async ({ app, page, sandbox }) => {
  // The first status request fails. The contracts still have to load, and the status tabs are
  // expected after the refresh.
  await sandbox.overrideResponse({ path: '/web/purchaser_app/v1/status', status: 500, times: 1 });
  await app.phone('link', linkTo('PALVEXManagementScreen'));
  await expect(page.getByText('合同名称').first()).toBeVisible();
  await app.pullToRefresh();
  await expect(app.tab('全部')).toBeVisible();
  const search = page.getByPlaceholder('请输入合同名称/合同编号');
  // The surrounding spaces must not reach the server: the requests below carry '光谷'.
  await search.fill('  光谷 ');
  await search.press('Enter');
  await page.getByRole('button', { name: '筛选状态' }).click();
  await page.getByRole('option', { name: '签章完成' }).click();
  await expect(page.getByText('已加载全部数据')).toBeVisible();
  await app.expectValues({ 合同名称: /合同$/, 合同编号: /^HT-/, 所属组织: /^Merridan/, 供应商名称: /有限公司$/ });
  // Returning to this tab drops the status but keeps the search text.
  await page.getByRole('tab', { name: '全部' }).click();
  // The five entries are, in order, the first load, the refresh, the search, the filter and the
  // return to all contracts. The array must match in length, while each object may hold further
  // properties, so an empty param does not prove that no filter was sent.
  await expect
    .poll(async () => (await sandbox.getRequests('/web/purchaser_app/v1/contract/list')).map(({ body }) => body))
    .toMatchObject([
      { param: {} },
      { param: {} },
      { param: { contractNameOrNo: '光谷' } },
      { param: { contractNameOrNo: '光谷', purchaserStatus: 'SIGNATURE_COMPLETED' } },
      { param: { contractNameOrNo: '光谷' } },
    ]);
});

test('removes a contract from the pending ones after its approval', async ({ app, page }) => {
  const contract = '宜昌高新区标准厂房二期工程盘扣式脚手架租赁合同';
  await app.phone('link', linkTo('PALVEXManagementScreen'));
  await app.tab('审批中').click();
  await expect(page.getByText(contract)).toBeVisible();

  // The approval opens on top of the contract list, which stays below with its tab selected.
  await app.phone('link', createScreenLink('AuditCenterMiniApp', { screen: 'ApprovalListScreen' }));
  await page.getByPlaceholder('申请名称，流程名称，发起人，组织').fill(contract);
  await page.getByText('搜索', { exact: true }).click();
  await page
    .getByRole('button', { name: /发起人/ })
    .filter({ hasText: contract })
    .click();
  await page.getByText('同意', { exact: true }).click();
  await page.getByText('确定', { exact: true }).click();
  await expect(page.getByText('操作成功')).toBeVisible();
  await app.phone('back');
  // A list that is still loading would lack the contract as well, so its absence counts after this
  // text has appeared.
  await expect(page.getByText('已加载全部数据')).toBeVisible();
  await expect(app.tab('审批中')).toHaveAttribute('aria-selected', 'true');
  await expect(page.getByText(contract)).toHaveCount(0);
});
