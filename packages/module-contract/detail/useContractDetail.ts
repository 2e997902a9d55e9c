import { getDataOrThrow, type ResponseEnvelope, useHttpClient } from '@pelloq/http';
import { replaceNullsWithUndefined } from '@pelloq/http/core';
import { useDetailLoader } from '@pelloq/records/detail-loader';
import { toWriteRequest, useWrite } from '@pelloq/records/write';
import { useContractRefresh } from '../contract-refresh';
import { AppURL } from '../paths';
import type { ContractDetailRecord, ContractProcessNode } from '../records';

const { DETAIL, PROCESS, CONFIRM, REJECT, PREVIEW } = AppURL.MODULE_CONTRACT;

export type ContractDecision = 'confirm' | 'reject';

type Options = {
  sysNo: string | number;
  /** Reopens the remark sheet after a failed submission. */
  reopenRemark: (answer: ContractDecision, remark: string) => void;
};

/**
 * Loads a contract and its process steps. Also returns functions to confirm or reject the contract and to open its
 * attachments.
 */
export function useContractDetail({ sysNo, reopenRemark }: Options) {
  const parameters = { sysNo };
  const detailRequest = useHttpClient<ResponseEnvelope<ContractDetailRecord>>({
    url: DETAIL,
    method: 'GET',
    option: { keepNulls: true },
  });
  const processRequest = useHttpClient<ResponseEnvelope<ContractProcessNode[]>>({ url: PROCESS, method: 'GET' });
  const previewRequest = useHttpClient<ResponseEnvelope<string>>({ url: PREVIEW, method: 'POST' });
  const decisionRequests = {
    confirm: useHttpClient(toWriteRequest({ url: CONFIRM })),
    reject: useHttpClient(toWriteRequest({ url: REJECT })),
  };

  const contract = useDetailLoader(async () => {
    const record = getDataOrThrow((await detailRequest({ parameters })).data);
    // Keeps null values in two fields. A `changelog` of null hides the change note, and `source` has to be sent back to
    // the service unchanged.
    return record && { ...replaceNullsWithUndefined(record), changelog: record.changelog, source: record.source };
  });
  const steps = useDetailLoader(async () => getDataOrThrow((await processRequest({ parameters })).data) ?? []);
  const reload = () => void Promise.all([contract.refetch(), steps.refetch()]);
  const { emitContractRefresh } = useContractRefresh();

  async function send(answer: ContractDecision, comment: string) {
    try {
      getDataOrThrow((await decisionRequests[answer]({ parameters, data: { comment } })).data);
    } finally {
      emitContractRefresh();
    }
  }

  const submission = useWrite(send, {
    done: '操作成功',
    subject: `contract ${sysNo}`,
    record: contract.data,
    reopen: (answer, remark) => (remark ? () => reopenRemark(answer, remark) : undefined),
  });

  return {
    contract,
    steps,
    reload,
    answer: submission.run,
    isSubmitting: submission.running,
    /** Also true while the contract is reloading, because someone else may have confirmed or rejected it. */
    isLocked: submission.running || submission.isOutdated || contract.refreshing || steps.refreshing,
    emitContractRefresh,
    getSignedOssUrl: async (filePath: string, source: unknown) =>
      getDataOrThrow((await previewRequest({ data: { filePath, source } })).data),
  };
}
