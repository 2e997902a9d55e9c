/*
 * Defines the three lines of the score trend and derives the type of their keys from the list.
 */
import { Colors } from '../../look';

export const scoreTrendSeries = [
  { key: 'maxScore', name: '最大值', color: Colors.PrimaryColor },
  { key: 'averageScore', name: '平均值', color: Colors.SuccessColor },
  { key: 'minScore', name: '最小值', color: Colors.CautionColor },
] as const;

export type ScoreTrendSeriesKey = (typeof scoreTrendSeries)[number]['key'];
