/*
 * Heading and spacer for separating the sections of a page; the spacer is a 10 high band in the
 * background colour that spans the available width.
 */
import { Text } from '@pelloq/ui-kit/text';
import { StyleSheet, View } from 'react-native';
import { Colors } from '../look';

export const SectionSubTitle = ({ title }: { title: string }) => <Text style={styles.title}>{title}</Text>;

export const SectionGap = () => <View style={styles.gap} />;

const styles = StyleSheet.create({
  title: {
    marginTop: 11,
    marginBottom: 12,
    marginHorizontal: 15,
    fontSize: 16,
    fontWeight: 'bold',
    color: Colors.PrimaryFontColor,
  },
  gap: { height: 10, backgroundColor: Colors.PrimaryBgColor },
});
