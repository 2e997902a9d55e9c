/*
 * Follows a supplier through the contracts: confirming and rejecting them, reading their files,
 * and recovering from errors. Most tests jump by link to the list or to one contract, then press a
 * button there and finish in a sheet that asks for a remark. Overrides on the detail, progress,
 * confirm and reject paths delay, pause or break single requests, which makes the states between a
 * write and the following reload visible. An override has to be set before the press that triggers
 * its request.
 */
import type { Page } from '@playwright/test';
import { createScreenLink } from '../sandbox/commands';
import { type App, expect, test } from './app';

const service = '/ifs/contracts/client/web/tandrel_app/v1/contract';

/**
 * Without params the list opens with no status chosen.
 */
const linkTo = (screen: string, params = {}) => createScreenLink('ContractMiniApp', { screen, params });

/** Button that confirms or rejects the open contract. */
const step = (page: Page, title: '确认' | '驳回') => page.getByRole('button', { name: title, exact: true }).first();
/**
 * The sheet's button bears the same name as the one on the contract, so it is searched for inside
 * the dialog only.
 */
const sheetButton = (page: Page) => page.getByRole('dialog').getByRole('button', { name: '确认', exact: true });
/**
 * Serves on the list to open an entry, and on an open contract to read its number. The anchors
 * skip longer texts that merely contain a number.
 */
const numberOf = (page: Page) => page.getByText(/^HT-\d+-\d+$/).last();

/** Opens an unconfirmed contract, presses one of its buttons and enters a remark. */
async function openAndEnterRemark(app: App, decision: '确认' | '驳回', remark: string) {
  await app.phone('link', linkTo('MConManagementScreen', { status: 'CONFIRMING' }));
  await numberOf(app.page).click();
  await step(app.page, decision).click();
  await app.page.getByPlaceholder('请填写备注').fill(remark);
}

test.beforeEach(async ({ app }) => {
  await app.open({ as: 'supplier' });
});

test('confirms a contract from its to-do only once, and updates all counts', async ({ app, page, sandbox }) => {
  const contractValue = page.getByRole('button', { name: /签约额/ });
  await expect(contractValue).toBeVisible();
  // Takes the figure directly before 万, so 12.5万 gives 12.5. If nothing matches, the empty string
  // becomes NaN and the comparison at the end fails.
  const before = Number.parseFloat((await contractValue.innerText()).match(/[\d.]+(?=万)/)?.[0] ?? '');
  await app.tab('消息').click();
  const contractTodos = page.getByRole('tab', { name: /合同管理/ });
  await expect(contractTodos).toContainText('7');
  await contractTodos.click();
  await page
    .getByRole('button', { name: /合同待确认/ })
    .first()
    .click();
  await expect(step(page, '驳回')).toBeVisible();
  const number = await numberOf(page).innerText();
  // The amount is in 万元, the same unit as the figure on the home tab, so the two can be added.
  const amount = Number.parseFloat(await page.getByText(/^[\d.]+万元$/).innerText());

  // The delay keeps the confirmation under way while the second press of the double click arrives.
  // The paused detail request then holds the app between the confirmation and the reload.
  await sandbox.overrideResponse({ path: `${service}/confirmed/*`, delay: 500 });
  await sandbox.pauseResponse({ path: `${service}/detail/*` });
  await step(page, '确认').click();
  await sheetButton(page).dblclick();
  // The contract is confirmed, but has not been reloaded yet.
  await expect(page.getByText(/供应商已确认$/)).toBeVisible();
  await expect(step(page, '驳回')).toBeDisabled();
  await sandbox.resumeResponses();
  await expect(step(page, '驳回')).toHaveCount(0);
  const writes = (await sandbox.getRequests()).filter(({ path }) => path.startsWith(`${service}/confirmed/`));
  // A single entry proves that the double click wrote only once. The comment is empty because no
  // remark was entered.
  expect(writes.map(({ body }) => body)).toEqual([{ comment: '' }]);

  await app.phone('back');
  await app.tab('消息').click();
  await expect(contractTodos).toContainText('6');
  // The home tab loads its figures only when the app starts.
  await page.reload();
  // Rounding to two decimals removes the noise of binary fractions: 0.1 + 0.2 is
  // 0.30000000000000004 and becomes 0.3.
  await expect(contractValue).toContainText(`${Math.round((before + amount) * 100) / 100}万`);
  // Here the link names the status by its label, elsewhere by a code such as CONFIRMING. The list
  // has to understand both.
  await app.phone('link', linkTo('MConManagementScreen', { status: '确认通过' }));
  await expect(page.getByRole('tab', { name: '待确认(6)' })).toBeVisible();
  await expect(page.getByRole('tab', { name: '确认通过(4)' })).toBeVisible();
  await expect(page.getByText(number).last()).toBeVisible();
});

test('rejects a contract only with a remark, keeps the remark after an error, and updates the list', async ({
  app,
  page,
  sandbox,
}) => {
  await app.phone('link', linkTo('MConManagementScreen', { status: 'CONFIRMING' }));
  await app.expectValues({
    合同编号: /^HT-/,
    所属组织: /^Merridan/,
    合同金额: /万元$/,
    合同类型: /合同$/,
    招标名称: /(采购|分包)$/,
  });
  // Kept so that the same contract can be looked for in the list after its rejection.
  const number = await page
    .getByText(/^HT-\d+-\d+$/)
    .first()
    .innerText();
  await page.getByText(number).click();

  await step(page, '驳回').click();
  // Blanks alone do not count as a remark, so the button stays disabled.
  await page.getByPlaceholder('请填写备注').fill('  ');
  await expect(sheetButton(page)).toBeDisabled();
  await page.getByPlaceholder('请填写备注').fill('单价与中标通知书不一致');
  // The request fails without any answer from the service, which the app reports as a network
  // error, unlike a refusal with a message.
  await sandbox.overrideResponse({ path: `${service}/reject/*`, drop: true });
  await sheetButton(page).click();
  await expect(page.getByText('网络错误')).toBeVisible();
  await sandbox.clearOverrides();

  // After a network error the sheet stays open with its text, so the supplier can send it again
  // without retyping.
  await expect(page.getByPlaceholder('请填写备注')).toHaveValue('单价与中标通知书不一致');
  await sheetButton(page).click();
  await expect(page.getByText('备注: 单价与中标通知书不一致')).toBeVisible();
  // The sheet handles the back key until its closing animation has ended.
  await expect(page.getByRole('dialog')).toHaveCount(0);
  await app.phone('back');
  // The list shows contracts awaiting confirmation, so a rejected one must leave it.
  await expect(page.getByText(number)).toHaveCount(0);
});

test('discards a remark if a colleague has already rejected the contract', async ({ app, page, sandbox }) => {
  await openAndEnterRemark(app, '驳回', '单价与中标通知书不一致');
  const errorBody = { success: false, message: '合同状态已变更，请刷新后查看' };
  await sandbox.overrideResponse({ path: `${service}/reject/*`, body: errorBody });
  const answered = { name: '已被同事驳回', status: 'CONFIRM_REJECTION' };
  // Only the reload after the refusal sees the colleague's answer. The pull further down gets the
  // sandbox's own contract again, which is still unconfirmed and therefore has its buttons.
  await sandbox.overrideResponse({ path: `${service}/detail/*`, times: 1, body: { success: true, data: answered } });
  await sheetButton(page).click();
  await expect(page.getByText(errorBody.message)).toBeVisible();
  await expect(page.getByText(answered.name)).toBeVisible();
  await expect(page.getByRole('dialog')).toHaveCount(0);

  await app.pullToRefresh();
  // The button is not covered by a leftover modal.
  await step(page, '驳回').click();
  // The remark belonged to the refused attempt and must not reappear in a newly opened sheet.
  await expect(page.getByPlaceholder('请填写备注')).toHaveValue('');
});

test('closes an open confirmation if the purchaser has changed the contract overnight', async ({
  app,
  page,
  sandbox,
}) => {
  await openAndEnterRemark(app, '确认', '同意');
  // The flow begins at 02:10 in China by default, and eight hours later it is 10:10, so 08:30
  // falls within the time in the background.
  const requestedAgain = { time: '2027-01-13 08:30', itemName: '采购方重新发起确认' };
  const data = [{ node: 'CONFIRMATION', nodeName: '合同确认', status: 'PROGRESSING', itemList: [requestedAgain] }];
  // Set while the sheet is already open: the app knows the old progress and meets the new entry
  // only on its return.
  await sandbox.overrideResponse({ path: `${service}/progress/*`, body: { success: true, data } });
  await app.phone('background', 8 * 3_600_000);
  await expect(page.getByText(/采购方重新发起确认$/)).toBeVisible();
  await expect(page.getByPlaceholder('请填写备注')).toBeHidden();
  // The sheet is closed without sending anything, and the supplier can decide anew on the changed
  // contract.
  await expect(step(page, '确认')).toBeEnabled();
});

test('reports a confirmation before the failed reload, and disables the buttons until a reload succeeds', async ({
  app,
  page,
  sandbox,
}) => {
  await app.phone('link', linkTo('MConManagementScreen', { status: 'CONFIRMING' }));
  await page
    .getByText(/^HT-\d+-\d+$/)
    .first()
    .click();
  await step(page, '确认').click();
  // Only the reload breaks; the confirmation itself goes through. The app has to report both
  // results, the success first.
  await sandbox.overrideResponse({ path: `${service}/detail/*`, status: 500 });
  await sheetButton(page).click();
  await expect(page.getByText('操作成功')).toBeVisible();
  await expect(page.getByText('刷新失败：系统错误')).toBeVisible();
  // The screen still holds the contract as it was before the confirmation, so its buttons must not
  // allow a second answer.
  await expect(step(page, '确认')).toBeDisabled();
  await expect(step(page, '驳回')).toBeDisabled();

  await sandbox.clearOverrides();
  await app.pullToRefresh();
  await expect(step(page, '驳回')).toHaveCount(0);
  await expect(page.getByText(/供应商已确认$/)).toBeVisible();
});

test('opens PDF and Excel files, and repeats failed downloads before showing an error', async ({
  app,
  page,
  sandbox,
}) => {
  await app.phone('link', linkTo('MConDetailsScreen', { sysNo: 310001 }));
  const file = page.getByText(/采购合同.*\.pdf$/);
  await sandbox.overrideResponse({
    path: `${service}/file/preview`,
    times: 1,
    body: { success: false, message: '文件转换中' },
  });
  await file.click();
  await expect(page.getByText('文件转换中')).toBeVisible();
  // Without a preview there is nothing to show, so the message must come without an empty viewer.
  await expect(page.locator('iframe')).toHaveCount(0);

  // Two failures are fewer than the app's repeats, so the third request brings the file and no
  // error appears.
  await sandbox.overrideResponse({ path: '/documents/contract.pdf', times: 2, status: 500 });
  await file.click();
  await expect(page.frameLocator('iframe').getByAltText('文件内容')).toBeVisible();
  const countRequests = async () => (await sandbox.getRequests('/documents/contract.pdf')).length;
  expect(await countRequests()).toBe(3);
  await page.getByRole('button', { name: '关闭' }).click();
  await expect(page.locator('iframe')).toHaveCount(0);
  const before = await countRequests();

  await sandbox.overrideResponse({ path: '/documents/contract.pdf', status: 404 });
  await file.click();
  // The first try and three repeats make 4. Earlier requests for the same file are subtracted, so
  // 3 before means 7 in total here.
  await expect.poll(async () => (await countRequests()) - before).toBe(4);
  await expect(page.frameLocator('iframe').getByText('文件加载失败，请稍后重试')).toBeVisible();

  await page.getByRole('button', { name: '关闭' }).click();
  await page.getByText('供货清单及单价明细.xlsx').click();
  await expect(page.frameLocator('iframe').locator('img')).toBeVisible();
});

test('shows tabs for statuses without codes', async ({ app, page, sandbox }) => {
  // The entries carry only a label and a count. The app has to derive the code SIGNING from 签章中 by
  // itself.
  const data = ['全部', '待确认', '签章中'].map(statusMessage => ({ statusMessage, count: 9 }));
  await sandbox.overrideResponse({ path: `${service}/third/statusNumber`, body: { success: true, data } });
  await app.phone('link', linkTo('MConManagementScreen'));
  await expect(numberOf(page)).toBeVisible();
  await app.tab('签章中(9)').click();
  const lastAsked = async () => (await sandbox.getRequests(`${service}/list`)).at(-1)?.body;
  // Polls because the request follows the press with some delay, and looks at the latest one, as
  // opening the list has already sent another.
  await expect.poll(lastAsked).toMatchObject({ param: { supplierStatus: 'SIGNING' } });
});

test('reloads the list, a contract and its progress after errors', async ({ app, page, sandbox }) => {
  const retry = page.getByRole('button', { name: '重试一下' });
  await sandbox.overrideResponse({
    path: `${service}/third/statusNumber`,
    times: 1,
    body: { success: false, message: '维护中' },
  });
  await app.phone('link', linkTo('MConManagementScreen'));
  await expect(page.getByText('维护中')).toBeVisible();
  await retry.click();
  // Set once the list has been reloaded, just before the contract opens, so its first loading
  // fails.
  await sandbox.overrideResponse({ path: `${service}/detail/*`, times: 1, status: 500 });
  // The first retry reloads the contract and its progress, the second one only the progress.
  await sandbox.overrideResponse({ path: `${service}/progress/*`, times: 2, status: 500 });
  await page
    .getByText(/^HT-\d+-\d+$/)
    .first()
    .click();
  await retry.click();
  await expect(page.getByText('所属项目')).toBeVisible();
  await retry.click();
  await expect(step(page, '确认')).toBeVisible();
});

test('shows a contract whose lists contain missing entries', async ({ app, page, sandbox }) => {
  const dates = { effectiveStartTime: '2027-01-06', effectiveEndTime: '2028-01-06', signTime: '2027-01-05' };
  const facts = { customNo: 'HT-1', partyAName: 'Merridan', contractCategoryName: '物资采购', tenderName: '钢材采购' };
  // Covers three kinds of gaps: a null beside a real project, a list with nothing but null, and
  // null in place of the changelog. The values below must appear regardless.
  const lists = { projectList: [null, { projectName: '光谷' }], otherAttachmentList: [null], changelog: null };
  const data = { name: '钢材采购合同', amount: 802.73, ...facts, ...dates, ...lists };
  await sandbox.overrideResponse({ path: `${service}/detail/*`, body: { success: true, data } });
  await app.phone('link', linkTo('MConDetailsScreen', { sysNo: 310001 }));
  await app.expectValues({
    合同编号: 'HT-1',
    甲方: 'Merridan',
    合同金额: '802.73万元',
    合同类型: '物资采购',
    招标名称: '钢材采购',
    合同开始日期: '2027-01-06',
    合同结束日期: '2028-01-06',
    合同签订日期: '2027-01-05',
    所属项目: '光谷',
  });
  // Comes after the values, because on a contract still loading the heading would be missing in
  // any case.
  await expect(page.getByText('变更说明')).toHaveCount(0);
});
