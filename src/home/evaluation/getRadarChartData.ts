import { Colors } from '@pelloq/look';
import type { RadarChartData } from './ChartView';
import type { SupplierRadar } from './supplierRating';

/**
 * Chart data with the supplier's own scores and the average scores. Each score is limited to the maximum of its
 * category.
 */
export function getRadarChartData({
  quotaDimension = [],
  dimensionScore,
  avgDimensionScore,
}: SupplierRadar): RadarChartData {
  const getValues = (scores: SupplierRadar['dimensionScore'] = []) =>
    quotaDimension.map(({ quotaDimensionCode, quotaDimensionScore = 0 }) => {
      const score = scores.find(entry => entry.quotaDimensionCode === quotaDimensionCode)?.score ?? 0;
      return Math.min(score, quotaDimensionScore);
    });

  return {
    axes: quotaDimension.map(({ quotaDimensionName, quotaDimensionScore = 0 }) => ({
      label: formatAxisLabel(quotaDimensionName, quotaDimensionScore),
      max: quotaDimensionScore,
    })),
    series: [
      { color: Colors.PrimaryColor, values: getValues(dimensionScore) },
      { color: Colors.AccentColor, values: getValues(avgDimensionScore) },
    ],
  };
}

/** Splits the name into lines of four characters and appends the maximum score. */
export const formatAxisLabel = (name = '', maxScore: number) =>
  `${(name.match(/\S{1,4}\s*/gu) ?? []).join('\n')}(${maxScore})`;
