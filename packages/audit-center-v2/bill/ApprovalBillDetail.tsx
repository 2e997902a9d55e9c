import { StyleSheet, View } from 'react-native';
import { Colors } from '../colors';
import { BillPage, type BillPageProps } from './BillPage';

/** Section of an approval's detail screen with the document (bill) that has to be approved. */
export const ApprovalBillDetail = (props: BillPageProps) => (
  <View style={styles.area}>
    <BillPage {...props} />
  </View>
);

const styles = StyleSheet.create({
  area: {
    minHeight: 120,
    marginHorizontal: 12,
    paddingHorizontal: 16,
    paddingBottom: 12,
    borderBottomLeftRadius: 4,
    borderBottomRightRadius: 4,
    backgroundColor: Colors.White,
  },
});
