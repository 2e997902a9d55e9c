/*
 * Loads the contract mini app's root component on demand through a dynamic import.
 */
import { createLazyComponent } from '@pelloq/navigation';

export type { ContractRoutes } from './routes';

export const ContractMiniApp = createLazyComponent(() => import('./Root').then(root => root.ContractMiniApp));
