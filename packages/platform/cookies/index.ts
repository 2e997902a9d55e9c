export { clearCookies } from './cookies';
