/*
 * Checks the data board that a buyer opens by link: its filters, its figures and its trend chart.
 * The filter test reads the effect of each choice from the bodies of the recorded requests. The
 * other one replaces the responses with known numbers before the app opens, so that it can predict
 * the texts on the screen.
 */
import { createScreenLink } from '../sandbox/commands';
import { expect, test } from './app';

const board = createScreenLink('CreditScoreMiniApp', { screen: 'DataBoardScreen' });

const summary = '/Spectaculars/v1.1/supplierDataSummary';
const categories = '/Spectaculars/v1.1/categoryDimensionFilter';

test('filters the data board by month, organisation, project and category', async ({ app, page, sandbox }) => {
  // Returns the bodies in the order of the requests, so the last one belongs to the latest choice.
  // It is polled below because requests follow a click with a delay.
  const bodies = async (path: string) => (await sandbox.getRequests(path)).map(({ body }) => body);
  await app.open({ as: 'buyer' });
  await app.phone('link', board);
  await expect(page.getByText('履约得分top10')).toBeVisible();
  await expect(page.getByRole('button', { name: /^1 \S+公司 \S+ [\d.]+$/ })).toBeVisible();

  // Organisation names differ only at the end, so the end has to be visible when a name is too long.
  const place = page.getByRole('button', { name: 'Merridan建设集团华中公司' });
  const endOfName = await place
    .getByText(/华中公司$/)
    .last()
    .evaluate(({ lastChild: name }) => {
      // The range measures the text itself, even where its box cuts it off. Measuring the element
      // could hide that the end of the name is out of sight.
      const range = document.createRange();
      if (name) range.selectNodeContents(name);
      return range.getBoundingClientRect().right;
    });
  const button = await place.boundingBox();
  // Without a box for the button the limit is 0, so the check fails instead of passing unnoticed.
  expect(endOfName).toBeLessThan((button?.x ?? 0) + (button?.width ?? 0));

  await page.getByRole('button', { name: /^\d+年\d+月$/ }).click();
  // The first entry of the last wheel selects the whole year: the button then shows no month, and
  // the request has none either.
  await page.getByRole('spinbutton').last().press('Home');
  await page.getByText('确定', { exact: true }).click();
  await expect(page.getByRole('button', { name: /^\d+年$/ })).toBeVisible();
  // The first request belongs to the opening of the board, the second to the new period.
  await expect.poll(async () => (await bodies(summary)).length).toBe(2);
  expect((await bodies(summary))[1]).not.toHaveProperty('month');

  await page.getByRole('button', { name: '筛选' }).click();
  await page.getByText('武汉光谷科创中心项目', { exact: true }).click();
  await page.getByRole('tab', { name: '品类' }).click();
  await page.getByRole('option', { name: '水泥' }).click();
  await page.getByRole('checkbox', { name: '全选' }).nth(1).click();
  await page.getByText('确认').click();
  await expect(page.getByRole('option', { name: '劳务分包' })).toHaveCount(0);
  const chosen = { organizationCode: '00010003', categoryCodeList: ['0102', '02'] };
  await expect
    .poll(() => bodies(summary))
    .toContainEqual(expect.objectContaining({ ...chosen, projectCodeList: [81001] }));

  // Choosing an organisation clears the selected projects, even if it is the same one.
  await place.click();
  await page.getByText('确认').click();
  // The categories stay as chosen while the projects become an empty list, so the last body has to
  // be compared and not just any.
  await expect.poll(async () => (await bodies(summary)).at(-1)).toMatchObject({ ...chosen, projectCodeList: [] });
  expect(await bodies(categories)).toHaveLength(2);
});

test('reloads a failed part of the data board, and shows the scores of the day touched in the chart', async ({
  app,
  page,
  sandbox,
}) => {
  // The highest score is 59 plus the day of the month, so it tells which day is selected: 89 on
  // the 30th, 69 on the 10th and 60 on the 1st.
  const ratingScoreList = Array.from({ length: 31 }, (_, index) => ({
    timeScale: `2026-12-${String(index + 1).padStart(2, '0')}`,
    maxScore: 60 + index,
    averageScore: 50,
    minScore: 40,
  }));
  await sandbox.overrideResponse({
    path: '/Spectaculars/v1.1/scoreTrend',
    body: { code: 200, data: { ratingScoreList } },
  });
  // The counts run from 1 to 8 without repetition, so a number under the wrong label is noticed.
  const counts = { equipmentCategoryCount: 4, performanceWarningCount: 5, creditWarningCount: 6 };
  const suppliers = { supplierAssessCount: 7, supplierTotalCount: 8, materialCategoryCount: 1 };
  const data = { ...suppliers, laborCategoryCount: 2, professionalCategoryCount: 3, ...counts };
  await sandbox.overrideResponse({ path: summary, body: { code: 200, data } });
  // This later override takes precedence for one request. The retry then gets the data from the
  // one above.
  await sandbox.overrideResponse({ path: summary, status: 500, times: 1 });
  await app.open({ as: 'buyer' });
  await app.phone('link', board);

  await page.getByText('部分数据加载失败，点击重试').click();
  await expect(page.getByText('部分数据加载失败，点击重试')).toHaveCount(0);
  await expect(page.getByText('汇总（7/8）')).toBeVisible();
  await app.expectValues({
    '物资(个)': '1',
    '劳务分包(个)': '2',
    '专业分包(个)': '3',
    '设备(个)': '4',
    '履约预警(个)': '5',
    '信用预警(个)': '6',
  });

  await expect(page.getByText('最大值: 60')).toBeVisible();
  const first = await page.getByText('12-01', { exact: true }).boundingBox();
  const last = await page.getByText('12-31', { exact: true }).boundingBox();
  if (!first || !last) throw new Error('The chart has no days.');
  // Day 1 is the centre of the first label, and 30 equal steps lead to day 31. The height used
  // with it lies 60 pixels above the labels, within the chart.
  const xOf = (day: number) => first.x + first.width / 2 + ((last.x - first.x) / 30) * (day - 1);
  const y = first.y - 60;
  await page.mouse.click(xOf(30), y);
  await expect(page.getByText('最大值: 89')).toBeVisible();
  await expect(page.getByText('2026年12月30日')).toBeVisible();

  await page.mouse.move(xOf(30), y);
  await page.mouse.down();
  // Moving in steps sends intermediate positions, as a finger would, instead of a single jump.
  await page.mouse.move(xOf(10), y, { steps: 10 });
  await expect(page.getByText('最大值: 69')).toBeVisible();
  // Even a fast swipe stops at the first day.
  await page.mouse.move(xOf(1), y, { steps: 10 });
  await page.mouse.up();
  await expect(page.getByText('2026年12月1日', { exact: true })).toBeVisible();
});
