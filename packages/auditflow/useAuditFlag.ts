import { dataUnless, errorByCode, type ResponseEnvelope, useHttpClient } from '@pelloq/http';
import { writing } from '@pelloq/records/write';

type AuditQuery = {
  nodeCode: string;
  organizationCode: string;
  /** A record that may be under approval already. */
  businessSysNo?: string;
};

const SWITCHED_ON = 1;

/** Statuses of an approval that has ended, after which another may begin. */
const ended = [3, 4];

const dataIn = <Data>(answer: { data: ResponseEnvelope<Data> }) => dataUnless(errorByCode(0), answer);

/** Tells whether an organisation approves something here, and whether a record can be sent there. */
export function useAuditFlag() {
  const requestNode = useHttpClient<ResponseEnvelope<{ commonStatus?: number }>>({
    url: '/auditMgt/auditFlow/loadAuditNodeOrganizationByCode',
  });
  const requestWaiting = useHttpClient<ResponseEnvelope>({ url: '/auditMgt/auditFlow/loadNotAuditBusinessData' });
  const requestInstance = useHttpClient<ResponseEnvelope<{ status?: number }>>(
    writing({ url: '/auditMgt/auditRecord/loadAuditFlowInstance', method: 'GET' }),
  );

  /** Whether a record has no approval, or only one that came to nothing. Answers also when the user has left. */
  async function canLaunch(nodeCode: string, businessSysNo: string) {
    const instance = dataIn(await requestInstance({ params: { nodeCode, businessSysNo } }));
    return !instance || ended.includes(Number(instance.status));
  }

  async function loadAuditFlag({ nodeCode, organizationCode, businessSysNo }: AuditQuery) {
    const node = dataIn(await requestNode({ params: { nodeCode, organizationCode } }));
    if (node?.commonStatus !== SWITCHED_ON) return false;
    if (!businessSysNo) return true;

    if (dataIn(await requestWaiting({ params: { nodeCode, businessSysNo } }))) return false;
    return canLaunch(nodeCode, businessSysNo);
  }

  return {
    canLaunch,
    /** Rejects when the check fails: what needs an approval must not go without one then. */
    loadAuditFlag,
    /** Never rejects: a check that fails counts as no. */
    checkAuditHttp: (query: AuditQuery) => loadAuditFlag(query).catch(() => false),
  };
}
