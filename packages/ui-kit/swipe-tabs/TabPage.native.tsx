import { StyleSheet, View } from 'react-native';
import type { TabPageProps } from './tabPageProps';

/**
 * Page of a tab. Inactive pages are hidden from screen readers. `collapsable={false}` prevents view flattening, which
 * would remove and re-add all native views of the page whenever `aria-hidden` changes.
 */
export const TabPage = ({ isActive, children }: TabPageProps) => (
  <View aria-hidden={!isActive} collapsable={false} style={styles.page}>
    {children}
  </View>
);

const styles = StyleSheet.create({
  page: { flex: 1 },
});
