import { StyleSheet, View } from 'react-native';
import type { TabPageProps } from './tabPageProps';

/** The pages beside the active one are out of sight, which a screen reader can't tell by itself. */
export const TabPage = ({ isActive, children }: TabPageProps) => (
  <View aria-hidden={!isActive} style={styles.page}>
    {children}
  </View>
);

const styles = StyleSheet.create({
  page: { flex: 1 },
});
