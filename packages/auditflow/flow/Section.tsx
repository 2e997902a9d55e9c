/*
 * Draws a white card with a title above its children, to group related rows of a page.
 */
import { Text } from '@pelloq/ui-kit/text';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Colors } from '../colors';

/**
 * The title has the heading role, so screen readers can announce it as one.
 */
export const Section = ({ title, children }: { title: string; children: ReactNode }) => (
  <View style={styles.section}>
    <Text role="heading" style={styles.title}>
      {title}
    </Text>
    {children}
  </View>
);

const styles = StyleSheet.create({
  section: { paddingTop: 14, paddingHorizontal: 14, paddingBottom: 8, borderRadius: 8, backgroundColor: Colors.White },
  title: { marginBottom: 4, fontSize: 15, fontWeight: 'bold', color: Colors.PrimaryFontColor },
});
