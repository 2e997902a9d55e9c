/*
 * Checks the scoring of suppliers by a buyer, from finding a task in the list to the record of
 * changes. The list tests compare filters and searches with the body of the latest list request.
 * The scoring tests replace, fail or hold back the template, the details or the submission to see
 * what happens to typed scores. Each test opens the app first and then follows the link to the
 * task list.
 */
import { createScreenLink } from '../sandbox/commands';
import { expect, test } from './app';

const tasks = createScreenLink('CreditScoreMiniApp', { screen: 'EvaluationCompanyScreen' });

/**
 * RATING receives the submitted scores. TEMPLATE ends in a wildcard, so it matches whichever
 * template a task uses.
 */
const RATING = '/result/v1/template/rating';
const TEMPLATE = '/assess/v1/template/detail/noAuth/*';

test('finds a task, validates and submits its scores, and records the changes', async ({ app, page, sandbox }) => {
  await app.open({ as: 'buyer' });
  await app.phone('link', tasks);

  // On the list this text is a button that opens the search; the field with the same text as its
  // placeholder is on the next screen.
  await page.getByRole('button', { name: '请输入任务名称/分供方进行搜索' }).click();
  await page.getByPlaceholder('请输入任务名称/分供方进行搜索').fill('钢材分供方');
  await page.getByText('搜索', { exact: true }).click();
  // With a single task left, the button for scoring below is unambiguous.
  await expect(page.getByText('查看详情')).toHaveCount(1);
  await app.expectValues(
    { 所属组织: /华中公司$/, 被评组织: /武汉分公司$/, 品类: '钢材', 分供方: '湖北恒泽建材有限公司', 发起人: '陈思齐' },
    page.getByRole('button', { name: /被评组织.*分供方/ }),
  );
  await page.getByText('评价', { exact: true }).click();

  const confirm = page.getByRole('button', { name: '确认' });
  await expect(page.getByText('产品质量稳定性')).toBeVisible();
  await expect(confirm).toBeDisabled();
  const quality = page.getByLabel('评分项01得分');
  // A score above the maximum of the item is not cut down to it: the field is emptied and a
  // message explains the range.
  await quality.fill('30.5');
  await expect(page.getByText('请输入0-满分之间的分数，支持两位小数')).toBeVisible();
  await expect(quality).toHaveValue('');
  // Types key by key, as the field corrects its value during input. It reaches 12.3, ignores the
  // second point, takes the 4 and drops the 5 as a third decimal, which leaves 12.34.
  await quality.pressSequentially('12.3.45');
  await expect(quality).toHaveValue('12.34');
  await page.getByLabel('评分项02得分').fill('30');
  await page.getByText('请选择').click();
  // One step down on the wheel selects the 5 points that appear in the record of changes below.
  await page.getByRole('spinbutton').press('ArrowDown');
  await page.getByText('确定', { exact: true }).click();

  // The refusal comes in the body, with its reason in desc, and applies to one attempt. The typed
  // scores have to survive it, so that confirming again is enough.
  await sandbox.overrideResponse({ path: RATING, body: { code: 500, desc: '评价已结束', data: null }, times: 1 });
  await confirm.click();
  await expect(page.getByText('评分失败：评价已结束')).toBeVisible();
  await expect(quality).toHaveValue('12.34');
  await confirm.click();
  await expect(page.getByText('评价成功')).toBeVisible();

  await page.getByText('再次评价').click();
  await app.expectValues({
    分供方名称: '湖北恒泽建材有限公司',
    所属组织: /华中公司$/,
    被评组织: /武汉分公司$/,
    分供方来源: '招标入库',
    考评得分: /^[\d.]+$/,
    评价人: '刘思远',
    评价时间: /^\d{4}-/,
  });
  await page.getByText('修改记录').click();
  // Items that had no score before are recorded as a change from 0, and one entry lists the
  // changes of all three items.
  await expect(
    page.getByText('产品质量稳定性：0分 → 12.34分；合同履约情况：0分 → 30分；服务响应与配合：0分 → 5分'),
  ).toBeVisible();
});

test('filters tasks by organisation and category until the filters are cleared', async ({ app, page, sandbox }) => {
  // Returns undefined as long as no list was requested, so that polling goes on instead of
  // failing.
  const lastBody = async () => (await sandbox.getRequests('/result/v1/template/org/pageList')).at(-1)?.body;
  await app.open({ as: 'buyer' });
  await app.phone('link', tasks);

  await page.getByText('品类', { exact: true }).first().click();
  await page.getByRole('checkbox', { name: '设备' }).click();
  await page.getByText('确定').click();
  await page.getByText('被评组织', { exact: true }).first().click();
  await page.getByRole('checkbox', { name: /武汉分公司/ }).click();
  await page.getByRole('button', { name: '确认' }).click();
  // The list may contain further category codes; only 02 is required.
  await expect.poll(lastBody).toMatchObject({
    param: { ratingOrganizationCode: '000100030001', categoryCodelist: expect.arrayContaining(['02']) },
  });

  await page.getByLabel('清除品类').click();
  await page.getByLabel('清除被评组织').click();
  // A cleared filter is sent as an empty text or an empty list, and the field itself is still
  // present.
  await expect.poll(lastBody).toMatchObject({ param: { ratingOrganizationCode: '', categoryCodelist: [] } });
  await expect(page.getByText('查看详情').first()).toBeVisible();
});

test('filters tasks by status, and suggests recent searches until they are cleared', async ({ app, page, sandbox }) => {
  // The recent searches are stored as a JSON list, here filled before the app starts.
  await app.open({ as: 'buyer', stored: { KEYS_COMPANY_SEARCH_VALUE: '["水泥","管材"]' } });
  await app.phone('link', tasks);

  await page.getByText('筛选').click();
  await page.getByRole('option', { name: '已完成', exact: true }).click();
  await page.getByText('确认').click();
  await expect(page.getByText('评价', { exact: true })).toHaveCount(0);
  await expect(page.getByText('查看详情')).toHaveCount(3);

  await page.getByRole('button', { name: '请输入任务名称/分供方进行搜索' }).click();
  // Choosing a recent search runs it at once, and its text replaces the placeholder on the button
  // of the list.
  await page.getByText('管材', { exact: true }).click();
  await expect(page.getByRole('button', { name: '管材', exact: true })).toBeVisible();
  const [last] = (await sandbox.getRequests('/result/v1/template/org/pageList')).slice(-1);
  // The status chosen earlier has to be combined with the search, and the list starts again at
  // page 1.
  expect(last.body).toMatchObject({ pageNum: 1, param: { sourceType: 10, searchKey: '管材', statusForUser: 30 } });

  await page.getByRole('button', { name: '管材', exact: true }).click();
  await page.getByLabel('清空历史搜索记录').click();
  await expect(page.getByText('历史搜索记录')).toHaveCount(0);
  // Searching without a text removes the previous one, so the button shows its placeholder again.
  await page.getByText('搜索', { exact: true }).click();
  await expect(page.getByRole('button', { name: '请输入任务名称/分供方进行搜索' })).toBeVisible();
});

test('loads the template before scoring, and submits scores only once even if the user leaves', async ({
  app,
  page,
  sandbox,
}) => {
  await app.open({ as: 'buyer' });
  await app.phone('link', tasks);
  // Fails only the first load. No score can be entered until the template has arrived through the
  // retry.
  await sandbox.overrideResponse({ path: TEMPLATE, status: 500, times: 1 });
  await page.getByText('评价', { exact: true }).first().click();
  await expect(page.getByLabel('评分项01得分')).toHaveCount(0);
  await page.getByText('重试一下').click();
  await page.getByLabel('评分项01得分').fill('28');

  await sandbox.pauseResponse({ path: RATING });
  // The second click comes while the answer to the first is held back, and must not submit again.
  await page.getByRole('button', { name: '确认' }).dblclick();
  // The first step back leaves the form open and editable, and the second one returns to the list.
  await page.getByLabel('返回').last().click();
  await page.getByLabel('评分项01得分').fill('28');
  await page.getByLabel('返回').last().click();
  // The pattern covers both states, so the same locator can follow the change from one to the
  // other.
  const status = page.getByText(/^(待|已)评价$/).first();
  await expect(status).toHaveText('待评价');
  await sandbox.resumeResponses();
  await expect(page.getByText('评价成功')).toBeVisible();
  await expect(status).toHaveText('已评价');
  expect(await sandbox.getRequests(RATING)).toHaveLength(1);
});

test('keeps typed scores when a reload adds those of colleagues', async ({ app, page, sandbox }) => {
  // Both items get the same score; null stands for an item that nobody has scored yet.
  const items = (score: number | null) =>
    [4011, 4012].map(assessItemId => ({ assessItemId, weight: 30, score, canEvaluate: true }));
  const record = (score: number | null) => ({
    path: '/result/v1/template/org/detail/*',
    body: { code: 200, data: { id: 7100, templateRatingResultItemResultVos: items(score) } },
  });
  await sandbox.overrideResponse(record(null));
  await app.open({ as: 'buyer' });
  await app.phone('link', tasks);
  await page.getByText('评价', { exact: true }).first().click();
  await page.getByLabel('评分项01得分').fill('28');

  await app.phone('link', createScreenLink('PublicTenderScreen'));
  // The click waits for the other screen, so the new scores are in place only for the reload on
  // return.
  await page.getByRole('checkbox', { name: '收藏' }).first().click();
  await sandbox.overrideResponse(record(11));
  await app.phone('back');
  await expect(page.getByLabel('评分项02得分')).toHaveValue('11');
  await expect(page.getByLabel('评分项01得分')).toHaveValue('28');
  // The total is the typed 28 plus the loaded 11. The 11 that was also loaded for the first item
  // must not replace the typed score.
  await expect(page.getByText('总分39分')).toBeVisible();
});

test('allows scoring although the response contains null values', async ({ app, page, sandbox }) => {
  // Without a weight the item has no known maximum, and 28 must still be accepted. The null
  // entries in the two lists below must not disturb the total or appear as text.
  const item = { assessItemId: 4011, weight: null, score: null, canEvaluate: true };
  const data = { id: 7100, templateRatingResultItemResultVos: [null, item], templateRatingResultLogResultVos: [null] };
  await sandbox.overrideResponse({ path: '/result/v1/template/org/detail/*', body: { code: 200, data } });
  await app.open({ as: 'buyer' });
  await app.phone('link', tasks);
  await page.getByText('评价', { exact: true }).first().click();
  await page.getByLabel('评分项01得分').fill('28');
  await expect(page.getByText('总分28分')).toBeVisible();
  await expect(page.getByText(/null|undefined/)).toHaveCount(0);
});
