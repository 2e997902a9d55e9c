import { Gradient } from '@pelloq/ui-kit/gradient';
import { Text } from '@pelloq/ui-kit/text';
import { StyleSheet } from 'react-native';

/** Marks what only members of the premium tier get. */
export const SolvatorBadge = () => (
  <Gradient colors={['#3B3A45', '#5B5564']} style={styles.badge}>
    <Text style={styles.text}>Solvator专属</Text>
  </Gradient>
);

const styles = StyleSheet.create({
  badge: { height: 18, justifyContent: 'center', paddingHorizontal: 6, borderRadius: 4 },
  text: { fontSize: 10, fontWeight: 'bold', color: '#F5D7A8' },
});
