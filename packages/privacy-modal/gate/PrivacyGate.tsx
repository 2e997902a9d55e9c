import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { PrivacySummaryDialog, type PrivacySummaryDialogProps } from './PrivacySummaryDialog';
import { usePrivacyAgree } from './usePrivacyAgree';

export type PrivacyGateProps = PrivacySummaryDialogProps & {
  style?: StyleProp<ViewStyle>;
  /** What nobody may see, and what may not run, before the user has agreed. */
  children: ReactNode;
};

export function PrivacyGate({ style, children, ...dialog }: PrivacyGateProps) {
  const { privacyAgree } = usePrivacyAgree(dialog.storageKey);

  return <View style={[styles.fill, style]}>{privacyAgree ? children : <PrivacySummaryDialog {...dialog} />}</View>;
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
});
