/*
 * Exposes the mini app while loading its code through a dynamic import.
 */
import { createLazyComponent } from '@pelloq/navigation';

export type { CreditRoutes } from './routes';

export const CreditScoreMiniApp = createLazyComponent(() => import('./Root').then(root => root.CreditScoreMiniApp));
