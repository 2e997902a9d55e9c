import type { Page } from '@playwright/test';
import { openScreen } from '../sandbox/commands';
import { App, expect, test } from './app';

const FLOW = '/api/uac/v1/admin/audit/flow/instance';

const openList = async (app: App, as: 'buyer' | 'buyer2' = 'buyer') => {
  await app.open({ as });
  await app.tab('首页').waitFor();
  await app.phone('link', openScreen('AuditCenterMiniApp', { screen: 'ApprovalListScreen' }));
};

const press = (page: Page, text: string) =>
  page.getByText(text, { exact: true }).filter({ visible: true }).last().click();

const card = (page: Page, title: string | RegExp) =>
  page.getByRole('button', { name: /发起人/ }).filter({ hasText: title, visible: true });

/** Opens one of a long list. */
async function openCard(page: Page, title: string) {
  await page.getByPlaceholder('申请名称，流程名称，发起人，组织').fill(title);
  await press(page, '搜索');
  await card(page, title).click();
}

/** The key does nothing while a sheet slides away. */
async function goBack(app: App) {
  await expect(app.page.getByRole('dialog')).toHaveCount(0);
  await app.phone('back');
}

async function attach(page: Page) {
  await page.getByRole('button', { name: '添加文件' }).click();
  const chooser = page.waitForEvent('filechooser');
  await press(page, '选择文件');
  await (await chooser).setFiles('sandbox/files/photos/site-1.jpg');
  await expect(page.getByRole('button', { name: 'site-1.jpg' })).toBeVisible();
}

async function choose(page: Page, account: string) {
  await page.getByRole('dialog').getByRole('button', { name: '按姓名、账号、手机号搜索' }).click();
  await page.getByPlaceholder('按姓名、账号、手机号搜索').filter({ visible: true }).fill(account);
  await press(page, '搜索');
  await page.getByRole('checkbox').filter({ hasText: account }).click();
  await press(page, '确认');
}

test('an approver agrees with a comment and a file; a colleague who had it open too comes too late', async ({
  app,
  page,
  sandbox,
  browser,
}) => {
  const title = '上海临港新片区人才公寓项目消防管材采购计划';
  const colleague = new App(await browser.newPage(), sandbox);
  await openList(colleague, 'buyer2');
  await card(colleague.page, title).click();
  await expect(colleague.page.getByText('拒绝', { exact: true })).toBeVisible();

  await openList(app);
  await card(page, title).click();
  await press(page, '输入审批意见');
  await page.getByPlaceholder('请填写审批意见').fill('价格合理，同意采购。');
  await attach(page);
  await page.getByRole('dialog').getByText('同意', { exact: true }).click();
  await expect(page.getByText('操作成功')).toBeVisible();

  await expect(app.tab('待审批')).toContainText('24');
  await expect(card(page, title)).toHaveCount(0);
  await app.tab('已审批').click();
  await card(page, title).click();
  await expect(page.getByText('价格合理，同意采购。')).toBeVisible();
  await page.getByText('附件1.jpg').click();
  await expect(page.getByRole('dialog').frameLocator('iframe').locator('img')).toBeVisible();

  await press(colleague.page, '同意');
  await press(colleague.page, '确定');
  await expect(colleague.page.getByText('该审批已被处理，请刷新后查看')).toBeVisible();
  await expect(colleague.page.getByText('审批详情')).toBeVisible();
});

test('a refusal is confirmed first; one that the service turns down leaves the approval open', async ({
  app,
  page,
  sandbox,
}) => {
  const title = '北京城市副中心交通枢纽配套工程消防管材采购计划';
  await openList(app);
  await card(page, title).click();
  await sandbox.answer({ path: `${FLOW}/audit`, times: 1, body: { success: false, message: '审批服务繁忙' } });
  for (const outcome of ['审批服务繁忙', '操作成功']) {
    await press(page, '拒绝');
    await expect(page.getByText('确认拒绝审批？')).toBeVisible();
    await press(page, '确定');
    await expect(page.getByText(outcome)).toBeVisible();
  }
  await app.tab('已审批').click();
  await expect(card(page, title)).toContainText('已拒绝');
});

test('who decides far down a long list goes on there, also when it fails to load anew', async ({
  app,
  page,
  sandbox,
}) => {
  await openList(app);
  const neighbour = card(page, '江苏固安钢结构工程有限公司准入申请');
  await page.mouse.move(195, 500);
  await expect(async () => {
    await page.mouse.wheel(0, 600);
    await expect(neighbour).toBeInViewport({ timeout: 200 });
  }).toPass();

  const decided = card(page, '南昌赣江新区体育中心项目铝合金模板采购合同');
  await decided.click();
  await sandbox.answer({ path: `${FLOW}/queryAuditFlowInstancePage`, status: 500 });
  await press(page, '同意');
  await press(page, '确定');
  await expect(page.getByText('系统错误')).toBeVisible();
  await expect(neighbour).toBeInViewport();

  await sandbox.answerAsUsual();
  await neighbour.click();
  await app.phone('back');
  await expect(decided).toHaveCount(0);
  await expect(neighbour).toBeInViewport();
});

test('an answer that comes late moves its own approval only, also where that is open anew', async ({
  app,
  page,
  sandbox,
}) => {
  const [late, other] = [
    '北京城市副中心交通枢纽配套工程消防管材采购计划',
    '上海临港新片区人才公寓项目消防管材采购计划',
  ];
  await openList(app);
  await sandbox.answer({ path: `${FLOW}/audit`, delay: 4000 });
  await card(page, late).click();
  await press(page, '同意');
  await press(page, '确定');
  await goBack(app);
  await card(page, other).click();
  await press(page, '输入审批意见');
  await page.getByPlaceholder('请填写审批意见').fill('价格偏高');
  await expect(page.getByText('操作成功')).toBeVisible();
  await expect(page.getByPlaceholder('请填写审批意见')).toHaveValue('价格偏高');

  await page.getByRole('dialog').getByText('拒绝', { exact: true }).click();
  await app.phone('back');
  await goBack(app);
  await expect(app.tab('待审批')).toContainText('24');
  await expect(card(page, late)).toHaveCount(0);
  await card(page, other).click();
  await expect(page.getByText('拒绝', { exact: true })).toBeVisible();
  await expect(page.getByText('已拒绝').first()).toBeVisible();
  await expect(page.getByText('拒绝', { exact: true })).toHaveCount(0);
});

type Step = (page: Page) => Promise<void>;

/** What moves an approval on from its sheet, and what its timeline says afterwards. */
const moves: { name: string; title: string; fill: Step; confirm: string; said: string | RegExp; waits?: boolean }[] = [
  {
    name: '转交',
    title: '长沙湘江新区隧道工程铝合金模板采购合同',
    fill: page => choose(page, 'merridan1003'),
    confirm: '确认转交',
    said: '已转交',
  },
  {
    name: '加签',
    title: '成都天府国际机场配套酒店项目低压电缆采购定标结果',
    fill: page => choose(page, 'merridan1004'),
    confirm: '确认加签',
    said: /刘思远添加审批人：/,
  },
  {
    name: '加签',
    title: '西安高新区地铁上盖综合体项目低压电缆采购定标结果',
    async fill(page) {
      await choose(page, 'merridan1004');
      await page.getByRole('radio', { name: '后加签' }).click();
    },
    confirm: '确认加签',
    said: /刘思远已通过添加审批人：/,
  },
  {
    name: '加签',
    title: '重庆两江新区数据中心项目低压电缆采购定标结果',
    fill: page => choose(page, 'merridan1004'),
    confirm: '确认加签',
    said: /^添加审批人：/,
    waits: true,
  },
  {
    name: '退回',
    title: '兰州新区化工园区配套工程铝合金模板采购合同',
    async fill(page) {
      await page.getByRole('dialog').getByText('发起申请').click();
      await page.getByRole('dialog').getByRole('button', { name: '项目经理审批' }).click();
    },
    confirm: '确认退回',
    said: '退回至 项目经理审批',
  },
  {
    name: '退回',
    title: '青岛胶东临空经济区会展中心项目消防管材采购计划',
    fill: page => page.getByRole('dialog').getByRole('checkbox').first().click(),
    confirm: '确认退回',
    said: '退回至 发起申请',
  },
];

for (const { name, title, fill, confirm, said, waits = false } of moves) {
  test(`${name}：${title}`, async ({ app, page }) => {
    await openList(app);
    await openCard(page, title);
    await press(page, name);
    await fill(page);
    await press(page, confirm);
    await expect(page.getByText('操作成功')).toBeVisible();
    await expect(page.getByText(said).first()).toBeVisible();
    await expect(page.getByText('拒绝', { exact: true })).toHaveCount(waits ? 1 : 0);
    await goBack(app);
    await expect(card(page, title)).toHaveCount(waits ? 1 : 0);
    await app.tab('已审批').click();
    await expect(card(page, title)).toHaveCount(1);
  });
}

test('what is entered stays on a hidden sheet, where uploads go on; a copy reaches its reader', async ({
  app,
  page,
  sandbox,
}) => {
  const title = '成都东部新区职业教育园区工程消防管材采购计划';
  await openList(app);
  await openCard(page, title);
  await press(page, '抄送');
  await press(page, '确认抄送');
  await expect(page.getByText('请选择抄送人')).toBeVisible();
  await page.getByPlaceholder('请填写抄送意见').fill('请知悉');
  await sandbox.answer({ path: '/upload', delay: 1500 });
  await attach(page);
  await choose(page, 'buyer2');
  await choose(page, '刘思远');
  await page.getByRole('button', { name: '移除方静怡' }).click();
  await press(page, '取消');
  await press(page, '抄送');
  await expect(page.getByPlaceholder('请填写抄送意见')).toHaveValue('请知悉');
  await expect(page.getByRole('button', { name: 'site-1.jpg' })).toBeEnabled();
  await press(page, '确认抄送');
  await expect(page.getByText('操作成功')).toBeVisible();
  await goBack(app);
  await app.tab('抄送我').click();
  await card(page, title).click();
  await expect(page.getByText('请知悉')).toBeVisible();
  await expect(page.getByText(/^附件1/)).toBeVisible();
});

test('an applicant urges the approvers, revokes, and sends off again what came back', async ({ app, page }) => {
  const title = '南昌赣江新区体育中心项目消防管材采购计划';
  await openList(app);
  await app.tab('已发起').click();
  await card(page, title).click();
  await press(page, '催办');
  await press(page, '发送催办消息(1/1)');
  await expect(page.getByText('操作成功')).toBeVisible();
  await press(page, '催办');
  await expect(page.getByText(/^(30分0|29分5\d)秒后可再次催办$/)).toBeVisible();
  await expect(page.getByText('发送催办消息(0/0)')).toBeVisible();
  await press(page, '取消');
  await press(page, '撤销');
  await press(page, '确定');
  await expect(page.getByText('已撤销').filter({ visible: true }).first()).toBeVisible();
  await expect(page.getByText('催办', { exact: true })).toHaveCount(0);
  await goBack(app);
  await expect(card(page, title)).toContainText('已撤销');

  await card(page, '处理中').first().click();
  await press(page, '重新提交');
  await press(page, '确定');
  await expect(page.getByText('重新提交', { exact: true }).first()).toBeVisible();
  await expect(page.getByText('催办', { exact: true })).toBeVisible();
});

test('a new approval takes the flow and the people that its applicant chooses', async ({ app, page, sandbox }) => {
  await app.open({ as: 'buyer' });
  await app.tab('首页').waitFor();
  const params = { nodeCode: 'PURCHASE_PLAN_AUDIT', businessSysNo: '990001', orgCode: '00010003' };
  await app.phone('link', openScreen('AuditCenterMiniApp', { screen: 'ApprovalLaunchFlowScreen', params }));
  await page.getByText('华中公司标准审批流程').click();
  await press(page, '华中公司简易审批流程');
  await page.getByText(/^刘思远 +X$/).click();
  await sandbox.answer({ path: `${FLOW}/submit/once`, drop: true });
  await press(page, '提交审批');
  await expect(page.getByText('提交失败')).toBeVisible();
  await sandbox.answerAsUsual();
  await press(page, '提交审批');
  await expect(page.getByText('请选择“初审人审批”的审批人')).toBeVisible();

  await page.getByRole('button', { name: '添加' }).first().click();
  await page.getByRole('checkbox').filter({ hasText: '方静怡' }).click();
  await press(page, '确认');
  await press(page, '提交审批');
  await expect(page.getByText('提交成功')).toBeVisible();
  await app.phone('link', openScreen('AuditCenterMiniApp', { screen: 'ApprovalListScreen' }));
  await app.tab('已发起').click();
  await card(page, '刘思远发起的采购计划审批').click();
  await expect(page.getByText('方静怡', { exact: true })).toBeVisible();
});
