/*
 * Requests one record by its number and unwraps the response envelope inside the loader, so that a
 * failure surfaces as the loader's error instead of as a record.
 */
import { getDataOrThrow, type ResponseEnvelope, useHttpClient } from '@pelloq/http';
import { useDetailLoader } from '@pelloq/records/detail-loader';
import type { MisconductDetail } from './record';

/** Loads the misconduct record of a detail screen. */
export function useMisconductDetail(url: string, supBadBehaviorNo: string) {
  const request = useHttpClient<ResponseEnvelope<MisconductDetail>>({ name: 'dorvel', url });
  return useDetailLoader(async () => getDataOrThrow((await request({ params: { supBadBehaviorNo } })).data));
}
