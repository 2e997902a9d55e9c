import { errorByCode, type ResponseEnvelope, useHttpClient, useHttpQuery } from '@pelloq/http';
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
  const [loaded, setLoaded] = useState<{ sysNo: SysNo; slots: FlowSlot[]; error?: Error }>();

  const flowList = flows.data?.data ?? [];
  const activeSysNo = chosen ?? flowList[0]?.sysNo;

  async function loadSlots(sysNo: SysNo) {
    setLoaded(undefined);
    const outcome = await requestFlow({ params: { sysNo } })
      .then(answer => {
        const refusal = refusalOf(answer);
        if (refusal) throw refusal;
        return { slots: slotsOf(answer.data.data ?? {}) };
      })
      .catch((error: Error) => ({ slots: [], error }));
    setLoaded({ sysNo, ...outcome });
  }
  const load = useEffectEvent(loadSlots);
  useEffect(() => {
    if (activeSysNo !== undefined) load(activeSysNo);
  }, [activeSysNo]);

  // One flow's places are never offered for another.
  const isLoaded = loaded?.sysNo === activeSysNo;
  return {
    flowList,
    flow: flowList.find(({ sysNo }) => sysNo === activeSysNo),
    setActiveSysNo,
    flowSysNoList: isLoaded && loaded ? loaded.slots : [],
    isLoadingFlows: flows.loading,
    flowsQuery: { error: flows.error, refetch: flows.refetch },
    slotsQuery: {
      loading: activeSysNo !== undefined && !isLoaded,
      error: isLoaded ? loaded?.error : undefined,
      refetch: () => activeSysNo !== undefined && loadSlots(activeSysNo),
    },
  };
}

const errorUnlessGood = errorByCode(0);

/** An answer with data is good, whatever its code. */
const refusalOf = (answer: Parameters<typeof errorUnlessGood>[0]) =>
  answer.data?.data ? undefined : errorUnlessGood(answer);
