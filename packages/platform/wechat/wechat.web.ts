/*
 * Implements `WeChat` for the browser: calls that take an argument are recorded, and the simulated
 * phone's settings decide their outcome.
 */
import { recordNativeCall, simulatedPhoneSettings } from '../browser-phone';
import type { WeChat, WeChatResult } from './types';

/**
 * A phone without WeChat gives a resolved promise with `errCode` -1, not a rejection, so callers
 * must check the code.
 */
async function answer(operation: string, argument: unknown): Promise<WeChatResult> {
  recordNativeCall('wechat', operation, argument);
  return simulatedPhoneSettings.wechatInstalled ? { errCode: 0 } : { errCode: -1, errStr: '未安装微信' };
}

export const weChat: WeChat = {
  isInstalled: async () => simulatedPhoneSettings.wechatInstalled,
  register: async app => recordNativeCall('wechat', 'register', app),
  sharePage: page => answer('sharePage', page),
  shareImage: image => answer('shareImage', image),
  shareFile: file => answer('shareFile', file),
  launchMiniProgram: program => answer('launchMiniProgram', program),
};
