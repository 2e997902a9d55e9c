import { type ResponseEnvelope, useHttpClient } from '@pelloq/http';
import { writing } from '@pelloq/records/write';
import type { AxiosResponse } from 'axios';
import { AppURL } from '../constants';
import { announceFavourites } from '../tenders/collect';

const CHUNK = 20;

/**
 * The favourites by way of the account service, which takes them by identifier. For other hosts of this app's code; this
 * app's screens use `useTenderService`.
 */
export function useCollectTender() {
  const requestAdd = useHttpClient(writing({ url: AppURL.TENDER.COLLECT_TENDER }));
  const requestRemove = useHttpClient(writing({ url: AppURL.TENDER.DEL_COLLECT_TENDER }));

  async function add({ bizTenderCode }: { bizTenderCode: string }) {
    const answer = await settle(requestAdd({ data: { tenderCode: bizTenderCode } }));
    if (answer.success) announceFavourites();
    return answer;
  }

  /** Gives the chunks that were removed, and why it stopped before the end. */
  async function remove(ids: (string | number)[]) {
    const success: (typeof ids)[] = [];
    let desc: string | undefined;
    for (let start = 0; start < ids.length && desc === undefined; start += CHUNK) {
      const idList = ids.slice(start, start + CHUNK);
      const answer = await settle(requestRemove({ data: { idList } }));
      if (answer.success) success.push(idList);
      else desc = answer.desc ?? '';
    }
    announceFavourites();
    return { success, desc };
  }

  return { add, remove };
}

async function settle(call: Promise<AxiosResponse<ResponseEnvelope | undefined>>): Promise<ResponseEnvelope> {
  try {
    const { data, status } = await call;
    return { success: false, desc: String(status), ...data };
  } catch (error) {
    return { success: false, desc: (error as Error).message };
  }
}
