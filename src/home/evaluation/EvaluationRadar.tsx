import { ChartView } from './ChartView';
import { getRadarChartOption } from './getRadarChartOption';
import type { SupplierRadar } from './supplierRating';

export const EvaluationRadar = ({ data }: { data: SupplierRadar }) => (
  <ChartView option={getRadarChartOption(data)} height={300} />
);
