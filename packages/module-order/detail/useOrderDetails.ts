/*
 * Requests one order by its id and passes the loading function to useDetailLoader, whose result
 * the detail screen uses for display and for refreshing.
 */
import { getDataOrThrow, type ResponseEnvelope, useHttpClient } from '@pelloq/http';
import { useDetailLoader } from '@pelloq/records/detail-loader';
import { AppURL } from '../paths';
import type { OrderDetail } from '../records';

export function useOrderDetails({ id }: { id: string }) {
  const request = useHttpClient<ResponseEnvelope<OrderDetail>>({
    name: 'hovane',
    url: AppURL.MODULE_ORDER_PELLOQ.DETAIL,
    method: 'GET',
  });

  async function fetchOrderDetails() {
    const { data: response } = await request({ parameters: { id } });
    // Unwraps the envelope, so the loader deals with the order itself.
    return getDataOrThrow(response);
  }

  return useDetailLoader(fetchOrderDetails);
}
