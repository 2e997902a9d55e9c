/*
 * Draws the radar chart of a supplier's scores, as high as its box in MyEvaluation.
 */
import { ChartView } from './ChartView';
import { getRadarChartData } from './getRadarChartData';
import type { SupplierRadar } from './supplierRating';

export const EvaluationRadar = ({ data }: { data: SupplierRadar }) => (
  <ChartView option={getRadarChartData(data)} height={300} />
);
