import { lazyRoot } from '@pelloq/navigation';

export { MConRouterNames, type OrderRoutes } from './routes';

export const OrderMiniApp = lazyRoot(() => import('./Root').then(root => root.OrderMiniApp));
