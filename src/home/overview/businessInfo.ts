import { AppURL } from '../../constants';
import { useCardQuery } from '../../home-cards/cardQuery';

type IndicatorCaliber = { caliberName: string; caliberValue?: number | string; caliberUnit?: string };

export type BusinessIndicator = { code: string; name: string; calibers?: IndicatorCaliber[] };

export type BusinessInfo = { indicators?: BusinessIndicator[] };

export function useBusinessInfo() {
  const { data, loading } = useCardQuery<BusinessInfo>({ name: 'quarn', url: AppURL.HOME.BUSINESS_INFO });
  return { businessInfo: data, loading };
}
