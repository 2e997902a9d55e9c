/*
 * Loads the flows that fit the business record, then the nodes of the current flow, and combines
 * them with the user's choices into the request to submit. The current flow and the request are
 * derived on each render, so they can't get out of step with the loaded data or the state.
 */
import { createResponseCodeCheck } from '@pelloq/http';
import { useState } from 'react';
import { AppURL } from '../paths';
import { useParameterizedQuery } from '../requests';
import type { ApprovalLaunchFlowParams, ApprovalSubmitRequest } from '../routes';
import {
  type ApprovalFlowItem,
  type ApprovalFlowLink,
  instanceNodes,
  type NamedUser,
  type SelectedApprovers,
} from './flows';

/**
 * State of the form for submitting an approval: the available flows, the selected one, its approvers and the users who
 * receive a copy.
 */
export function useApprovalLaunchForm({
  orgCode: organizationCode,
  nodeCode,
  businessSysNo,
  orgFormData,
}: ApprovalLaunchFlowParams) {
  const [flowId, setFlowId] = useState<string>();
  const [approvers, setApprovers] = useState<SelectedApprovers>({});
  const [cc, setCc] = useState<NamedUser[]>();

  const flows = useApprovalFlowList({ organizationCode, auditNodeCode: nodeCode, formData: orgFormData });
  // The first flow applies until the user selects one, and also when the selected ID isn't in the
  // loaded list.
  const flow = flows.data?.find(({ id }) => id === flowId) ?? flows.data?.[0];
  const links = useApprovalFlowLinks(flow);

  // `instanceNodes` stays undefined until the links have loaded. `cc` is undefined until the user
  // changes it, although the form gets an empty list in that case.
  const request: ApprovalSubmitRequest = {
    nodeCode,
    organizationCode,
    businessSysNo,
    formData: orgFormData,
    instance: {
      requestType: 0,
      flowId: flow?.id,
      title: flow?.flowName,
      instanceNodes: links.data && instanceNodes(links.data, approvers),
    },
    cc,
  };

  return {
    organizationCode,
    flows,
    flow,
    selectFlow(id: string) {
      // Compares with the flow in effect, not with `flowId`, which is undefined for the
      // preselected flow. Pressing that flow therefore keeps the approvers already chosen.
      if (id === flow?.id) return;
      setFlowId(id);
      // Selections are stored by node ID and row, so they belong to the nodes of the previous
      // flow.
      setApprovers({});
    },
    links,
    approvers,
    /** Replaces the approvers in one row of a node. */
    changeApprovers: (nodeId: string, row: number, users: NamedUser[]) =>
      setApprovers(last => ({ ...last, [nodeId]: { ...last[nodeId], [row]: users } })),
    cc: cc ?? [],
    changeCc: setCc,
    request,
  };
}

export type ApprovalLaunchFormState = ReturnType<typeof useApprovalLaunchForm>;

type FlowQuery = { organizationCode?: string; auditNodeCode?: string; formData?: Record<string, unknown> };

const useApprovalFlowList = (data: FlowQuery) =>
  useParameterizedQuery<ApprovalFlowItem[]>({ url: AppURL.FLOW.LIST, method: 'POST' }, { data }, { empty: [] });

const useApprovalFlowLinks = (flow?: ApprovalFlowItem) =>
  useParameterizedQuery<ApprovalFlowLink[]>(
    { url: AppURL.FLOW.LINKS, method: 'POST' },
    flow && { data: { auditFlowId: flow.id, auditFlowNodeIds: flow.enableFlowNodeIds } },
    { translateRespError: createResponseCodeCheck(200, '数据异常') },
  );
