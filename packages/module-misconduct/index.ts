/*
 * Keeps `Root` behind a dynamic import, so importing this entry point doesn't load it.
 */
import { createLazyComponent } from '@pelloq/navigation';

export type { MisconductRoutes } from './routes';

export const MisconductMiniApp = createLazyComponent(() => import('./Root').then(root => root.MisconductMiniApp));
