/*
 * Checks the axis labels and the score values that the radar chart receives.
 */
import { formatAxisLabel, getRadarChartData } from './getRadarChartData';

// The last name contains a character made of two UTF-16 units. It has to count as one, or the line
// break would cut it in half.
test.each([
  ['产品质量', '产品质量(30)'],
  ['供货及时性', '供货及时\n性(30)'],
  ['安全文明施工履约', '安全文明\n施工履约(30)'],
  ['超高纯𬭚供应', '超高纯𬭚\n供应(30)'],
])('splits the axis label of %s into lines of four characters', (name, label) => {
  expect(formatAxisLabel(name, 30)).toBe(label);
});

test('orders scores by category, limits them to the maximum and uses 0 for missing ones', () => {
  const dimension = (code: string, maxScore: number) => ({
    quotaDimensionCode: code,
    quotaDimensionName: code,
    quotaDimensionScore: maxScore,
  });
  const score = (code: string, value: number) => ({ quotaDimensionCode: code, score: value });

  // Category b has 25 of at most 20 points, so it is cut to 20. The scores are given as b, a, but
  // the result follows quotaDimension.
  const { series } = getRadarChartData({
    score: 90,
    avgScore: 80,
    resultCount: 1,
    quotaDimension: [dimension('a', 30), dimension('b', 20), dimension('c', 10)],
    dimensionScore: [score('b', 25), score('a', 12)],
    avgDimensionScore: [score('c', 8)],
  });
  expect(series.map(({ values }) => values)).toEqual([
    [12, 20, 0],
    [0, 0, 8],
  ]);
});
