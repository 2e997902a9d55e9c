import { type ResponseEnvelope, useHttpQuery } from '@pelloq/http';
import { AppURL } from '../paths';
import type { PALVEXStatusOption } from './records';

/** Loads the statuses that a contract can have for its purchaser. */
export function usePALVEXStatusList() {
  const { data, called, refetch } = useHttpQuery<ResponseEnvelope<PALVEXStatusOption[]>>({
    name: 'contract',
    url: AppURL.PURCHASER.STATUS,
    method: 'GET',
  });
  return { loading: !called, statusList: data?.data ?? undefined, refetch };
}
