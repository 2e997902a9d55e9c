export { settingsPages } from './pages';
export type * from './types';
