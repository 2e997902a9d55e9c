import type { RouteTable } from '@pelloq/navigation/feature-stack';
import { withNeeded } from '@pelloq/navigation/neededParams';
import { SelectApproverScreen } from './approvers/SelectApproverScreen';
import { AuditFlowScreen } from './flow/AuditFlowScreen';
import type { AuditFlowRoutes } from './routes';

/** For the stack of the screens that hand something over for approval. */
export const auditFlowRouters: RouteTable<AuditFlowRoutes> = {
  // Not told apart by what it needs: several records can be on their way into approval at the same node.
  AuditFlowScreen: { component: withNeeded(AuditFlowScreen, ['nodeCode']), options: { title: '供应审批' } },
  SelectApproverScreen: { component: SelectApproverScreen, options: { title: '选择审批人' } },
};
