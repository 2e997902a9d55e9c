import { Colors } from '@pelloq/look';
import type { RadarOption } from './ChartView';
import type { SupplierRadar } from './supplierRating';

/** The supplier's scores and the average ones, none of them beyond the full mark. */
export function radarOption({ quotaDimension = [], dimensionScore, avgDimensionScore }: SupplierRadar): RadarOption {
  const valuesOf = (scores: SupplierRadar['dimensionScore'] = []) =>
    quotaDimension.map(({ quotaDimensionCode, quotaDimensionScore = 0 }) => {
      const score = scores.find(entry => entry.quotaDimensionCode === quotaDimensionCode)?.score ?? 0;
      return Math.min(score, quotaDimensionScore);
    });

  return {
    axes: quotaDimension.map(({ quotaDimensionName, quotaDimensionScore = 0 }) => ({
      label: axisLabel(quotaDimensionName, quotaDimensionScore),
      max: quotaDimensionScore,
    })),
    series: [
      { color: Colors.PrimaryColor, values: valuesOf(dimensionScore) },
      { color: Colors.AccentColor, values: valuesOf(avgDimensionScore) },
    ],
  };
}

/** In lines of four characters, the full mark behind the last one. */
export const axisLabel = (name = '', fullMark: number) =>
  `${(name.match(/\S{1,4}\s*/gu) ?? []).join('\n')}(${fullMark})`;
