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

/** Tells whether an organisation approves something here. A check that fails counts as no. */
export function useAuditFlag() {
  const requestNode = useHttpClient<ResponseEnvelope<{ commonStatus?: number }>>({
    url: '/auditMgt/auditFlow/loadAuditNodeOrganizationByCode',
  });
  const requestWaiting = useHttpClient<ResponseEnvelope>({ url: '/auditMgt/auditFlow/loadNotAuditBusinessData' });
  const requestInstance = useHttpClient<ResponseEnvelope<{ status?: number }>>({
    url: '/auditMgt/auditRecord/loadAuditFlowInstance',
  });

  async function check({ nodeCode, organizationCode, businessSysNo }: AuditQuery) {
    const { data: node } = await requestNode({ params: { nodeCode, organizationCode } });
    if (node?.code !== GOOD || node.data?.commonStatus !== SWITCHED_ON) return false;
    if (!businessSysNo) return true;

    const params = { nodeCode, businessSysNo };
    const { data: waiting } = await requestWaiting({ params });
    if (waiting?.code !== GOOD || waiting.data) return false;
    const { data: instance } = await requestInstance({ params });
    return instance?.code === GOOD && (!instance.data || ended.includes(Number(instance.data.status)));
  }

  return { checkAuditHttp: (query: AuditQuery) => check(query).catch(() => false) };
}
