/*
 * Opens the routes for identity checks through the shared harness. The root is `undefined`, so
 * they open directly in the app's root stack, and no test reports routes that are missing from
 * this list.
 */
import type { AuthRoutes } from '@pelloq/identity';
import { testScreens } from './harness';

testScreens<AuthRoutes>(undefined, {
  AuthenticationScreen: { params: { authType: 'will' }, shows: '手机认证' },
  RealNameFaceCardScreen: { params: { authType: 'realName' }, shows: '身份证' },
  AuthFaceScreen: { params: { authType: 'realName' }, shows: '不要戴帽' },
  FacePrivacyScreen: { shows: 'Tessavik' },
  RealNamePhoneScreen: { params: { authType: 'realName', useCaptcha: true }, shows: '需要使用大陆手机号' },
  PhonePrivacyScreen: { shows: 'Pelloq网实名认证服务协议' },
  WillPhoneScreen: { params: { authType: 'will' }, shows: '13800000001' },
  AuthenticationResultScreen: {
    params: { authType: 'will', authMethod: 'face', success: false, error: { message: '人脸比对未通过' } },
    shows: '人脸比对未通过',
  },
});
