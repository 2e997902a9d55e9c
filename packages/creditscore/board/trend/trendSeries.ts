import { Colors } from '../../look';

export const trendSeries = [
  { key: 'maxScore', name: '最大值', color: Colors.PrimaryColor },
  { key: 'averageScore', name: '平均值', color: Colors.SuccessColor },
  { key: 'minScore', name: '最小值', color: Colors.CautionColor },
] as const;

export type Series = (typeof trendSeries)[number]['key'];
