/*
 * Loads the flow list first and then, in an effect, the slots of the active flow. The active flow
 * is derived on each render from the user's selection and the list, so no second state has to be
 * kept in step. Loaded slots are stored with the `sysNo` of their flow and are returned only while
 * that flow is active.
 */
import { useRequestState } from '@pelloq/hooks';
import {
  createResponseCodeCheck,
  getCheckedData,
  type ResponseEnvelope,
  useHttpClient,
  useHttpQuery,
} from '@pelloq/http';
import { useEffect, useEffectEvent, useState } from 'react';
import { type ApproverSlot, type AuditFlow, type FlowDetail, getApproverSlots } from './approvalRequest';

type SysNo = AuditFlow['sysNo'];

/** Loads an organization's approval flows, and the approver slots of the selected flow. */
export function useAuditFlowList(query: object) {
  const flows = useHttpQuery<ResponseEnvelope<AuditFlow[]>>({
    url: '/auditMgt/auditFlow/loadAuditFlowListByNodeCode',
    method: 'POST',
    option: { data: query },
    translateRespError: getError,
  });
  const requestFlow = useHttpClient<ResponseEnvelope<FlowDetail>>({ url: '/auditMgt/auditFlow/loadAuditFlow' });
  const [selectedSysNo, setActiveSysNo] = useState<SysNo>();
  const { state, run } = useRequestState<{ sysNo: SysNo; slots: ApproverSlot[] }>(true);

  const flowList = flows.data?.data ?? [];
  // Before the user selects a flow, the first one counts as active. With an empty list this is
  // undefined, and no slots are requested.
  const activeSysNo = selectedSysNo ?? flowList[0]?.sysNo;

  const loadSlots = (sysNo: SysNo) =>
    run(async () => {
      const flow = getCheckedData(getError, await requestFlow({ params: { sysNo } }));
      return { sysNo, slots: getApproverSlots(flow ?? {}) };
    }).catch(() => undefined);
  // `loadSlots` is a new function on each render. The effect event keeps it out of the
  // dependencies, so slots are requested again only when `activeSysNo` changes.
  const load = useEffectEvent(loadSlots);
  useEffect(() => {
    if (activeSysNo !== undefined) load(activeSysNo);
  }, [activeSysNo]);

  return {
    flowList,
    flow: flowList.find(({ sysNo }) => sysNo === activeSysNo),
    setActiveSysNo,
    // Empty until the slots of the selected flow have loaded.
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

const getErrorByCode = createResponseCodeCheck(0);

/** Returns the error of a response. A response with data counts as successful, regardless of its code. */
const getError = (response: Parameters<typeof getErrorByCode>[0]) =>
  response.data?.data ? undefined : getErrorByCode(response);
