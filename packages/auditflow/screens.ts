import type { RouteTable } from '@pelloq/navigation/feature-stack';
import { withNeeded } from '@pelloq/navigation/neededParams';
import { SelectApproverScreen } from './approvers/SelectApproverScreen';
import { AuditFlowScreen } from './flow/AuditFlowScreen';
import type { AuditFlowRoutes } from './routes';

/** Routes to add to the stack of a feature that submits records for approval. */
export const auditFlowRouters: RouteTable<AuditFlowRoutes> = {
  // Checks the required parameter with `withNeeded` instead of the table's `needs`. With `needs`, navigating to this
  // screen would return to an open one with the same `nodeCode`, even if that one is for another record.
  AuditFlowScreen: { component: withNeeded(AuditFlowScreen, ['nodeCode']), options: { title: '供应审批' } },
  SelectApproverScreen: { component: SelectApproverScreen, options: { title: '选择审批人' } },
};
