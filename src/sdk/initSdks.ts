/*
 * Starts the push, WeChat and analytics SDKs with keys from the app's configuration.
 * `SDKInitProvider` imports this module lazily, requests the permissions first on iOS, and then
 * calls the three functions without waiting for one before the next. It keeps the results of push
 * and WeChat as its status.
 */
import type { AppConfig } from '@pelloq/application';
import { umeng } from '@pelloq/platform/analytics';
import { requestPermission } from '@pelloq/platform/permissions';
import { getOS } from '@pelloq/platform/system';
import { weChat } from '@pelloq/platform/wechat';
import { Signalo } from '@pelloq/push';

export { requestPermissionsByApp } from './permissions';

/**
 * Turns a rejection into `false`, so that callers can pass the result straight to a state setter.
 */
const succeeds = (start: Promise<unknown>) =>
  start.then(
    () => true,
    () => false,
  );

export function initPushSdk({ push: { android, ios } }: AppConfig) {
  const { xiaomiAppId, xiaomiAppKey, meizuAppId, meizuAppKey, oppoAppKey, oppoAppSecret } = android;
  // Since Android 13, notifications are only shown after the user has granted this permission.
  requestPermission('notifications').catch(() => {});
  Signalo.enableDebug(false);
  Signalo.configOtherPush({
    android: {
      xiaomiAppId,
      xiaomiAppKey,
      meizuAppId,
      meizuAppKey,
      oppoAppKey,
      oppoAppSecret,
      domain: android.serverSuffix,
    },
    ios: { domain: ios.serverSuffix },
  });
  return succeeds(
    Signalo.registerPush({
      android: { accessId: android.tpnsAccessId, accessKey: android.tpnsAccessKey },
      ios: { accessId: ios.tpnsAccessId, accessKey: ios.tpnsAccessKey },
    }),
  );
}

export const initWeChatSdk = ({ wechat: { appID, universalLink } }: AppConfig) =>
  succeeds(weChat.register({ appID, universalLink }));

export function initAnalyticsSdk(config: AppConfig) {
  umeng.logEnabled(false);
  // The key is looked up by platform, so `config.umeng` needs an entry for the current one.
  return succeeds(umeng.init(config.umeng[getOS()].key, getOS()));
}
