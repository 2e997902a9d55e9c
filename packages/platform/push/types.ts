export type PushConfig = {
  android: {
    xiaomiAppId?: string;
    xiaomiAppKey?: string;
    meizuAppId?: string;
    meizuAppKey?: string;
    oppoAppKey?: string;
    oppoAppSecret?: string;
    domain?: string;
  };
  ios: { domain?: string };
};

type Access = { accessId?: string | number; accessKey?: string };

export type PushAccount = { accountName: string; accountType: number };

export type TappedNotification = { command?: string };

/** Methods of the native push module `Signalo`. If the build lacks it, promises reject and other calls do nothing. */
export type PushApi = {
  enableDebug(enabled: boolean): void;
  configOtherPush(config: PushConfig): void;
  registerPush(access: { android: Access; ios: Access }): Promise<void>;
  upsertAccounts(accounts: PushAccount[]): Promise<void>;
  clearAccounts(): void;
  setBadgeNum(count: number): void;
  resetBadgeNum(): void;
  areNotificationsEnabled(): Promise<boolean>;
  openNotificationSetting(): Promise<void>;
  /**
   * Calls the listener for each notification that the user taps. The notification that started the app goes to the
   * first listener. Returns the unsubscribe function.
   */
  onNotificationClick(listener: (notification: TappedNotification) => void): () => void;
};
