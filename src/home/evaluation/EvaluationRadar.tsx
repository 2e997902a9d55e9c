import { ChartView } from './ChartView';
import { radarOption } from './radarOption';
import type { SupplierRadar } from './supplierRating';

export const EvaluationRadar = ({ data }: { data: SupplierRadar }) => (
  <ChartView option={radarOption(data)} height={300} />
);
