/*
 * Renders a fixed label on a gradient and takes no props, so it looks the same wherever it is
 * used.
 */
import { Gradient } from '@pelloq/ui-kit/gradient';
import { Text } from '@pelloq/ui-kit/text';
import { StyleSheet } from 'react-native';
import { SolvatorColors } from '../colors';

/** Badge for features that are reserved for premium members. */
export const SolvatorBadge = () => (
  <Gradient colors={SolvatorColors.ground} style={styles.badge}>
    <Text style={styles.text}>Solvator专属</Text>
  </Gradient>
);

/**
 * The text is centered within the fixed height, so no vertical padding is needed.
 */
const styles = StyleSheet.create({
  badge: { height: 18, justifyContent: 'center', paddingHorizontal: 6, borderRadius: 4 },
  text: { fontSize: 10, fontWeight: 'bold', color: SolvatorColors.gold },
});
