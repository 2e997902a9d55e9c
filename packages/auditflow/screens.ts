import type { RouteTable } from '@pelloq/navigation/feature-stack';
import { SelectApproverScreen } from './approvers/SelectApproverScreen';
import { AuditFlowScreen } from './flow/AuditFlowScreen';
import type { AuditFlowRoutes } from './routes';

/** For the stack of the screens that hand something over for approval. */
export const auditFlowRouters: RouteTable<AuditFlowRoutes> = {
  AuditFlowScreen: { component: AuditFlowScreen, needs: ['nodeCode'], options: { title: '供应审批' } },
  SelectApproverScreen: { component: SelectApproverScreen, options: { title: '选择审批人' } },
};
