/*
 * Loads the business indicators through useHomeCardQuery and returns them as businessInfo together
 * with the loading flag.
 */
import { AppURL } from '../../constants';
import { useHomeCardQuery } from '../../home-cards/useHomeCardQuery';

/**
 * The value can be a number, a string or absent, so code that displays it has to handle all three.
 */
type IndicatorCaliber = { caliberName: string; caliberValue?: number | string; caliberUnit?: string };

export type BusinessIndicator = { code: string; name: string; calibers?: IndicatorCaliber[] };

export type BusinessInfo = { indicators?: BusinessIndicator[] };

export function useBusinessInfo() {
  const { data, loading } = useHomeCardQuery<BusinessInfo>({ name: 'quarn', url: AppURL.HOME.BUSINESS_INFO });
  return { businessInfo: data, loading };
}
