import { createResponseCodeCheck, getCheckedData, type ResponseEnvelope, useHttpClient } from '@pelloq/http';
import { toWriteRequest } from '@pelloq/records/write';

type AuditQuery = {
  nodeCode: string;
  organizationCode: string;
  /** ID of the record to submit. Omit for a new record, which has no approval yet. */
  businessSysNo?: string;
};

const SWITCHED_ON = 1;

/** Statuses of a finished approval, after which the record can be submitted again. */
const finishedStatuses = [3, 4];

const getData = <Data>(response: { data: ResponseEnvelope<Data> }) =>
  getCheckedData(createResponseCodeCheck(0), response);

/**
 * Returns functions that check whether an organization requires approval for its records, and whether a record can be
 * submitted for approval.
 */
export function useAuditFlag() {
  const requestNode = useHttpClient<ResponseEnvelope<{ commonStatus?: number }>>({
    url: '/auditMgt/auditFlow/loadAuditNodeOrganizationByCode',
  });
  const requestWaiting = useHttpClient<ResponseEnvelope>({ url: '/auditMgt/auditFlow/loadNotAuditBusinessData' });
  const requestInstance = useHttpClient<ResponseEnvelope<{ status?: number }>>(
    toWriteRequest({ url: '/auditMgt/auditRecord/loadAuditFlowInstance', method: 'GET' }),
  );

  /**
   * Returns whether a record can be submitted for approval, because it has no approval or only a finished one. Also
   * resolves after the user has left the screen.
   */
  async function canLaunch(nodeCode: string, businessSysNo: string) {
    const instance = getData(await requestInstance({ params: { nodeCode, businessSysNo } }));
    return !instance || finishedStatuses.includes(Number(instance.status));
  }

  async function loadAuditFlag({ nodeCode, organizationCode, businessSysNo }: AuditQuery) {
    const node = getData(await requestNode({ params: { nodeCode, organizationCode } }));
    if (node?.commonStatus !== SWITCHED_ON) return false;
    if (!businessSysNo) return true;

    if (getData(await requestWaiting({ params: { nodeCode, businessSysNo } }))) return false;
    return canLaunch(nodeCode, businessSysNo);
  }

  return {
    canLaunch,
    /** Rejects if the check fails, so that a record that requires approval isn't saved without it. */
    loadAuditFlag,
    /** Resolves to false if the check fails. */
    checkAuditHttp: (query: AuditQuery) => loadAuditFlag(query).catch(() => false),
  };
}
