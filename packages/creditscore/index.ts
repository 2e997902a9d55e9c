import { lazyRoot } from '@pelloq/navigation';

export type { CreditRoutes } from './routes';

export const CreditScoreMiniApp = lazyRoot(() => import('./Root').then(root => root.CreditScoreMiniApp));
