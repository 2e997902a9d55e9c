/*
 * Renders one approval record as a card. Name, login and organization fall back to a placeholder
 * text, whereas status, comment, signature, attachments and date are left out if they are missing.
 * Attachments are first converted to the items that `ImageListPicker` takes, with a type derived
 * from the URL.
 */
import { useFileDownload } from '@pelloq/media/download';
import { ImageListPicker } from '@pelloq/media/image-list-picker';
import type { PickerFileItem } from '@pelloq/media/picked-file';
import { Text } from '@pelloq/ui-kit/text';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { Colors } from '../colors';
import { AutoSizeImage } from './AutoSizeImage';
import { type AuditRecordItem, fileTypeOfUrl } from './records';

/** Decision of one approver, with comment, signature and attachments. */
export function ApprovalDecisionRow({ record }: { record: AuditRecordItem }) {
  // The signature's width follows the window, so it is recalculated when the window size changes.
  // `AutoSizeImage` also limits the picture to the width of its container.
  const { width } = useWindowDimensions();
  const { downloadFile } = useFileDownload();
  const { auditStatusStr, auditStatus, auditMemo, electronicSignatureUrlDisplay: signature } = record;
  // The index makes the keys unique even if a URL occurs twice or is missing: two attachments
  // without a URL get the keys "0" and "1". Without a URL, the file type is "unknown".
  const files = (record.fileAttachments ?? []).map(
    ({ absoluteUrl: url = '', name = '无附件名' }, index): PickerFileItem => ({
      key: `${url}${index}`,
      filename: name,
      type: fileTypeOfUrl(url),
      url,
    }),
  );

  return (
    <View style={styles.record}>
      <View style={styles.head}>
        <Text style={styles.approver}>
          审批人：{record.auditUserName || '无'}({record.auditUserLoginName || '无'})
        </Text>
        {auditStatusStr && (
          <Text style={[styles.status, { backgroundColor: statusColors[auditStatus ?? 0] ?? statusColors[0] }]}>
            {auditStatusStr}
          </Text>
        )}
      </View>
      <Text style={styles.text}>所属组织：{record.organizationName || '无'}</Text>
      {auditMemo && (
        <View style={styles.memo}>
          <Text style={styles.memoLabel}>审批意见</Text>
          <Text style={styles.memoText}>{auditMemo}</Text>
        </View>
      )}
      {signature && (
        <>
          <Text style={styles.text}>审批人签名：</Text>
          <AutoSizeImage url={signature} width={width - 62} />
        </>
      )}
      {files.length > 0 && (
        <>
          <Text style={styles.text}>附件：</Text>
          <ImageListPicker model="check" dataSource={files} downloadFile={fileUrl => downloadFile({ fileUrl })} />
        </>
      )}
      {record.auditDateStr && <Text style={styles.date}>{record.auditDateStr}</Text>}
    </View>
  );
}

/**
 * Indexed by `auditStatus`: 0 is ongoing, 1 is approved, and 2 (rejected) and 3 (cancelled) share
 * a color. The order therefore has to match `AuditRecordStatus`. A missing status, or one outside
 * the list such as 4, gets the color of 0.
 */
const statusColors = [Colors.InfoColor, Colors.SuccessColor, Colors.RejectedColor, Colors.RejectedColor];

/**
 * In the head, the approver's name may shrink and wrap, while the status label keeps its width. A
 * long name therefore can't squeeze the label.
 */
const styles = StyleSheet.create({
  record: { gap: 6, padding: 12, borderRadius: 6, backgroundColor: Colors.PrimaryBgColor },
  head: { flexDirection: 'row', alignItems: 'flex-start', justifyContent: 'space-between', gap: 8 },
  approver: { flexShrink: 1, minWidth: 0, fontSize: 14, lineHeight: 20, color: Colors.PrimaryFontColor },
  status: { flexShrink: 0, paddingHorizontal: 8, borderRadius: 4, fontSize: 12, lineHeight: 20, color: Colors.White },
  text: { fontSize: 13, lineHeight: 19, color: Colors.PrimaryFontColor },
  memo: { flexDirection: 'row', overflow: 'hidden', borderRadius: 4, backgroundColor: Colors.White },
  memoLabel: {
    flexShrink: 0,
    padding: 8,
    fontSize: 12,
    lineHeight: 18,
    backgroundColor: Colors.DivideBorderColor,
    color: Colors.PrimaryFontColor,
  },
  memoText: { flex: 1, minWidth: 0, padding: 8, fontSize: 13, lineHeight: 18, color: Colors.PrimaryFontColor },
  date: { fontSize: 12, color: Colors.PlaceholderTextColor },
});
