import { useDetailLoader } from '@pelloq/business/detail-loader';
import { useWrite, writing } from '@pelloq/business/write';
import { type ResponseEnvelope, useHttpClient } from '@pelloq/http';
import { AppURL } from '../../paths';
import type { PALVEXContractDetail } from '../records';
import { refusalOf } from '../refusalOf';

export function usePALVEXDetail({ sysNo }: { sysNo: string | number }) {
  const request = useHttpClient<ResponseEnvelope<PALVEXContractDetail>>({
    name: 'contract',
    url: AppURL.PURCHASER.DETAIL,
    method: 'GET',
  });

  return useDetailLoader(async () => {
    const { data: answer } = await request({ parameters: { sysNo } });
    const refusal = refusalOf(answer);
    if (refusal) throw refusal;
    return answer.data ?? {};
  });
}

const DONE = 200;

/** Confirms that the user knows a contract's terms. */
export function usePALVEXConfirmDisclosure(contractSysNo: string | number, contract?: PALVEXContractDetail) {
  const request = useHttpClient(writing({ name: 'contract', url: AppURL.PURCHASER.CONFIRM_DISCLOSURE }));

  return useWrite(
    async (presentationId: string | number) => {
      const { data: answer } = await request({ data: { presentationId, contractSysNo } });
      if (answer.code !== DONE) throw new Error(answer.message);
    },
    { failed: '交底失败', subject: `disclosure ${contractSysNo}`, record: contract },
  );
}
