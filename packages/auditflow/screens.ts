import type { RouteTable } from '@pelloq/navigation/feature-stack';
import { withRequiredParams } from '@pelloq/navigation/requiredParams';
import { SelectApproverScreen } from './approvers/SelectApproverScreen';
import { AuditFlowScreen } from './flow/AuditFlowScreen';
import type { AuditFlowRoutes } from './routes';

/** Routes to add to the stack of a feature that submits records for approval. */
export const auditFlowScreens: RouteTable<AuditFlowRoutes> = {
  // Checks the required parameter with `withRequiredParams` instead of the table's `requiredParams`. With
  // `requiredParams`, navigating to this screen would return to an open one with the same `nodeCode`, even if that one
  // is for another record.
  AuditFlowScreen: { component: withRequiredParams(AuditFlowScreen, ['nodeCode']), options: { title: '供应审批' } },
  SelectApproverScreen: { component: SelectApproverScreen, options: { title: '选择审批人' } },
};
