import { toError } from '@pelloq/hooks';
import { useHttpClient } from '@pelloq/http';
import { wasTold } from '@pelloq/http/core';
import { getIpAddress } from '@pelloq/platform/device';
import { writing } from '@pelloq/records/write';
import { AppURL } from '../paths';
import type { TenderItem } from '../routes';

/** Signs for an announcement in the sibling app's services, which keep the address that it was signed from. */
export function useSignTenderNotice() {
  const request = useHttpClient(writing({ url: AppURL.THIRD.SIGN_TENDER_NOTICE }));

  /** Rejects only with what the user has been told already. */
  async function sign({ bizTenderCode, dataSource, tenderId }: TenderItem) {
    try {
      const ip = await getIpAddress();
      const { data, status } = await request({ data: { bizTenderCode, dataSource, tenderId, ip } });
      return data ?? { success: false, desc: String(status) };
    } catch (failure) {
      if (wasTold(failure)) throw failure;
      return { success: false, desc: toError(failure).message };
    }
  }

  return { sign };
}
