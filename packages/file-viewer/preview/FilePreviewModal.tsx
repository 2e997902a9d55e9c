import { useApplicationContext } from '@pelloq/application';
import { openURL } from '@pelloq/platform/links';
import { Dialog } from '@pelloq/ui-kit/dialog';
import { Toast } from '@pelloq/ui-kit/toast';
import { type Ref, useImperativeHandle, useState } from 'react';
import { PreviewModal } from './PreviewModal';

export type FilePreviewModalReference = {
  /** Shows the attachment at an address; `type` is its ending. */
  show: (attachment: { uri: string; type: string }) => void;
};

const notPreviewed = ['doc_', 'xls_', 'rar', 'zip', '7z', 'tar', 'jar', 'dwg', 'dws', 'dwt', 'dxfo', '_pdf'];

/** Shows attachments, and offers to download those that can't be shown. */
export function FilePreviewModal({ ref }: { ref: Ref<FilePreviewModalReference> }) {
  const { config } = useApplicationContext();
  const [attachment, setAttachment] = useState({ uri: '', type: 'xls' });
  const [isVisible, setIsVisible] = useState(false);

  useImperativeHandle(ref, () => ({
    show({ uri, type }) {
      if (notPreviewed.includes(type)) return offerDownload(uri);
      setAttachment({ uri, type });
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
