/*
 * Walks a supplier through misconduct records: filtering them, following an upgraded record to its
 * causes, and applying to have one lifted. The sandbox serves the records, and its log of requests
 * shows what the app really sent. Failures are produced by dropping, pausing or replacing single
 * answers, and each has to be cleared or resumed before the step that should succeed. The
 * application test builds up one form through several failed attempts, so its steps depend on the
 * text and files left by those before.
 */
import { createScreenLink } from '../sandbox/commands';
import { expect, test } from './app';

const APPLY = '/sup/badBehavior/revert/apply';

test('filters misconduct records, and opens the records that led to an upgraded one', async ({ app, page }) => {
  await app.open({ as: 'supplier' });
  await app.tab('工作台').click();
  await page.getByText('不良行为', { exact: true }).click();
  await expect(page.getByText('查看详情').first()).toBeVisible();
  await app.expectValues({
    判定组织: /^Merridan/,
    判定分类: '设备租赁',
    判定状态: '生效中',
    生效时间: /10:00:00$/,
    解除状态: '待解除',
    解除时间: '-',
  });

  await page.getByRole('button', { name: '筛选' }).click();
  await page.getByRole('option', { name: '已解除' }).click();
  await page.getByRole('tab', { name: '判定分类' }).click();
  await page.getByRole('option', { name: '专业分包' }).click();
  await page.getByRole('tab', { name: '生效日期' }).click();
  // The last spin button is the day. Home and End move it to the first and last day of the month,
  // which is why the query below must end in -01 and in -28 to -31.
  for (const [end, key] of [
    ['开始日期', 'Home'],
    ['结束日期', 'End'],
  ]) {
    await page.getByRole('button', { name: end }).click();
    await page.getByRole('spinbutton').last().press(key);
    await page.getByText('确定', { exact: true }).click();
  }
  await page.getByRole('button', { name: '确认' }).click();
  // Reads the log anew on each poll, and gives undefined as long as no request was made.
  const lastQuery = async () => (await app.sandbox.getRequests('/sup/badBehavior/page')).at(-1)?.body;
  // The chosen labels have to arrive as codes, and a new filter has to start again at page 1.
  await expect.poll(lastQuery).toMatchObject({
    param: {
      revertStatus: 'REVERT',
      supplierCategoryNo: 'FL02',
      judgeEffectStartTime: expect.stringMatching(/-01$/),
      judgeEffectEndTime: expect.stringMatching(/-(28|29|30|31)$/),
    },
    pageNum: 1,
  });

  // The filter for 专业分包 would hide the 设备租赁 record that is opened further down.
  await page.getByRole('button', { name: '筛选' }).click();
  await page.getByRole('button', { name: '重置' }).click();
  await app.phone('back');
  await page.getByText('恶意行为', { exact: true }).first().click();
  await expect(page.getByRole('heading', { name: '恶意行为记录详情' })).toBeVisible();
  await app.phone('back');

  await page
    .getByRole('button', { name: /查看详情/ })
    .nth(1)
    .click();
  await app.expectValues({ 不良范围: /^Merridan/, 不良级别: '较重不良', 不良来源: '累计升级', 判定分类: '设备租赁' });
  await page.getByRole('button', { name: '查看详情' }).last().click();
  await expect(page.getByText('不良有效期')).toBeVisible();
});

test("loads the organisations on retry if the user's own one failed to load at sign-in", async ({
  app,
  page,
  sandbox,
}) => {
  // Set before the app opens, because this request belongs to the sign-in. The retry on the later
  // screen therefore has to make up for it.
  await sandbox.overrideResponse({ path: '/api/quarn/v1/mobile/home/getMerridanOrgCode', status: 500 });
  await app.open({ as: 'supplier' });
  await app.phone('link', createScreenLink('MisconductMiniApp'));
  await page.getByText('Merridan', { exact: true }).click();
  const retry = page.getByRole('button', { name: '重试一下' });
  await expect(retry).toBeVisible();
  await sandbox.clearOverrides();
  await retry.click();
  await expect(page.getByText('华中公司')).toBeVisible();
});

test('submits an application with the maximum number of files after errors, and updates the record', async ({
  app,
  page,
}) => {
  await app.open({ as: 'supplier' });
  await app.phone('link', createScreenLink('MisconductMiniApp'));
  await page
    .getByRole('button', { name: /^不良行为 已拒绝/ })
    .first()
    .click();
  await app.expectValues({
    判定组织: /^Merridan/,
    判定分类: '专业服务',
    判定状态: '生效中',
    生效时间: /10:00:00$/,
    解除状态: '已拒绝',
    解除时间: '-',
    不良级别: '一般不良',
    不良有效期: '长期',
    申请时间: /09:20:00$/,
    申请解除说明: /^已完成整改/,
    拒绝原因: /^整改证明材料缺少/,
    拒绝时间: /17:05:00$/,
  });
  await page.getByRole('button', { name: '申请解除' }).click();

  const submit = page.getByRole('button', { name: '提交' });
  // Spaces alone have to count as an empty explanation.
  await page.getByPlaceholder('请输入说明').fill('  ');
  await submit.click();
  await expect(page.getByText('请输入申请解除说明')).toBeVisible();
  await page.getByPlaceholder('请输入说明').fill('已完成整改');

  await expect(await app.attachFile('documents/prices.xlsx')).toBeEnabled();
  await app.sandbox.overrideResponse({ path: '/uploadHandler.fss', drop: true });
  // Not expected to become enabled like the file before it, since its upload is dropped.
  await app.attachFile('documents/tender-document.pdf');
  await expect(page.getByText('上传失败', { exact: true })).toBeVisible();
  await submit.click();
  await expect(page.getByText('附件上传失败，请确认附件。')).toBeVisible();
  // The app has to stop the form by itself, before anything is sent.
  expect(await app.sandbox.getRequests(APPLY)).toHaveLength(0);
  await app.sandbox.clearOverrides();
  // Removes the uploaded and the failed file. The first button is pressed twice because the second
  // file moves up after the first is gone.
  for (const _ of [1, 2]) await page.getByRole('button', { name: '删除' }).first().click();

  // One spreadsheet and four PDFs make the maximum of five files. Each upload is awaited before
  // the next starts, and the order is compared with the request at the end.
  const files = ['prices.xlsx', ...Array<string>(4).fill('tender-document.pdf')];
  for (const name of files) await expect(await app.attachFile(`documents/${name}`)).toBeEnabled();

  await app.sandbox.overrideResponse({ path: APPLY, drop: true });
  await submit.click();
  await expect(page.getByText('提交失败：网络错误')).toBeVisible();
  await app.sandbox.clearOverrides();
  // The refusal is held back so that the text can be edited while the request is under way. When
  // it arrives, the newer text must stay.
  await app.sandbox.pauseResponse({ path: APPLY, body: { success: false, message: '服务繁忙' } });
  await submit.click();
  await expect(submit).toBeDisabled();
  const reason = page.getByPlaceholder('请输入说明');
  await page.getByRole('button', { name: '返回' }).click();
  await reason.fill('已完成整改，并已复查');
  await app.sandbox.resumeResponses();
  await expect(page.getByText('提交失败：服务繁忙')).toBeVisible();
  await expect(reason).toHaveValue('已完成整改，并已复查');

  await app.sandbox.pauseResponse({ path: APPLY });
  await submit.click();
  await expect(submit).toBeDisabled();
  // The first step back leaves the form usable, and the second returns to the record. There the
  // button has to stay disabled while the request is pending, or the user could apply twice.
  await app.phone('back');
  await reason.fill('');
  await app.phone('back');
  await expect(page.getByRole('button', { name: '申请解除' })).toBeDisabled();
  await app.sandbox.resumeResponses();
  await expect(page.getByText('提交成功')).toBeVisible();

  // The log also holds the earlier failed attempts, so the last entry is the one that was
  // accepted.
  const sent = (await app.sandbox.getRequests(APPLY)).at(-1)?.body as {
    revertApplyAttachmentList: { filename: string }[];
  };
  expect(sent.revertApplyAttachmentList.map(({ filename }) => filename)).toEqual(files);
  await expect(page.getByText('已完成整改')).toBeVisible();
  await expect(page.getByRole('button', { name: '申请解除' })).toBeHidden();
  await expect(page.getByText('prices.xlsx').last()).toBeVisible();
});
