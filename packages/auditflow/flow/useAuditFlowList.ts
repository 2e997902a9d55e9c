import { useQueryState } from '@pelloq/hooks';
import { dataUnless, errorByCode, type ResponseEnvelope, useHttpClient, useHttpQuery } from '@pelloq/http';
import { useEffect, useEffectEvent, useState } from 'react';
import { type AuditFlow, type FlowDetail, type FlowSlot, slotsOf } from './instance';

type SysNo = AuditFlow['sysNo'];

/** The flows that an organisation offers for something, and the places to fill in the one that is chosen. */
export function useAuditFlowList(query: object) {
  const flows = useHttpQuery<ResponseEnvelope<AuditFlow[]>>({
    url: '/auditMgt/auditFlow/loadAuditFlowListByNodeCode',
    method: 'POST',
    option: { data: query },
    translateRespError: refusalOf,
  });
  const requestFlow = useHttpClient<ResponseEnvelope<FlowDetail>>({ url: '/auditMgt/auditFlow/loadAuditFlow' });
  const [chosen, setActiveSysNo] = useState<SysNo>();
  const { state, run } = useQueryState<{ sysNo: SysNo; slots: FlowSlot[] }>(true);

  const flowList = flows.data?.data ?? [];
  const activeSysNo = chosen ?? flowList[0]?.sysNo;

  const loadSlots = (sysNo: SysNo) =>
    run(async () => {
      const flow = dataUnless(refusalOf, await requestFlow({ params: { sysNo } }));
      return { sysNo, slots: slotsOf(flow ?? {}) };
    }).catch(() => undefined);
  const load = useEffectEvent(loadSlots);
  useEffect(() => {
    if (activeSysNo !== undefined) load(activeSysNo);
  }, [activeSysNo]);

  return {
    flowList,
    flow: flowList.find(({ sysNo }) => sysNo === activeSysNo),
    setActiveSysNo,
    // One flow's places are never offered for another.
    flowSysNoList: state.data?.sysNo === activeSysNo ? (state.data?.slots ?? []) : [],
    isLoadingFlows: flows.loading,
    flowsQuery: { error: flows.error, refetch: flows.refetch },
    slotsQuery: {
      loading: state.loading,
      error: state.error,
      refetch: () => activeSysNo !== undefined && loadSlots(activeSysNo),
    },
  };
}

const errorUnlessGood = errorByCode(0);

/** An answer with data is good, whatever its code. */
const refusalOf = (answer: Parameters<typeof errorUnlessGood>[0]) =>
  answer.data?.data ? undefined : errorUnlessGood(answer);
