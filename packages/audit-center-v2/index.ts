/*
 * Exposes the approval center as a component whose code is imported lazily, and re-exports its
 * route types.
 */
import { createLazyComponent } from '@pelloq/navigation';

export type { ApprovalRoutes } from './routes';

export const AuditCenterMiniApp = createLazyComponent(() => import('./Root').then(root => root.AuditCenterMiniApp));
