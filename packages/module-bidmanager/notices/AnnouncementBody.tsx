/*
 * Shows the text and attachments of an announcement, or a notice while `isSign` isn't set.
 * Pressing an attachment runs `findAttachment`, which settles on an address or a local file, and
 * `showAttachment`, which opens it. Both steps use `isArchive` and have to agree on it.
 */
import { isImage, open } from '@pelloq/file-viewer';
import { download } from '@pelloq/file-viewer/download';
import { openURL } from '@pelloq/platform/links';
import { useOpenAfterRequest } from '@pelloq/records/open-after-request';
import { Text } from '@pelloq/ui-kit/text';
import { Toast } from '@pelloq/ui-kit/toast';
import { HtmlView, stripStyleTags } from '@pelloq/webview/html-view';
import { StyleSheet, View } from 'react-native';
import { Colors } from '../colors';
import type { OldTenderDetail } from '../records';
import { AttachmentRow } from './AttachmentListTab';

/** Announcement of a tender without steps. Hidden until the user has acknowledged it. */
export function AnnouncementBody({ tender }: { tender: OldTenderDetail }) {
  // Called before the early return below, because hooks must run in the same order on each render.
  const openAttachment = useOpenAfterRequest(findAttachment, showAttachment);
  if (!tender.isSign) return <Text style={styles.unsigned}>未签收公告，暂无法查看</Text>;

  const { tenderContent = '', attachmentList } = tender;
  return (
    <View style={styles.body}>
      <HtmlView html={stripStyleTags(tenderContent)} />
      {attachmentList?.length ? <Text style={styles.label}>附件：</Text> : null}
      {attachmentList?.map(({ fileName, absoluteUrl }) => (
        <AttachmentRow
          key={`${absoluteUrl} ${fileName}`}
          name={fileName}
          onPress={() => openAttachment(absoluteUrl, fileName)}
        />
      ))}
    </View>
  );
}

const isArchive = (name: string) => /\.(?:zip|rar|iso|7z|jar|gz|bz2|tar)$/.test(name);

async function findAttachment(url = '', name = '') {
  // Anything but an http or https address ends here, before a download starts.
  if (!/^https?:/i.test(url)) return undefined;
  return isArchive(name) || isImage(url) ? url : download(url, { fileName: name || undefined });
}

function showAttachment(path: string, _url?: string, name = '') {
  // 'plan.zip' was not downloaded, so its `path` is still the web address and goes to `openURL`.
  // For 'plan.pdf', `path` is the result of the download and goes to the file viewer.
  const showing = isArchive(name) ? openURL(path) : open({ path });
  // Both branches give a promise, so this one handler covers a failure of either.
  showing.catch(() => Toast.fail('文件打开失败'));
}

const styles = StyleSheet.create({
  unsigned: { marginTop: 80, fontSize: 14, textAlign: 'center', color: Colors.SecondaryFontColor },
  body: { padding: 16, borderRadius: 8, backgroundColor: Colors.White },
  label: { marginTop: 32, marginBottom: 8, fontSize: 14, fontWeight: 'bold', color: Colors.PrimaryFontColor },
});
