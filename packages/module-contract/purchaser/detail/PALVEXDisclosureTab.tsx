/*
 * Builds rows for the time, the type, the text and the attachments of the disclosure, then adds a
 * table of the users it was presented to. The contract comes from the context, and `isV1` decides
 * how the text is displayed: behind a link that opens the HTML modal, or directly in the row.
 * Attachments open in a preview that is controlled through a ref.
 */
import type { FilePreviewModalReference } from '@pelloq/file-viewer/preview';
import { Divider } from '@pelloq/ui-kit/divider';
import { Table2, type TableColumn } from '@pelloq/ui-kit/table';
import { Text } from '@pelloq/ui-kit/text';
import { useRef, useState } from 'react';
import { StyleSheet } from 'react-native';
import { AttachmentLinks } from '../../attachment-links';
import { Colors } from '../../colors';
import { PURCHASER_COLOR } from '../purchaserColor';
import { DetailRenderer, type DetailRow } from './DetailRenderer';
import { PALVEXAttachmentPreview, toPreviewedAttachment } from './PALVEXAttachmentPreview';
import { usePALVEXContractContext } from './PALVEXDetailsContext';
import { PALVEXDisclosureHtmlModal } from './PALVEXDisclosureHtmlModal';
import { getValue } from './values';

/** Tab with the briefing on a contract's terms ("disclosure"), and a list of the employees who have confirmed it. */
export function PALVEXDisclosureTab() {
  const { isV1, purchaserAppPresentationVO: disclosure = {} } = usePALVEXContractContext();
  // A contract without these fields gets empty values here, so the code below needs no checks for
  // undefined. The defaults don't replace null.
  const { attachmentList = [], presentedUserList = [], type = '', info = '' } = disclosure;
  const [showsInfo, setShowsInfo] = useState(false);
  const preview = useRef<FilePreviewModalReference>(null);
  // The keys are codes from the contract, so their spelling must stay as it is, and the comparison
  // with 'VIDEO_METTING' below has to match it. A type without a label is displayed as its raw
  // code, and a missing type as '--'.
  const typeLabels: Record<string, string | undefined> = {
    ONLINE_TEXT: '线上文本',
    VIDEO_METTING: isV1 ? '视频交底 \n请至电脑端进行查看操作' : '视频会议',
  };

  const rows: DetailRow[] = [
    { title: '交底时间', value: getValue(disclosure, 'createTime') },
    { title: '交底方式', value: typeLabels[type] ?? getValue(disclosure, 'type') },
  ];
  // Video briefings of the older purchasing system can be viewed only on a computer.
  if (!isV1 || type !== 'VIDEO_METTING') {
    // The text of V1 contracts goes to the HTML modal, so the row has only a link to it. Other
    // contracts have their text printed as it is, or '--' if it is empty.
    rows.push({
      title: '交底信息',
      value: isV1 ? (
        <Text role="link" onPress={() => setShowsInfo(true)} style={styles.link}>
          查看详情
        </Text>
      ) : (
        getValue(disclosure, 'info')
      ),
    });
    if (attachmentList.length > 0) {
      // The ref is read when the user presses a link, not during rendering, because it is filled
      // only once the preview below has mounted.
      const open = (attachment: (typeof attachmentList)[number]) =>
        preview.current?.show(toPreviewedAttachment(attachment));
      rows.push({
        title: '交底附件',
        value: <AttachmentLinks attachments={attachmentList} color={PURCHASER_COLOR} onPress={open} />,
      });
    }
  }

  // Each row is marked as the end of its group, so no two rows share one. The modal and the
  // preview are rendered at all times, and `showsInfo` or the ref opens them.
  return (
    <>
      <DetailRenderer data={rows.map(row => ({ ...row, endsGroup: true }))}>
        {presentedUserList.length > 0 && (
          <>
            <Divider />
            <Text style={styles.caption}>交底记录</Text>
            <Table2 bordered columns={columns} dataSource={presentedUserList} />
          </>
        )}
      </DetailRenderer>
      <PALVEXDisclosureHtmlModal isVisible={showsInfo} data={info} onClose={() => setShowsInfo(false)} />
      <PALVEXAttachmentPreview ref={preview} />
    </>
  );
}

const columns: TableColumn<object>[] = [
  { title: '被交底人', dataIndex: 'presentedUserAccount', width: 120 },
  { title: '被交底人姓名', dataIndex: 'presentedUserName', width: 120 },
  { title: '岗位', dataIndex: 'presentedUserPosition', width: 120 },
  { title: '所属组织', dataIndex: 'presentedUserOrganization', width: 120 },
  { title: '交底确认时间', dataIndex: 'confirmationTime', width: 120, render: time => `${time || '--'}` },
  {
    title: '确认结果',
    dataIndex: 'confirmationStatus',
    width: '25%',
    // Everything except 'CONFIRMED' reads as not confirmed, including a missing status.
    render: status => (status === 'CONFIRMED' ? '已确认' : '未确认'),
  },
];

const styles = StyleSheet.create({
  link: { fontSize: 13, lineHeight: 20, color: PURCHASER_COLOR },
  caption: { fontSize: 13, lineHeight: 20, color: Colors.PlaceholderTextColor },
});
