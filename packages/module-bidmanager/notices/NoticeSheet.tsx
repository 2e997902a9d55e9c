import {
  FilePreviewModal,
  type FilePreviewModalReference,
  type PreviewedAttachment,
} from '@pelloq/file-viewer/preview';
import { getFileType } from '@pelloq/look/formats';
import { Modal } from '@pelloq/ui-kit/modal';
import { SwipeTabs } from '@pelloq/ui-kit/swipe-tabs';
import { TitledSheet } from '@pelloq/ui-kit/titled-sheet';
import { type Ref, useImperativeHandle, useRef, useState } from 'react';
import { StyleSheet } from 'react-native';
import type { Attachment, ChangeRecord } from '../records';
import { AttachmentListTab } from './AttachmentListTab';
import { NoticeContentTab } from './NoticeContentTab';

/** Document of a tender: its attachments, and optionally its text or the changes of a change notice. */
export type NoticeSheetOptions = {
  title: string;
  text?: { title: string; html?: string; change?: ChangeRecord };
  files: { title: string; list?: Attachment[] | null };
};

export type NoticeSheetReference = { show: (options: NoticeSheetOptions) => void };

type NoticeSheetProps = { ref: Ref<NoticeSheetReference>; onClose: () => void };

export function NoticeSheet({ ref, onClose }: NoticeSheetProps) {
  const [options, setOptions] = useState<NoticeSheetOptions>();
  const [visible, setVisible] = useState(false);
  const preview = useRef<FilePreviewModalReference>(null);

  useImperativeHandle(ref, () => ({
    show(next) {
      setOptions(next);
      setVisible(true);
    },
  }));

  function close() {
    setVisible(false);
    onClose();
  }

  const attachments = (
    <AttachmentListTab
      files={options?.files.list ?? []}
      onItemPress={({ name = '', url = '' }) => preview.current?.show({ uri: url, type: getFileType(name) ?? '' })}
    />
  );

  return (
    <Modal aria-label={options?.title} visible={visible} onRequestClose={close} height={650}>
      <TitledSheet title={options?.title} onClose={close} style={styles.sheet}>
        {options?.text ? (
          <SwipeTabs
            lineWidth={20}
            // Disabled, because wide tables in the text scroll horizontally.
            swipeEnabled={false}
            tabs={[
              { key: 'text', title: options.text.title },
              { key: 'files', title: options.files.title },
            ]}
            renderScene={({ key }) => (key === 'text' ? <NoticeContentTab {...options.text} /> : attachments)}
          />
        ) : (
          attachments
        )}
      </TitledSheet>
      {/* Rendered inside the sheet's modal, because on a phone the preview would otherwise open behind the sheet. */}
      <FilePreviewModal ref={preview} canPreview={canPreviewFile} />
    </Modal>
  );
}

/**
 * Whether the platform's viewer can display a file. The platform appends "_" to the URLs of files that the viewer can't
 * display.
 */
const canPreviewFile = ({ uri }: PreviewedAttachment) => !uri.endsWith('_');

const styles = StyleSheet.create({
  sheet: { flex: 1 },
});
