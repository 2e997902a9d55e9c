import { dataOf, type ResponseEnvelope, useHttpClient } from '@pelloq/http';
import { withoutNulls } from '@pelloq/http/core';
import { useDetailLoader } from '@pelloq/records/detail-loader';
import { useWrite, writing } from '@pelloq/records/write';
import { useContractRefresh } from '../contract-refresh';
import { AppURL } from '../paths';
import type { ContractDetailRecord, ContractProcessNode } from '../records';

const { DETAIL, PROCESS, CONFIRM, REJECT, PREVIEW } = AppURL.MODULE_CONTRACT;

export type ContractAnswer = 'confirm' | 'reject';

type Options = {
  sysNo: string | number;
  /** Asks again for the remark of an answer that failed. */
  askAgain: (answer: ContractAnswer, remark: string) => void;
};

/** A contract with its steps, the supplier's answer to it, and the way to its files. */
export function useContractDetail({ sysNo, askAgain }: Options) {
  const parameters = { sysNo };
  const detailRequest = useHttpClient<ResponseEnvelope<ContractDetailRecord>>({
    url: DETAIL,
    method: 'GET',
    option: { keepNulls: true },
  });
  const processRequest = useHttpClient<ResponseEnvelope<ContractProcessNode[]>>({ url: PROCESS, method: 'GET' });
  const previewRequest = useHttpClient<ResponseEnvelope<string>>({ url: PREVIEW, method: 'POST' });
  const answerRequests = {
    confirm: useHttpClient(writing({ url: CONFIRM })),
    reject: useHttpClient(writing({ url: REJECT })),
  };

  const contract = useDetailLoader(async () => {
    const record = dataOf((await detailRequest({ parameters })).data);
    // A change note that is null isn't shown, a missing one is. The source goes back as it came.
    return record && { ...withoutNulls(record), changelog: record.changelog, source: record.source };
  });
  const steps = useDetailLoader(async () => dataOf((await processRequest({ parameters })).data) ?? []);
  const reload = () => void Promise.all([contract.refetch(), steps.refetch()]);
  const { emitContractRefresh } = useContractRefresh();

  async function send(answer: ContractAnswer, comment: string) {
    try {
      dataOf((await answerRequests[answer]({ parameters, data: { comment } })).data);
    } finally {
      emitContractRefresh();
    }
  }

  const answering = useWrite(send, {
    done: '操作成功',
    subject: `contract ${sysNo}`,
    record: contract.data,
    reopen: (answer, remark) => (remark ? () => askAgain(answer, remark) : undefined),
  });

  return {
    contract,
    steps,
    reload,
    answer: answering.run,
    isAnswering: answering.running,
    /** Also while the contract is loaded anew: others may have answered. */
    isLocked: answering.running || answering.isOutdated || contract.refreshing || steps.refreshing,
    emitContractRefresh,
    getSignedOssUrl: async (filePath: string, source: unknown) =>
      dataOf((await previewRequest({ data: { filePath, source } })).data),
  };
}
