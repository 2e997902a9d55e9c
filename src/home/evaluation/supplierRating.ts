import { Colors } from '@pelloq/look';
import { AppURL } from '../../constants';
import { useHomeCardQuery } from '../../home-cards/useHomeCardQuery';
import { Images } from '../../images';

type DimensionScore = { quotaDimensionCode: string; score: number };

export type SupplierRadar = {
  score?: number;
  /** Average score of all suppliers of the same kind. */
  avgScore?: number;
  /** The supplier's rank among all suppliers of the same kind, as a percentage: 5 means the top 5 %. */
  ranking?: number | null;
  resultCount?: number;
  /** Rating categories, each with its maximum score. */
  quotaDimension?: { quotaDimensionCode: string; quotaDimensionName: string; quotaDimensionScore?: number }[];
  dimensionScore?: DimensionScore[];
  avgDimensionScore?: DimensionScore[];
};

export const RatingLevelBadge = {
  10: { icon: Images.ic_rating_diamond, name: '钻石', backgroundColor: '#ECF3FF', color: '#3DB3FF' },
  20: { icon: Images.ic_rating_gold, name: '黄金', backgroundColor: '#FFF8F3', color: '#D7A455' },
  30: { icon: Images.ic_rating_silver, name: '白银', backgroundColor: '#F4F4F4', color: Colors.PlaceholderTextColor },
  50: { icon: Images.ic_rating_bronze, name: '青铜', backgroundColor: '#FFF4F1', color: '#C08B65' },
};

export type RatingBadge = (typeof RatingLevelBadge)[keyof typeof RatingLevelBadge];

export function useSupplierRadar() {
  const { data, loading } = useHomeCardQuery<SupplierRadar>({ name: 'creditscore', url: AppURL.HOME.SUPPLIER_RADAR });
  // A supplier without any assessment gets a rank of 0, which would be shown as the best of all.
  const radarData = data?.resultCount === 0 ? undefined : data;
  return { radarData, loading };
}

export function useRatingLevel() {
  const { data } = useHomeCardQuery<{ level?: number }>({ name: 'creditscore', url: AppURL.HOME.SUPPLIER_LEVEN });
  const levelIcon: RatingBadge | undefined = RatingLevelBadge[data?.level as keyof typeof RatingLevelBadge];
  return { levelIcon };
}
