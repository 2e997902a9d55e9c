import { StyleSheet, View } from 'react-native';
import type { ApprovalListSearchType } from '../codes';
import { Colors } from '../colors';
import { AuditHeader } from '../controls/AuditHeader';
import { ApprovalDetail } from '../detail/ApprovalDetail';
import type { ApprovalScreenProps } from '../routes';

export function ApprovalDetailScreen({ route }: ApprovalScreenProps<'ApprovalDetailScreen'>) {
  const { processInstanceId, searchType } = route.params;

  return (
    <View style={styles.page}>
      <AuditHeader title="审批详情" />
      <ApprovalDetail
        processInstanceId={processInstanceId}
        // Converts `searchType` to a number. It is a string if a navigation command, such as a link, has opened the
        // screen.
        searchType={(Number(searchType) || undefined) as ApprovalListSearchType | undefined}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.PrimaryBgColor },
});
