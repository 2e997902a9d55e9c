import { StyleSheet, View } from 'react-native';
import type { TabPageProps } from './tabPageProps';

/**
 * The pages beside the active one are out of sight, which a screen reader can't tell by itself. A view that only lays out
 * is left out on a phone while it hides nothing: at each change, all that is in the page would be taken out and put back.
 */
export const TabPage = ({ isActive, children }: TabPageProps) => (
  <View aria-hidden={!isActive} collapsable={false} style={styles.page}>
    {children}
  </View>
);

const styles = StyleSheet.create({
  page: { flex: 1 },
});
