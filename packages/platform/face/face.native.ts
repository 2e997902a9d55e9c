import { Platform } from 'react-native';
import { askVendor } from '../vendorModule';
import type { Face } from './types';

export const face: Face = {
  verifyFace(params) {
    const { userid, nonce, sign, appid, orderNo, apiVersion, faceId, sdkConfig } = params;
    // The module takes one record on Android, and the same values one by one on iOS.
    const args =
      Platform.OS === 'ios' ? [userid, nonce, sign, appid, orderNo, apiVersion, faceId, sdkConfig] : [params];
    return askVendor('TencentFace', 'init', ...args);
  },
};
