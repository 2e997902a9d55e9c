export type * from './types';
export { weChat } from './wechat';
