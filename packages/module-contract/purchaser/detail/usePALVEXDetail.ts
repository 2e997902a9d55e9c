import { useDetailLoader } from '@pelloq/business/detail-loader';
import { useWrite, writing } from '@pelloq/business/write';
import { errorByCode, errorByRefusal, type ResponseEnvelope, useHttpClient } from '@pelloq/http';
import { AppURL } from '../../paths';
import type { PALVEXContractDetail } from '../records';

export function usePALVEXDetail({ sysNo }: { sysNo: string | number }) {
  const request = useHttpClient<ResponseEnvelope<PALVEXContractDetail>>({
    name: 'contract',
    url: AppURL.PURCHASER.DETAIL,
    method: 'GET',
  });

  return useDetailLoader(async () => {
    const answer = await request({ parameters: { sysNo } });
    const refusal = errorByRefusal(answer);
    if (refusal) throw refusal;
    return answer.data.data ?? {};
  });
}

/** Confirms that the user knows a contract's terms. */
export function usePALVEXConfirmDisclosure(contractSysNo: string | number, contract?: PALVEXContractDetail) {
  const request = useHttpClient(writing({ name: 'contract', url: AppURL.PURCHASER.CONFIRM_DISCLOSURE }));

  return useWrite(
    async (presentationId: string | number) => {
      const refusal = errorByCode(200)(await request({ data: { presentationId, contractSysNo } }));
      if (refusal) throw refusal;
    },
    { failed: '交底失败', subject: `disclosure ${contractSysNo}`, record: contract },
  );
}
