export type { AuthMethod, AuthResult, AuthRoutes, AuthType } from './routes';
export { AuthRouter, generateAuthRouter } from './routeTable';
export { startAuth, startWill } from './startAuth';
