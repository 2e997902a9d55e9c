import { useApplicationContext } from '@pelloq/application';

type PaymentSettings = {
  env: string;
  /** The one user who is shown nothing to pay for. */
  hiddenEntryUserId?: string;
};

export function usePaymentEntry() {
  const { config, userInfo } = useApplicationContext();
  const { env, hiddenEntryUserId }: PaymentSettings = config;
  const isHidden = env === 'production' && !!hiddenEntryUserId && String(userInfo.userId) === hiddenEntryUserId;
  return { showPaymentEntery: !isHidden };
}
