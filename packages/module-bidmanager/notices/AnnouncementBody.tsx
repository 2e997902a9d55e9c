import { PrimaryLoading } from '@pelloq/business/loading';
import { useWrite } from '@pelloq/business/write';
import { open } from '@pelloq/file-viewer';
import { openURL } from '@pelloq/platform/links';
import { Text } from '@pelloq/ui-kit/text';
import { HtmlView } from '@pelloq/webview/html-view';
import { StyleSheet, View } from 'react-native';
import { Colors } from '../colors';
import type { OldTenderDetail } from '../records';
import { AttachmentRow } from './AttachmentListTab';

/** The announcement of a tender that has no steps to show; it can be read once it has been signed for. */
export function AnnouncementBody({ tender }: { tender: OldTenderDetail }) {
  const opening = useWrite(openAttachment, { failed: '文件打开失败' });
  if (!tender.isSign) return <Text style={styles.unsigned}>未签收公告，暂无法查看</Text>;

  const { tenderContent = '', attachmentList } = tender;
  return (
    <View style={styles.body}>
      {/* Word processors leave styles behind that were made for a printed page. */}
      <HtmlView html={tenderContent.replace(/<style[\s\S]*?<\/style>/gi, '')} />
      {attachmentList?.length ? <Text style={styles.label}>附件：</Text> : null}
      {attachmentList?.map(({ fileName, absoluteUrl }) => (
        <AttachmentRow key={absoluteUrl} name={fileName} onPress={() => opening.run(fileName, absoluteUrl)} />
      ))}
      {opening.running && <PrimaryLoading />}
    </View>
  );
}

const archive = /\.(?:zip|rar|iso|7z|jar|gz|bz2|tar)$/;

const openAttachment = (name: string, address: string) =>
  archive.test(name) ? openOutside(address) : open({ path: address, fileName: name });

async function openOutside(address: string) {
  if (!/^https?:/i.test(address)) throw new Error('文件地址错误');
  await openURL(address);
}

const styles = StyleSheet.create({
  unsigned: { marginTop: 80, fontSize: 14, textAlign: 'center', color: Colors.SecondaryFontColor },
  body: { padding: 16, borderRadius: 8, backgroundColor: Colors.White },
  label: { marginTop: 32, marginBottom: 8, fontSize: 14, fontWeight: 'bold', color: Colors.PrimaryFontColor },
});
