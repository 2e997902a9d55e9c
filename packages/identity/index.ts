export type { AuthMethod, AuthResult, AuthRoutes, AuthType } from './routes';
export { startAuth, startWill } from './startAuth';
