import { lazyRoot } from '@pelloq/navigation';

export type { OrderRoutes } from './routes';

export const OrderMiniApp = lazyRoot(() => import('./Root').then(root => root.OrderMiniApp));
