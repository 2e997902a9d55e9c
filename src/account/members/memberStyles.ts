import { Colors } from '@pelloq/look';
import { StyleSheet } from 'react-native';

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.PrimaryBgColor },
  cards: { gap: 10, padding: 12 },
  card: { gap: 6, padding: 14, borderRadius: 8, backgroundColor: Colors.White },
  title: { width: 60, marginRight: 12 },
});

/** Styles shared by the member list and the list of invited colleagues. */
export const memberStyles = { ...styles, row: { titleStyle: styles.title } };
