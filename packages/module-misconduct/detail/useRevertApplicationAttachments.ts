import { useUploadList } from '@pelloq/media/file-upload';
import { useFileStorage } from '../useFileStorage';
import type { MisconductAttachment } from './record';

/** Files attached to the application to revert a record. Removing a file in the picker cancels its upload. */
export function useRevertApplicationAttachments() {
  const { fileUploadRequest } = useFileStorage();
  const { picker } = useUploadList(async (file, { signal, onProgress }) => {
    const { data } = await fileUploadRequest({
      file,
      filename: file.originFileName || file.filename,
      signal,
      onProgress: ({ percent }) => onProgress?.(percent / 100),
    });
    return { success: true, ossKey: data.filePath };
  });

  // Leaves out files that are still uploading. The form can't be submitted before they have finished.
  const attachments = picker.dataSource.flatMap<MisconductAttachment>(({ ossKey, originFileName, filename }) =>
    ossKey ? [{ key: ossKey, filename: originFileName || filename || '' }] : [],
  );
  return { picker, attachments };
}
