import { useApplicationContext } from '@pelloq/application';

type PaymentSettings = {
  env: string;
  /** ID of the only user who sees no links to paid features. */
  hiddenEntryUserId?: string;
};

export function usePaymentEntry() {
  const { config, userInfo } = useApplicationContext();
  const { env, hiddenEntryUserId }: PaymentSettings = config;
  const isHidden = env === 'production' && !!hiddenEntryUserId && String(userInfo.userId) === hiddenEntryUserId;
  return { showPaymentEntery: !isHidden };
}
