/*
 * Shows a bill on its own screen, with the route's parameters passed to `BillPage` unchanged. The
 * content grows to at least the height of the scroll view, so a short bill fills it and a longer
 * one scrolls.
 */
import { KeyboardAwareScrollView } from '@pelloq/ui-kit/keyboard';
import { StyleSheet, View } from 'react-native';
import { BillPage } from '../bill/BillPage';
import { Colors } from '../colors';
import { AuditHeader } from '../controls/AuditHeader';
import type { ApprovalScreenProps } from '../routes';

export const ApprovalBillDetailScreen = ({ route }: ApprovalScreenProps<'ApprovalBillDetailScreen'>) => (
  <View style={styles.page}>
    <AuditHeader title="审批单据详情" />
    <KeyboardAwareScrollView contentContainerStyle={styles.content}>
      <BillPage {...route.params} />
    </KeyboardAwareScrollView>
  </View>
);

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.White },
  content: { flexGrow: 1, padding: 16 },
});
