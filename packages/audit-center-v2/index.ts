import { lazyRoot } from '@pelloq/navigation';

export type { ApprovalRoutes } from './routes';

export const AuditCenterMiniApp = lazyRoot(() => import('./Root').then(root => root.AuditCenterMiniApp));
