import { lazyRoot } from '@pelloq/navigation';

export type { ContractRoutes } from './routes';

export const ContractMiniApp = lazyRoot(() => import('./Root').then(root => root.ContractMiniApp));
