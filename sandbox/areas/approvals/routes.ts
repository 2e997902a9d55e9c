/*
 * Answers the queries of the approval center: the paged list, its node filter, details, history
 * and the lookup of ids. Handlers ask the shared store, often with the signed-in user's id, and
 * convert the instances to the strings and nullable fields of the response. Opening a record or
 * marking it as read adds the user to the approval's `readers`, from which the list takes
 * `isRead`. The path prefix and the not-found answer are exported for the endpoints that change
 * approvals.
 */
import { failure, success } from '../../envelopes';
import { getServiceUrl, type Services } from '../../services';
import { addBillTemplateRoutes } from './bills';
import { describeRecord } from './describe';
import { kinds } from './flows';
import { findOpenTask, type Instance } from './instances';
import { addMemberRoutes } from './members';
import type { Approvals } from './store';

export const FLOW = '/api/uac/v1/admin/audit/flow';
export const createNotFoundFailure = () => failure('审批单不存在或已被删除');

type ListQuery = {
  pageNo?: number;
  pageSize?: number;
  searchType?: number;
  processStatus?: number;
  nodeCode?: string;
  multiKeyword?: string;
  sortField?: 'updateTime' | 'startTime';
  sortDesc?: boolean;
};

/** Adds the endpoints for listing and reading approvals, and the user endpoints that the approval center needs. */
export function addApprovalRoutes(services: Services, approvals: Approvals) {
  const { audit } = services;
  addMemberRoutes(services);
  addBillTemplateRoutes(services);

  audit.post(`${FLOW}/instance/queryAuditFlowInstancePage`, async c => {
    const { pageNo = 1, pageSize = 20, searchType, ...query } = await c.req.json<ListQuery>();
    // The tabs are numbered from 1, so 0 is refused like a missing value.
    if (!searchType) return c.json(failure('缺少参数 searchType'));
    const found = approvals.list(c.var.account.user.userId, searchType).filter(instance => matches(instance, query));
    const sorted = sort(found, query);
    // Pages count from 1: page 3 with 20 items per page starts at index 40. A page past the end is
    // empty, while `totalRows` still counts all matches.
    const start = (pageNo - 1) * pageSize;
    const items = sorted.slice(start, start + pageSize).map(instance => ({
      ...summarise(instance, c.var.account.user.userId),
      businessMobilePageLink: instance.hasOldPage ? getServiceUrl(c, 'pages', '/portal.html') : null,
    }));
    return c.json(success({ items, totalRows: String(found.length), pageNo, pageSize }));
  });

  audit.post(`${FLOW}/instance/findAuditNode`, async c => {
    // The default 0 belongs to no tab, so a request without `searchType` gets an empty list and no
    // error.
    const { searchType = 0 } = await c.req.json<{ searchType?: number }>();
    const found = approvals.list(c.var.account.user.userId, searchType);
    // Filtering `kinds` instead of collecting them from the approvals lists each kind once and
    // keeps the order of `kinds`.
    const used = kinds.filter(kind => found.some(instance => instance.kind === kind));
    return c.json(success(used.map(({ code, name }) => ({ auditNodeCode: code, auditNodeName: name }))));
  });

  audit.post(`${FLOW}/instance/readTag`, async c => {
    const { processInstanceId } = await c.req.json<{ processInstanceId?: string }>();
    const instance = approvals.find(processInstanceId);
    if (!instance) return c.json(createNotFoundFailure());
    instance.readers.add(c.var.account.user.userId);
    return c.json(success(true));
  });

  audit.post(`${FLOW}/instance/record`, async c => {
    const { processInstanceId } = await c.req.json<{ processInstanceId?: string }>();
    const instance = approvals.find(processInstanceId);
    if (!instance) return c.json(createNotFoundFailure());
    instance.readers.add(c.var.account.user.userId);
    return c.json(success(describeRecord(instance)));
  });

  audit.get(`${FLOW}/instance/history`, c => {
    const instance = approvals.find(c.req.query('processInstanceId'));
    if (!instance) return c.json(createNotFoundFailure());
    // Approvals of the same business record share the kind and `bizId`, so the result includes the
    // requested approval itself, oldest first.
    const history = approvals.getHistory(instance.kind.code, instance.bizId);
    return c.json(
      success(
        history.map(({ id, from, startTime }) => ({
          processInstanceId: id,
          fromUserName: from.name,
          fromDate: String(startTime),
        })),
      ),
    );
  });

  audit.post(`${FLOW}/instance/lastAuditFlowInstanceId`, async c => {
    const { auditNodeCode = '', bizId = '' } = await c.req.json<{ auditNodeCode?: string; bizId?: string }>();
    const latest = approvals.findLatest(auditNodeCode, bizId);
    return c.json(latest ? success(latest.id) : failure('未查询到审批记录'));
  });

  audit.get(`${FLOW}/instance/getTaskId`, c => {
    const instance = approvals.find(c.req.query('processInstanceId'));
    // An unknown approval and one in which the user has no open task get the same answer.
    const task = instance && findOpenTask(instance, c.var.account.user.userId);
    return c.json(task ? success(task.taskId) : failure('您没有操作权限'));
  });
}

/**
 * An approval has to meet all given criteria. The status is compared with undefined so that 0
 * would still work as a filter, whereas an empty `nodeCode` means no filter.
 */
function matches({ status, kind, ...instance }: Instance, { processStatus, nodeCode, multiKeyword = '' }: ListQuery) {
  if (processStatus !== undefined && status !== processStatus) return false;
  if (nodeCode && kind.code !== nodeCode) return false;
  const texts = [instance.title, instance.flowName, instance.from.name, instance.from.orgName];
  // The keyword is matched as a whole and is case-sensitive; one of the texts has to contain it.
  // An empty keyword is contained in any text and so filters nothing.
  return texts.some(text => text.includes(multiKeyword.trim()));
}

function sort(instances: Instance[], { sortField, sortDesc = false }: ListQuery) {
  // Without a sort field, the latest start comes first and `sortDesc` has no effect. With a field,
  // the order is ascending unless `sortDesc` is set.
  if (!sortField) return instances.toSorted((a, b) => b.startTime - a.startTime);
  const direction = sortDesc ? -1 : 1;
  return instances.toSorted((a, b) => direction * (a[sortField] - b[sortField]));
}

/**
 * `isRead` is specific to the user who asks, so the same approval can differ between two users'
 * lists.
 */
const summarise = (instance: Instance, userId: string) => ({
  instanceId: instance.id,
  source: instance.source,
  isCompatibleNode: instance.isCompatibleNode ?? false,
  title: instance.title,
  fromUser: { userId: instance.from.id, userName: instance.from.name },
  organizationName: instance.from.orgName,
  flowName: instance.flowName,
  auditNodeName: instance.kind.name,
  startTime: String(instance.startTime),
  status: instance.status,
  isRead: instance.readers.has(userId),
});
