/*
 * Connects the detail screen with the server: one hook loads a contract, the other confirms its
 * disclosure.
 */
import {
  createResponseCodeCheck,
  getCheckedData,
  getExplicitError,
  type ResponseEnvelope,
  useHttpClient,
} from '@pelloq/http';
import { useDetailLoader } from '@pelloq/records/detail-loader';
import { toWriteRequest, useWrite } from '@pelloq/records/write';
import { AppURL } from '../../paths';
import type { PALVEXContractDetail } from '../records';

export function usePALVEXDetail({ sysNo }: { sysNo: string | number }) {
  const request = useHttpClient<ResponseEnvelope<PALVEXContractDetail>>({
    name: 'contract',
    url: AppURL.PURCHASER.DETAIL,
    method: 'GET',
  });

  // A response without data becomes an empty contract. It has no tabs, so the screen displays its
  // empty view.
  return useDetailLoader(async () => getCheckedData(getExplicitError, await request({ parameters: { sysNo } })) ?? {});
}

/** Confirms that the user has been briefed on a contract's terms. */
export function usePALVEXConfirmDisclosure(contractSysNo: string | number, contract?: PALVEXContractDetail) {
  const request = useHttpClient(toWriteRequest({ name: 'contract', url: AppURL.PURCHASER.CONFIRM_DISCLOSURE }));

  return useWrite(
    async (presentationId: string | number) => {
      // Nothing is returned from the response, because the call is made for its check for code
      // 200. The screen reloads the contract to get the new state.
      getCheckedData(createResponseCodeCheck(200), await request({ data: { presentationId, contractSysNo } }));
    },
    { failed: '交底失败', subject: `disclosure ${contractSysNo}`, record: contract },
  );
}
