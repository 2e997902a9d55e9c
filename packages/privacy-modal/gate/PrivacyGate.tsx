import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { PrivacySummaryDialog, type PrivacySummaryDialogProps } from './PrivacySummaryDialog';
import { usePrivacyAgree } from './usePrivacyAgree';

export type PrivacyGateProps = PrivacySummaryDialogProps & {
  style?: StyleProp<ViewStyle>;
  /** Content of the app. Only rendered after the user has agreed to the privacy policy. */
  children: ReactNode;
};

export function PrivacyGate({ style, children, ...dialog }: PrivacyGateProps) {
  const { privacyAgree } = usePrivacyAgree(dialog.storageKey);

  return <View style={[styles.fill, style]}>{privacyAgree ? children : <PrivacySummaryDialog {...dialog} />}</View>;
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
});
