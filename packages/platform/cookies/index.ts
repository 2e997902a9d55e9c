export { clearCookies, setCookies } from './cookies';
export type { Cookie } from './formatCookie';
