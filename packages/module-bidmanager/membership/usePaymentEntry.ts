import { useApplicationContext } from '@pelloq/application';

/** The account whose owner must not see anything to pay for, as a store's reviewer. */
type PaymentSettings = { env: string; hiddenEntryUserId?: string };

export function usePaymentEntry() {
  const { config, userInfo } = useApplicationContext();
  const { env, hiddenEntryUserId }: PaymentSettings = config;
  const isHidden = env === 'production' && !!hiddenEntryUserId && String(userInfo.userId) === hiddenEntryUserId;
  return { showPaymentEntery: !isHidden };
}
