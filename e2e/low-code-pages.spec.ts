import { openScreen } from '../sandbox/commands';
import { expect, test } from './app';

const openBill = (bizId: string) =>
  openScreen('AuditCenterMiniApp', {
    screen: 'ApprovalBillDetailScreen',
    params: { formCode: 'contract', orgCode: '00010003', customProps: JSON.stringify({ bizId }) },
  });

test('a bill keeps apart from the one before, and takes, checks and saves what is changed', async ({
  app,
  page,
  sandbox,
}) => {
  await sandbox.hold({ path: '/ifs/varrick/web/bill/v1/detail', times: 1 });
  await app.open({ as: 'buyer' });
  const lateAnswer = page.waitForResponse(/bizId=520016/);
  const asked = page.waitForRequest(/bizId=520016/);
  await app.phone('link', openBill('520016'));
  await asked;
  await app.phone('link', openBill('520025'));

  // The first bill stays open behind the second.
  const shown = (text: string | RegExp) => page.getByText(text, { exact: true });
  const name = page.getByRole('textbox', { name: '合同名称' });
  await expect(name).toHaveValue(/合同$/);
  const second = await name.inputValue();
  await sandbox.letGo();
  await lateAnswer;
  await expect(shown('库存可供 45 天')).toBeVisible();
  await expect(name).toHaveValue(second);

  await name.fill('');
  await expect(shown('合同名称是必填的')).toBeVisible();
  await name.fill('钢材采购补充合同');
  await expect(shown('合同名称是必填的')).toBeHidden();
  await page.getByRole('textbox', { name: '合同金额' }).fill('2500000');
  await expect(shown('合同金额 2,500,000.00 元')).toBeVisible();
  await page.getByRole('button', { name: '物资采购' }).click();
  await shown('设备租赁').click();
  await expect(shown('合同类型已更改')).toBeVisible();
  await page.getByRole('radio', { name: '询价' }).click();

  const rows = shown(/^(HRB|Q\d|DN)/);
  await expect(rows).toHaveCount(5);
  await page.getByRole('button', { name: '下一页' }).click();
  await expect(rows).toHaveText(['DN100', 'Q355B 20']);
  await expect(shown('7')).toBeVisible();
  await expect(shown('总计')).toBeVisible();
  await expect(shown('2644330.00')).toBeAttached();

  await page.getByRole('button', { name: '保存' }).click();
  await expect(shown('已保存')).toBeVisible();
  const [saved] = await sandbox.requests('/low-code/save');
  expect(saved.body).toMatchObject({ name: '钢材采购补充合同', amount: '2500000', kind: 'lease', method: 'inquiry' });

  await app.phone('back');
  await expect(name).toHaveValue(/^(?!钢材采购补充).+合同$/);
  await expect(name).not.toHaveValue(second);
});

test('a bill that fails to load says so, shows no other one, and can still be typed into', async ({
  app,
  page,
  sandbox,
}) => {
  await sandbox.answer({ path: '/ifs/varrick/web/bill/v1/detail', status: 500, body: {} });
  await app.open({ as: 'buyer' });
  await app.phone('link', openBill('520016'));
  await expect(page.getByText('单据加载失败，请返回后重新打开')).toBeVisible();
  await expect(page.getByText(/^合同金额 \d/)).toBeHidden();
  const name = page.getByRole('textbox', { name: '合同名称' });
  await expect(name).toHaveValue('');
  await name.fill('补充合同');
  await expect(name).toHaveValue('补充合同');
});

test('a page is filled, checked and read by the screen around it', async ({ app, page }) => {
  await app.open({ as: 'buyer' });
  await app.phone('link', openScreen('AuditCenterMiniApp', { screen: 'LowCodeTest' }));
  const read = page.getByRole('button', { name: '校验并读取' });
  await expect(page.getByText('武汉光谷科创中心项目螺纹钢采购合同')).toBeVisible();
  await read.click();
  await expect(page.getByText('合同金额是必填的')).toBeVisible();
  await page.getByRole('textbox', { name: '合同金额' }).fill('3860000');
  await read.click();
  await expect(page.getByText('"value": "3860000"')).toBeVisible();
});

test('a bill fetches its viewer when it opens, again if need be, and says when there is nothing to show', async ({
  app,
  page,
  sandbox,
}) => {
  await app.open({ as: 'buyer' });
  await app.phone('link', openScreen('AuditCenterMiniApp', { screen: 'ApprovalListScreen' }));
  await expect(page.getByText('审批流程名称').first()).toBeVisible();
  await page.route('**/*.js', route => route.abort());
  await app.phone('link', openBill('520016'));
  await expect(page.getByText('网络错误')).toBeVisible();
  await page.unroute('**/*.js');
  await page.getByRole('button', { name: '重试一下' }).click();
  await expect(page.getByRole('textbox', { name: '合同名称' })).toBeVisible();

  const template = '/ifs/varrick/web/admin/v1/template/detail/by/form/and/org';
  await sandbox.answer({ path: template, body: { success: true, data: { formCode: 'contract' } } });
  await app.phone('link', openBill('520025'));
  await expect(page.getByText('暂无单据内容')).toBeVisible();
});
