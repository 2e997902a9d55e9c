import { lazyRoot } from '@pelloq/navigation';

export { type ApprovalRoutes, RouterNames } from './routes';

export const AuditCenterMiniApp = lazyRoot(() => import('./Root').then(root => root.AuditCenterMiniApp));
