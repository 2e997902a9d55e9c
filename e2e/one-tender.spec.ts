/*
 * Follows one tender through the app, switching between the supplier who wins it and the buyer.
 * The supplier signs up, receives the documents and the result, and confirms contract and order;
 * the buyer then checks the contract and publishes an evaluation that the supplier reads. Between
 * steps the sandbox moves the tender on by its number, and the app is restarted to load the new
 * state. The contract number and amount read on the supplier's side are compared later, so the
 * order of the steps is fixed.
 */
import type { Page } from '@playwright/test';
import { type App, expect, test } from './app';

const project = '宜昌高新区标准厂房二期工程';
const tender = `${project}钢材采购`;

/**
 * A plain string also matches part of a button's name, and the first match is pressed.
 */
const press = (page: Page, name: string | RegExp) => page.getByRole('button', { name }).first().click();

/** Restarts the app as the user of the next step, because days pass between the steps of a tender. */
async function restart({ app, page }: { app: App; page: Page }, as: 'supplier' | 'buyer', tab: string, entry: string) {
  // Has to happen before the app opens, so that nothing stored for the previous user is carried
  // over.
  await page.evaluate(() => localStorage.clear());
  await app.open({ as });
  await app.tab(tab).click();
  await press(page, new RegExp(entry));
}

test('follows a tender from its notice to the evaluation of the winning supplier', async ({ app, page, sandbox }) => {
  // Triples the timeout, as the whole course runs in a single test.
  test.slow();
  await app.open({ as: 'supplier' });
  await app.tab('工作台').click();
  await press(page, '商机搜索');
  const search = page.getByPlaceholder('请输入要搜索的关键字');
  await search.fill(project);
  await search.press('Enter');
  await page.getByText(tender).click();
  const number = await page.getByText(/^WZ-\d+-\d+$/).innerText();
  await press(page, '立即报名');
  await press(page, '请签收');
  await expect(page.getByText(/请在报名截止前登录电脑端填写报名信息/)).toBeVisible();

  await sandbox.advanceTender(number);
  await restart({ app, page }, 'supplier', '消息', '我的消息');
  // The s flag lets the dot match line breaks between the title and the tender's name.
  await press(page, new RegExp(`招标文件已发布.*${tender}`, 's'));
  await press(page, '请签收');
  await expect(page.getByText(/请在截止时间前登录电脑端提交报价/)).toBeVisible();

  await sandbox.advanceTender(number);
  await restart({ app, page }, 'supplier', '消息', '我的待办');
  await press(page, new RegExp(`招标结果待签收.*${tender}`, 's'));
  await press(page, '请签收');
  await expect(page.getByText('已中标').first()).toBeVisible();

  await restart({ app, page }, 'supplier', '工作台', '合同管理');
  await press(page, new RegExp(`${tender}合同`));
  const contract = await page
    .getByText(/^HT-\d+-\d+$/)
    .last()
    .innerText();
  const amount = await page
    .getByText(/^[\d.]+万元$/)
    .last()
    .innerText();
  await page.getByRole('button', { name: '确认', exact: true }).click();
  // Limited to the dialog, because the button that opened it has the same name.
  await page.getByRole('dialog').getByRole('button', { name: '确认', exact: true }).click();
  await expect(page.getByText(/供应商已确认$/)).toBeVisible();

  await sandbox.advanceTender(number);
  await restart({ app, page }, 'supplier', '工作台', '订单管理');
  await press(page, new RegExp(`${tender}订单`));
  await expect(page.getByText(contract)).toBeVisible();
  await press(page, '确认订单');
  await press(page, '确定');
  await expect(page.getByText('订单已确认')).toBeVisible();

  await sandbox.advanceTender(number);
  await restart({ app, page }, 'buyer', '工作台', '合同管理');
  await press(page, new RegExp(contract));
  await expect(page.getByText('签章完成')).toBeVisible();
  await page.getByRole('tab', { name: '基本信息' }).click();
  // The buyer sees the bare number: 120.50万元 would be parsed to 120.5.
  await expect(page.getByText(Number.parseFloat(amount).toString(), { exact: true })).toBeVisible();

  await restart({ app, page }, 'buyer', '工作台', '信用评价');
  await press(page, '新增履约');
  const supplier = page.getByRole('button', { name: new RegExp(`湖北恒泽.*${project}.*钢材`, 's') });
  await app.expectValues({ '所属组织：': /宜昌分公司$/, '品类：': '钢材', '累计月履约评价得分：': '90.3' }, supplier);
  await supplier.click();
  const rule = page.getByRole('group', { name: '月度供货及时率' });
  await rule.getByLabel('应到场批次').fill('20');
  await rule.getByLabel('按时到场批次').fill('19');
  // 19 of 20 batches on time are 95 percent.
  await expect(rule.getByText('95', { exact: true })).toBeVisible();
  await press(page, '发布');
  await expect(page.getByText('发布成功')).toBeVisible();

  await restart({ app, page }, 'supplier', '工作台', '信用评价');
  await page.getByText(project).first().click();
  await expect(page.getByText('19 批')).toBeVisible();
});
