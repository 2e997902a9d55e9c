/*
 * Exposes the order mini app, whose code loads through a dynamic import.
 */
import { createLazyComponent } from '@pelloq/navigation';

export type { OrderRoutes } from './routes';

export const OrderMiniApp = createLazyComponent(() => import('./Root').then(root => root.OrderMiniApp));
