import { lazyRoot } from '@pelloq/navigation';

export { MisconductRouterNames, type MisconductRoutes } from './routes';

export const MisconductMiniApp = lazyRoot(() => import('./Root').then(root => root.MisconductMiniApp));
