import { Platform } from 'react-native';
import { callNativeModule, findNativeModule } from '../nativeModule';
import type { FaceApi } from './types';

const module = 'TencentFace';

export const face: FaceApi = {
  async verifyFace(params) {
    if (!findNativeModule(module)) throw new Error('当前版本不支持人脸认证');
    const { userid, nonce, sign, appid, orderNo, apiVersion, faceId, sdkConfig } = params;
    // The native module takes one object on Android, but separate arguments on iOS.
    const args =
      Platform.OS === 'ios' ? [userid, nonce, sign, appid, orderNo, apiVersion, faceId, sdkConfig] : [params];
    return callNativeModule(module, 'init', ...args);
  },
};
