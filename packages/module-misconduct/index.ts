import { lazyRoot } from '@pelloq/navigation';

export type { MisconductRoutes } from './routes';

export const MisconductMiniApp = lazyRoot(() => import('./Root').then(root => root.MisconductMiniApp));
