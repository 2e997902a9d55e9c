import { lazyRoot } from '@pelloq/navigation';

export { FileAuditStatus } from './codes';
export { type BidRoutes, RouterNames } from './routes';

export const BidManageMiniApp = lazyRoot(() => import('./Root').then(root => root.BidManageMiniApp));
