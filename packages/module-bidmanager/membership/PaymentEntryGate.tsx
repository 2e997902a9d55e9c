import { View, type ViewProps } from 'react-native';
import { usePaymentEntry } from './usePaymentEntry';

type PaymentEntryGateProps = ViewProps & { extraShowCondition?: boolean };

/** Renders its children only for users who may see links to paid features. */
export function PaymentEntryGate({ extraShowCondition = true, ...view }: PaymentEntryGateProps) {
  const { showPaymentEntery } = usePaymentEntry();
  return showPaymentEntery && extraShowCondition ? <View {...view} /> : null;
}
