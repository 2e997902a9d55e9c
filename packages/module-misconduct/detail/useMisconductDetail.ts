import { useDetailLoader } from '@pelloq/business/detail-loader';
import { dataOf, type ResponseEnvelope, useHttpClient } from '@pelloq/http';
import { useEmitter } from '@pelloq/ui-kit/emitter';
import { KEY_REFRESH_MISCONDUCT_STATUS } from '../codes';
import type { MisconductDetail } from './record';

/** The record behind a detail screen, loaded anew when an application has been made for it. */
export function useMisconductDetail(url: string, supBadBehaviorNo: string) {
  const request = useHttpClient<ResponseEnvelope<MisconductDetail>>({ name: 'dorvel', url });
  const query = useDetailLoader(async () => dataOf((await request({ params: { supBadBehaviorNo } })).data));
  useEmitter(KEY_REFRESH_MISCONDUCT_STATUS, query.refetch);
  return query;
}
