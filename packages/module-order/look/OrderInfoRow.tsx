import { Colors } from '@pelloq/look';
import { TitleValueRow } from '@pelloq/look/title-value-row';
import { StyleSheet } from 'react-native';

type OrderInfoRowProps = { title: string; subTitle?: string | number };

/** Row with a label and a value. Shows "-" if the value is missing or 0. */
export const OrderInfoRow = ({ title, subTitle }: OrderInfoRowProps) => (
  <TitleValueRow title={title} value={subTitle || '-'} titleStyle={styles.title} valueStyle={styles.value} />
);

const styles = StyleSheet.create({
  title: { width: 104, marginRight: 12, color: Colors.PlaceholderTextColor },
  value: { color: Colors.PrimaryFontColor },
});
