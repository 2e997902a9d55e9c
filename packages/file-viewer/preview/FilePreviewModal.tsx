import { useApplicationContext } from '@pelloq/application';
import { openURL } from '@pelloq/platform/links';
import { Dialog } from '@pelloq/ui-kit/dialog';
import { Toast } from '@pelloq/ui-kit/toast';
import { type Ref, useImperativeHandle, useState } from 'react';
import { PreviewModal } from './PreviewModal';

/** `type` is the file's ending. */
export type PreviewedAttachment = { uri: string; type: string };

export type FilePreviewModalReference = { show: (attachment: PreviewedAttachment) => void };

type FilePreviewModalProps = {
  ref: Ref<FilePreviewModalReference>;
  /** Which attachments the viewer shows; unless given, all but archives, drawings and unfinished conversions. */
  canPreview?: (attachment: PreviewedAttachment) => boolean;
};

const notPreviewed = ['doc_', 'xls_', 'rar', 'zip', '7z', 'tar', 'jar', 'dwg', 'dws', 'dwt', 'dxfo', '_pdf'];
const isPreviewed = ({ type }: PreviewedAttachment) => !notPreviewed.includes(type);

const office = ['doc', 'docx', 'xls', 'xlsx', 'txt'];

/** For attachments that nobody has converted: office documents are offered for download too. */
export const isPreviewedAsStored = (attachment: PreviewedAttachment) =>
  isPreviewed(attachment) && !office.includes(attachment.type);

/** Shows attachments, and offers to download those that can't be shown. */
export function FilePreviewModal({ ref, canPreview = isPreviewed }: FilePreviewModalProps) {
  const { config } = useApplicationContext();
  const [attachment, setAttachment] = useState({ uri: '', type: 'xls' });
  const [isVisible, setIsVisible] = useState(false);

  useImperativeHandle(ref, () => ({
    show(next) {
      if (!next.uri) return Toast.fail('文件地址错误');
      if (!canPreview(next)) return offerDownload(next.uri);
      setAttachment(next);
      setIsVisible(true);
    },
  }));

  return (
    <PreviewModal
      fileUrl={attachment.uri}
      fileType={attachment.type}
      fileHost={config.common.prewFileHost}
      isVisible={isVisible}
      onRequestClose={() => setIsVisible(false)}
    />
  );
}

function offerDownload(uri: string) {
  if (!/^https?:\/\//i.test(uri)) return Toast.fail('文件地址错误');
  Dialog.show({
    title: '温馨提示',
    message: '该附件暂不支持预览，是否下载后查看',
    actions: [{ title: '取消' }, { title: '确定', onPress: () => openURL(uri) }],
  });
}
