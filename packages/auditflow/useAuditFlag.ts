import { type ResponseEnvelope, useHttpClient } from '@pelloq/http';

type AuditQuery = {
  nodeCode: string;
  organizationCode: string;
  /** A record that may be under approval already. */
  businessSysNo?: string;
};

const GOOD = 0;
const SWITCHED_ON = 1;

/** Statuses of an approval that has ended, after which another may begin. */
const ended = [3, 4];

function dataIn<Data>({ data: body }: { data?: ResponseEnvelope<Data> }) {
  if (body?.code !== GOOD) throw new Error(body?.desc);
  return body.data;
}

/** Tells whether an organisation approves something here. */
export function useAuditFlag() {
  const requestNode = useHttpClient<ResponseEnvelope<{ commonStatus?: number }>>({
    url: '/auditMgt/auditFlow/loadAuditNodeOrganizationByCode',
  });
  const requestWaiting = useHttpClient<ResponseEnvelope>({ url: '/auditMgt/auditFlow/loadNotAuditBusinessData' });
  const requestInstance = useHttpClient<ResponseEnvelope<{ status?: number }>>({
    url: '/auditMgt/auditRecord/loadAuditFlowInstance',
  });

  async function loadAuditFlag({ nodeCode, organizationCode, businessSysNo }: AuditQuery) {
    const node = dataIn(await requestNode({ params: { nodeCode, organizationCode } }));
    if (node?.commonStatus !== SWITCHED_ON) return false;
    if (!businessSysNo) return true;

    const params = { nodeCode, businessSysNo };
    if (dataIn(await requestWaiting({ params }))) return false;
    const instance = dataIn(await requestInstance({ params }));
    return !instance || ended.includes(Number(instance.status));
  }

  return {
    /** Rejects when the check fails: what needs an approval must not go without one then. */
    loadAuditFlag,
    /** Never rejects: a check that fails counts as no. */
    checkAuditHttp: (query: AuditQuery) => loadAuditFlag(query).catch(() => false),
  };
}
