import { View, type ViewProps } from 'react-native';
import { usePaymentEntry } from './usePaymentEntry';

type PaymentEntryGateProps = ViewProps & { extraShowCondition?: boolean };

/** Holds what leads to something to pay for, and vanishes with it. */
export function PaymentEntryGate({ extraShowCondition = true, ...view }: PaymentEntryGateProps) {
  const { showPaymentEntery } = usePaymentEntry();
  return showPaymentEntery && extraShowCondition ? <View {...view} /> : null;
}
