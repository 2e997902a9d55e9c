import { type ResponseEnvelope, useHttpQuery } from '@pelloq/http';
import { AppURL } from '../../constants';

type IndicatorCaliber = { caliberName: string; caliberValue?: number | string; caliberUnit?: string };

export type BusinessIndicator = { code: string; name: string; calibers?: IndicatorCaliber[] };

export type BusinessInfo = { indicators?: BusinessIndicator[] };

export function useBusinessInfo() {
  const { data, loading } = useHttpQuery<ResponseEnvelope<BusinessInfo>>({
    name: 'quarn',
    url: AppURL.HOME.BUSINESS_INFO,
  });
  return { businessInfo: data?.data ?? undefined, loading };
}
