/*
 * Exports the route types and a component that imports `Root` on demand.
 */
import { createLazyComponent } from '@pelloq/navigation';

export type { BidRoutes } from './routes';

export const BidManageMiniApp = createLazyComponent(() => import('./Root').then(root => root.BidManageMiniApp));
