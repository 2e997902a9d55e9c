/*
 * Implements `WeChat` by passing each call on to the method of the same name in the native module,
 * with its argument unchanged, and returning the promise of that call.
 */
import { callNativeModule } from '../nativeModule';
import type { WeChat } from './types';

const name = 'WeChat';

export const weChat: WeChat = {
  isInstalled: () => callNativeModule(name, 'isInstalled'),
  register: app => callNativeModule(name, 'register', app),
  sharePage: page => callNativeModule(name, 'sharePage', page),
  shareImage: image => callNativeModule(name, 'shareImage', image),
  shareFile: file => callNativeModule(name, 'shareFile', file),
  launchMiniProgram: program => callNativeModule(name, 'launchMiniProgram', program),
};
