import { lazyRoot } from '@pelloq/navigation';

export * from './codes';
export * from './keys';
export { type CreditRoutes, CreditscoreRouterNames } from './routes';

export const CreditScoreMiniApp = lazyRoot(() => import('./Root').then(root => root.CreditScoreMiniApp));
