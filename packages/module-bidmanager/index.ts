import { lazyRoot } from '@pelloq/navigation';

export type { BidRoutes } from './routes';

export const BidManageMiniApp = lazyRoot(() => import('./Root').then(root => root.BidManageMiniApp));
