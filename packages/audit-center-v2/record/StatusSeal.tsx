/*
 * Draws a final status as a tilted round stamp with two rings. The `seals` table decides both
 * whether a status has a seal and how it looks, so callers can ask `hasStatusSeal` first and make
 * room for it.
 */
import { Text } from '@pelloq/ui-kit/text';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { ApprovalStatus } from '../codes';
import { Colors } from '../colors';

/**
 * Adding a status here also makes `ApprovalRecordItem` replace its tag with the seal on the detail
 * screen.
 */
const seals: Partial<Record<ApprovalStatus, { text: string; color: string }>> = {
  [ApprovalStatus.PASS]: { text: '已通过', color: Colors.Good },
  [ApprovalStatus.REJECT]: { text: '已拒绝', color: Colors.Bad },
  [ApprovalStatus.CANCEL]: { text: '已撤销', color: Colors.Label },
};

/** Whether an approval has a final status, which the detail screen displays as a seal. */
export const hasStatusSeal = (status?: ApprovalStatus) => status !== undefined && status in seals;

export function StatusSeal({ status, style }: { status: ApprovalStatus; style?: StyleProp<ViewStyle> }) {
  const seal = seals[status];
  if (!seal) return null;
  const { text, color } = seal;

  return (
    <View style={[styles.ring, { borderColor: color }, style]}>
      <View style={[styles.inner, { borderColor: color }]}>
        <Text style={[styles.text, { color }]}>{text}</Text>
      </View>
    </View>
  );
}

/**
 * The outer ring leaves 72 - 2 * (2 + 3) = 62 for the inner one, whose radius of 32 exceeds half
 * of that and so makes it a circle.
 */
const styles = StyleSheet.create({
  ring: { width: 72, height: 72, padding: 3, borderWidth: 2, borderRadius: 36, transform: [{ rotate: '-18deg' }] },
  inner: { flex: 1, alignItems: 'center', justifyContent: 'center', borderWidth: 1, borderRadius: 32 },
  text: { fontSize: 15, fontWeight: 'bold', letterSpacing: 1 },
});
