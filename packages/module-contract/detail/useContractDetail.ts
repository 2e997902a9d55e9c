import { useDetailLoader } from '@pelloq/business/detail-loader';
import { useWrite, writing } from '@pelloq/business/write';
import { toError } from '@pelloq/hooks';
import { dataOf, type ResponseEnvelope, useHttpClient } from '@pelloq/http';
import { wasTold } from '@pelloq/http/core';
import { Toast } from '@pelloq/ui-kit/toast';
import { useState } from 'react';
import { useContractRefresh } from '../contract-refresh';
import { AppURL } from '../paths';
import type { ContractDetailRecord, ContractProcessNode } from '../records';

const { DETAIL, PROCESS, CONFIRM, REJECT, PREVIEW } = AppURL.MODULE_CONTRACT;

/** A contract with its steps, the supplier's answer to it, and the way to its files. */
export function useContractDetail({ sysNo }: { sysNo: string | number }) {
  const parameters = { sysNo };
  const [process, setProcess] = useState<ContractProcessNode[]>([]);
  const detailRequest = useHttpClient<ResponseEnvelope<ContractDetailRecord>>({
    url: DETAIL,
    method: 'GET',
    // A change note that is null isn't shown, a missing one is.
    option: { keepNulls: true },
  });
  const processRequest = useHttpClient<ResponseEnvelope<ContractProcessNode[]>>({ url: PROCESS, method: 'GET' });
  const previewRequest = useHttpClient<ResponseEnvelope<string>>({ url: PREVIEW, method: 'POST' });
  const confirmRequest = useHttpClient(writing({ url: CONFIRM }));
  const rejectRequest = useHttpClient(writing({ url: REJECT }));
  const { emitContractRefresh } = useContractRefresh();

  async function fetchContractDetails() {
    const contract = dataOf((await detailRequest({ parameters })).data);
    if (!contract) throw new Error('合同不存在');
    return contract;
  }

  const fetchContractSignProgress = async () => dataOf((await processRequest({ parameters })).data) ?? [];

  const loader = useDetailLoader(async () => {
    const steps = fetchContractSignProgress().then(setProcess, toError);
    const contract = await fetchContractDetails();
    // It can be read without its steps, or with those known before.
    const failure = await steps;
    if (failure && !wasTold(failure)) Toast.warning(failure.message);
    return contract;
  });

  /** Whether it succeeds or not, the contract may have changed. */
  const answerBy = (request: typeof confirmRequest) => async (comment: string) => {
    try {
      dataOf((await request({ parameters, data: { comment } })).data);
    } finally {
      emitContractRefresh();
    }
  };

  return {
    loader,
    process,
    confirm: useWrite(answerBy(confirmRequest)),
    reject: useWrite(answerBy(rejectRequest)),
    getSignedOssUrl: async (filePath: string, source: unknown) =>
      dataOf((await previewRequest({ data: { filePath, source } })).data),
  };
}
