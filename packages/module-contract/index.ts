import { lazyRoot } from '@pelloq/navigation';

export { type ContractRoutes, MConRouterNames } from './routes';

export const ContractMiniApp = lazyRoot(() => import('./Root').then(root => root.ContractMiniApp));
