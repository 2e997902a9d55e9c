export { AuthRouter, generateAuthRouter } from './router';
export type { AuthMethod, AuthResult, AuthRoutes, AuthType } from './routes';
export { startAuth, startWill } from './startAuth';
