import { useQueryState, useStable } from '@pelloq/http/core';
import { useEffect } from 'react';
import { AppURL } from '../paths';
import type { ApprovalInstanceRecord } from '../records';
import { defaultTranslateRespError, useHttpClientWrap } from '../requests';

/** The record of an instance; while it is asked for anew, the one before stays. */
export function useApprovalInstanceRecord(processInstanceId: string) {
  const read = useHttpClientWrap<ApprovalInstanceRecord>({ url: AppURL.INSTANCE.RECORD, method: 'POST' });
  const { state, run } = useQueryState<{ of: string; record?: ApprovalInstanceRecord }>(processInstanceId !== '');

  const refetch = useStable(async () => {
    const load = async () => {
      const answer = await read({ data: { processInstanceId } });
      const failure = defaultTranslateRespError(answer);
      if (failure) throw failure;
      return { of: processInstanceId, record: answer.data.data ?? undefined };
    };
    await run(load).catch(() => undefined);
  });

  useEffect(() => {
    if (processInstanceId) refetch();
  }, [processInstanceId, refetch]);

  return {
    loading: state.loading,
    called: state.called,
    error: state.error,
    data: state.data?.of === processInstanceId ? state.data.record : undefined,
    refetch,
  };
}
