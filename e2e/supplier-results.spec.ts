/*
 * Plays through a supplier's assessment, warning and rating results in a browser, while the
 * sandbox holds, drops or replaces server answers and records the requests. openResults signs in
 * as the supplier and waits until results are shown, so that a test can go on from a loaded list.
 * decide moves the same page to a buyer, who approves or rejects the first open request. The
 * appeal and bonus tests join both: the supplier submits, the buyer decides, and the supplier
 * signs in again to read the outcome.
 */
import type { Page } from '@playwright/test';
import { createScreenLink } from '../sandbox/commands';
import { type App, expect, test } from './app';

const APPEAL = '/supplier/wb/assessResult/resultAppeal';
const BONUS = '/supplier/wb/assessResult/extraPoints';

/**
 * A string matches any button whose name contains it, and the click fails if several buttons
 * match. Pass an anchored pattern where names overlap or where the name also holds a chosen value.
 */
const press = (page: Page, name: string | RegExp) => page.getByRole('button', { name }).click();

async function openResults({ app, page }: { app: App; page: Page }) {
  await app.open({ as: 'supplier' });
  await app.tab('工作台').click();
  await page.getByRole('button', { name: '信用评价' }).first().click();
  // Callers pick buttons by position or read recorded requests next, so this returns once at least
  // one result is on screen.
  await expect(page.getByText('生效时间').first()).toBeVisible();
}

/** Deletes the stored data of the user before another one signs in. */
const forgetUser = (page: Page) => page.evaluate(() => localStorage.clear());

/** Signs in as purchasing staff and decides on the latest request. */
async function decide({ app, page }: { app: App; page: Page }, tab: string, decision: string) {
  await forgetUser(page);
  await app.open({ as: 'buyer' });
  const params = { statusStr: '待确认' };
  await app.phone('link', createScreenLink('CreditScoreMiniApp', { screen: 'CreditscoreListScreen', params }));
  await app.tab(tab).click();
  await page.getByRole('button', { name: '去确认', exact: true }).first().click();
  await page.getByPlaceholder('请输入处理意见').fill(`${decision}：已核对材料`);
  await press(page, decision);
  // The stored login is deleted right after this, so the decision must have been accepted first.
  await expect(page.getByText('操作成功')).toBeVisible();
  await forgetUser(page);
}

test('filters all results by organisation and category, and single lists by other criteria', async ({
  app,
  page,
  sandbox,
}) => {
  await openResults({ app, page });
  // Reads the newest recorded request, because each change of the filters adds another one. For
  // example, 'assess' looks up /supplier/wb/assessResult/resultList.
  const bodyOf = async (kind: string) =>
    (await sandbox.getRequests(`/supplier/wb/${kind}Result/resultList`)).at(-1)?.body as { param: object };

  await press(page, '筛选');
  await page.getByRole('checkbox', { name: /华中公司$/ }).click();
  await app.tab('品类').click();
  // This selects a whole group, and the next line a single category. The two choices arrive below
  // as two codes, so the group is sent as one code rather than as a list of its members.
  await page.getByText('全选').first().click();
  await page.getByRole('option', { name: '电梯' }).click();
  await app.tab('类型与维度').click();
  await page.getByRole('option', { name: '履约' }).click();
  await press(page, '确认');
  // The requests below are read once, without retries, so wait until the heading shows that the
  // filter has been applied.
  await expect(page.getByRole('heading', { name: /华中公司$/ })).toBeVisible();

  const shared = { organizationCode: '00010003', categoryCodeList: ['01', '0204'] };
  // toEqual rejects extra keys. The rule type chosen on the assessment tab must therefore stay out
  // of the other two lists, while organisation and categories must reach all three.
  expect((await bodyOf('assess')).param).toEqual({ ...shared, ruleType: 12 });
  expect((await bodyOf('warning')).param).toEqual(shared);
  expect((await bodyOf('rating')).param).toEqual({ ...shared, appealStatusList: [1, 2] });

  await press(page, '筛选');
  await press(page, '重置');
  await expect(page.getByRole('heading', { name: 'Merridan', exact: true })).toBeVisible();
  expect((await bodyOf('assess')).param).toEqual({});
});

test('reloads a failed page of organisations below the loaded ones', async ({ app, page, sandbox }) => {
  await openResults({ app, page });
  await press(page, '筛选');
  await press(page, /^展开.*华北公司$/);
  // The wheel scrolls whatever lies under the pointer, so move it onto the list of organisations
  // first.
  await page.getByRole('checkbox', { name: /北京分公司$/ }).hover();
  // Set after the first organisations are visible, so that the failure hits a later page and
  // leaves the loaded rows in place.
  await sandbox.overrideResponse({
    path: '/ifs/ostrel/api/ostrel/web/open/v1/organization/page/byCode/search',
    status: 500,
  });
  await page.mouse.wheel(0, 3000);
  const failure = page.getByText('数据加载失败,请点击重试');
  await expect(failure).toBeVisible();
  // The override has no limit on its uses, so the retry would fail as well if it were still
  // active.
  await sandbox.clearOverrides();
  await failure.click();
  // The new row may lie below the visible part of the list, so it needs to exist but not to be in
  // view.
  await expect(page.getByRole('checkbox', { name: /呼和浩特分公司$/ })).toBeAttached();
});

test('shows counts on tabs only after they have loaded, and resets the filters of all lists together', async ({
  app,
  page,
  sandbox,
}) => {
  // Must come before the screen opens, or the request could be answered before it is held. With
  // times: 1, later loads of the warnings run normally.
  await sandbox.pauseResponse({ path: '/supplier/wb/warningResult/resultList', times: 1 });
  await openResults({ app, page });
  // A string given to toHaveText must equal the whole text, so a label with a count, such as
  // 预警结果(10), would fail here.
  await expect(app.tab('预警结果')).toHaveText('预警结果');
  await app.expectValues({ 评价项目: '衡阳科创中心项目', 评价单位: /衡阳分公司$/, 所属品类: '脚手架工程' });
  await sandbox.resumeResponses();
  await app.tab('预警结果(10)').click();
  await app.expectValues({ 评价项目: /项目$/, 评价单位: /^Merridan/, 所属品类: '钢材', 预警时间: /^\d{4}-/ });
  await press(page, '筛选');
  await app.tab('类型与等级').click();
  await page.getByRole('option', { name: '信用', exact: true }).click();
  await press(page, '确认');
  await expect(app.tab('预警结果(2)')).toBeVisible();

  await app.tab('评价结果').click();
  await press(page, '筛选');
  await press(page, '重置');
  // The warnings were narrowed from 10 to 2 on their own tab, but the reset was pressed on the
  // assessment tab. The count returns to 10 only if the reset reaches the other lists too.
  await expect(app.tab('预警结果(10)')).toBeVisible();
  await app.tab('评级结果').click();
  await app.expectValues({ 评级单位: /^Merridan/, 评级品类: '钢材' });

  // When a refresh fails, the old count of 10 has to disappear instead of remaining as if it were
  // current.
  await sandbox.overrideResponse({ path: '/supplier/wb/*', drop: true });
  await app.pullToRefresh();
  await expect(app.tab('预警结果')).toHaveText('预警结果');
  await sandbox.clearOverrides();
  await app.pullToRefresh();
  await expect(app.tab('预警结果(10)')).toBeVisible();
});

test('submits an appeal with a photo, and shows the supplier why it was rejected', async ({ app, page, sandbox }) => {
  await openResults({ app, page });
  const undecided = page.getByText('待确认');
  await expect(undecided).toHaveCount(3);
  await page.getByRole('button', { name: '查看详情' }).nth(5).click();
  await press(page, '申诉');
  await press(page, '提交');
  await expect(page.getByText('请上传申诉材料')).toBeVisible();
  // Holds the upload before the photo is chosen, so that the form can be submitted while the file
  // is still on its way.
  await sandbox.pauseResponse({ path: '/UploadHandler.ashx' });
  await app.attachFile('photos/site-1.jpg', '从相册中选择');
  await page.getByRole('dialog').getByRole('checkbox').click();
  await press(page, /^完成/);
  await expect(page.getByRole('dialog')).toHaveCount(0);
  // Spaces alone count as no explanation.
  await page.getByPlaceholder('请输入').fill('   ');
  await press(page, '提交');
  await expect(page.getByText('请输入申诉说明')).toBeVisible();
  await page.getByPlaceholder('请输入').fill('到货时间以签收单为准');
  await press(page, '提交');
  await expect(page.getByText('附件上传中，请稍后重试。')).toBeVisible();
  await sandbox.resumeResponses();
  // The file's button becomes enabled once the upload has ended. Submitting earlier would bring up
  // the message about the running upload again.
  await expect(page.getByRole('button', { name: 'site-1.jpg' })).toBeEnabled();

  await sandbox.overrideResponse({ path: APPEAL, drop: true });
  await press(page, '提交');
  await expect(page.getByText('网络错误')).toBeVisible();
  await sandbox.clearOverrides();
  // Nothing is filled in again, so the text and photo must have survived the failed attempt.
  await press(page, '提交');
  await expect(page.getByText('申诉成功')).toBeVisible();
  await expect(page.getByRole('heading', { name: 'Merridan' })).toBeVisible();
  await expect(undecided).toHaveCount(4);

  await decide({ app, page }, '已申诉', '驳回');
  await openResults({ app, page });
  // Picks the same position as before the appeal, which relies on the list keeping its order after
  // an appeal and a decision.
  await page.getByRole('button', { name: '查看详情' }).nth(5).click();
  await expect(page.getByText('到货时间以签收单为准')).toBeVisible();
  await app.expectValues({
    申请人: '陈立新',
    申请人电话: '13800000001',
    确认人: '刘思远',
    处理意见: '驳回：已核对材料',
    确认结果: '驳回',
  });
});

test('requests a bonus with a file, and shows the supplier that it was approved', async ({ app, page, sandbox }) => {
  await openResults({ app, page });
  const emptyBody = { code: 200, desc: '操作成功', data: null };
  // This override stays until clearOverrides, whereas the failure set on the next line is used up
  // by one request. The retry can therefore succeed, even with no function list.
  await sandbox.overrideResponse({ path: '/base/v1/authUser/loadFunctionList/*', body: emptyBody });
  await sandbox.overrideResponse({ path: '/base/v1/authUser/loadAuthUser', status: 500, times: 1 });
  await press(page, '加分申请');
  await press(page, '重试一下');
  // Pressing the label opens the picker, just like pressing the value beside it.
  await page.getByText('评价规则类型').click();
  await page.getByText('确定').click();
  await expect(page.getByRole('button', { name: /^所属组织.*华中公司$/ })).toBeVisible();
  // The first answer holds no organisations, to show the empty state. The search for 武汉 then gets
  // the sandbox's regular data.
  await sandbox.overrideResponse({ path: '/supplier/wb/mdm/organization', body: emptyBody, times: 1 });
  await press(page, /^所属组织/);
  await expect(page.getByText('抱歉，暂未找到相关数据!')).toBeVisible();
  await page.getByPlaceholder('请输入组织名字').fill('武汉');
  await page.getByPlaceholder('请输入组织名字').press('Enter');
  await press(page, /武汉分公司$/);
  await press(page, /^评价规则类型/);
  await page.getByText('确定').click();
  await press(page, /^所属品类/);
  await page.getByRole('option', { name: '钢材' }).click();
  await press(page, '确认');

  await page.getByLabel('保供事项').fill('防汛物资');
  await page.getByLabel('评价得分').fill('8');
  // Project and file are still missing, so the filled fields alone must not enable the button.
  await expect(page.getByRole('button', { name: '提交' })).toBeDisabled();
  await press(page, /^所属项目/);
  await press(page, /武汉光谷科创中心项目/);
  await expect(await app.attachFile('documents/prices.xlsx')).toBeEnabled();
  await press(page, '提交');
  await expect(page.getByText('加分申请成功')).toBeVisible();
  // The array must match in length, so this also proves that one request was sent. The typed '8'
  // has to arrive as a number, and the file's address without its host.
  expect((await sandbox.getRequests(BONUS)).map(({ body }) => body)).toMatchObject([
    {
      type: 3,
      businessType: 3,
      ruleType: '12',
      supplierCode: 'GYS58001',
      score: 8,
      attachments: [{ fileName: 'prices.xlsx', fileUrl: expect.not.stringContaining('http') }],
    },
  ]);
  await expect(app.tab('评价结果(15)')).toBeVisible();

  // The empty function list would otherwise be served to the buyer as well.
  await sandbox.clearOverrides();
  await decide({ app, page }, '未申诉', '通过');
  await openResults({ app, page });
  await page.getByText('生效时间').first().click();
  await app.expectValues({ 评价得分: '8', 确认人: '刘思远', 处理意见: '通过：已核对材料', 确认结果: '通过' });
});
