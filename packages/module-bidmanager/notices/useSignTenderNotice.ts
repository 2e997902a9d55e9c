import { toError } from '@pelloq/hooks';
import { useHttpClient } from '@pelloq/http';
import { wasErrorShown } from '@pelloq/http/core';
import { getIpAddress } from '@pelloq/platform/device';
import { toWriteRequest } from '@pelloq/records/write';
import { AppURL } from '../paths';
import type { TenderItem } from '../routes';

/** Acknowledges an announcement in the Tandrel app's services, which store the user's IP address. */
export function useSignTenderNotice() {
  const request = useHttpClient(toWriteRequest({ url: AppURL.THIRD.SIGN_TENDER_NOTICE }));

  /** Throws only errors that the user has already seen. Returns other errors as a failed response. */
  async function sign({ bizTenderCode, dataSource, tenderId }: TenderItem) {
    try {
      const ip = await getIpAddress();
      const { data, status } = await request({ data: { bizTenderCode, dataSource, tenderId, ip } });
      return data ?? { success: false, desc: String(status) };
    } catch (error) {
      if (wasErrorShown(error)) throw error;
      return { success: false, desc: toError(error).message };
    }
  }

  return { sign };
}
