import { useApplicationContext } from '@pelloq/application';
import { openURL } from '@pelloq/platform/links';
import { Dialog } from '@pelloq/ui-kit/dialog';
import { Toast } from '@pelloq/ui-kit/toast';
import { type Ref, useImperativeHandle, useState } from 'react';
import { PreviewModal } from './PreviewModal';

/** `type` is the file extension. */
export type PreviewedAttachment = { uri: string; type: string };

export type FilePreviewModalReference = { show: (attachment: PreviewedAttachment) => void };

type FilePreviewModalProps = {
  ref: Ref<FilePreviewModalReference>;
  /**
   * Whether an attachment can be displayed. Others are offered for download. By default, everything except archives,
   * CAD drawings and files whose conversion isn't finished.
   */
  canPreview?: (attachment: PreviewedAttachment) => boolean;
};

const unsupportedTypes = ['doc_', 'xls_', 'rar', 'zip', '7z', 'tar', 'jar', 'dwg', 'dws', 'dwt', 'dxfo', '_pdf'];
const canPreviewByDefault = ({ type }: PreviewedAttachment) => !unsupportedTypes.includes(type);

const officeTypes = ['doc', 'docx', 'xls', 'xlsx', 'txt'];

/**
 * Value for `canPreview` if the service doesn't convert office documents for the preview. They can only be downloaded
 * then.
 */
export const canPreviewWithoutConversion = (attachment: PreviewedAttachment) =>
  canPreviewByDefault(attachment) && !officeTypes.includes(attachment.type);

/** Displays attachments, and offers a download for those that can't be displayed. Open it with `ref.current.show()`. */
export function FilePreviewModal({ ref, canPreview = canPreviewByDefault }: FilePreviewModalProps) {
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
