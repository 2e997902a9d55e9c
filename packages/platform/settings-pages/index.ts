export { systemSettingsPages } from './pages';
export type * from './types';
