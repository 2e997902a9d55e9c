import { Colors } from '@pelloq/look/colors';
import { Text } from '@pelloq/ui-kit/text';
import { StyleSheet, useWindowDimensions } from 'react-native';

/** Header title with the tender's name. Limited to three quarters of the width, to leave space for the back button. */
export function TenderHeaderTitle({ children }: { children: string }) {
  const { width } = useWindowDimensions();
  return (
    <Text role="heading" numberOfLines={1} style={[styles.title, { maxWidth: width * 0.75 }]}>
      {children}
    </Text>
  );
}

const styles = StyleSheet.create({
  title: { fontSize: 18, fontWeight: 'bold', color: Colors.PrimaryFontColor },
});
