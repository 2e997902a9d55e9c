import { lazyRoot } from '@pelloq/navigation';
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { PrivacySummaryDialogProps } from './PrivacySummaryDialog';
import { usePrivacyAgree } from './usePrivacyAgree';

// Shown once in the life of an installation: no other start waits for it.
const PrivacySummaryDialog = lazyRoot(() => import('./PrivacySummaryDialog').then(root => root.PrivacySummaryDialog));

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
