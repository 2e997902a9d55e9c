import { useUploadList } from '@pelloq/media/file-upload';
import { useFileStorage } from '../useFileStorage';
import type { MisconductAttachment } from './record';

/** The files of an application. Each upload belongs to its tile and ends with it. */
export function useRevertFiles() {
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

  // Without those that aren't stored yet, for which the application waits.
  const attachments = picker.dataSource.flatMap<MisconductAttachment>(({ ossKey, originFileName, filename }) =>
    ossKey ? [{ key: ossKey, filename: originFileName || filename || '' }] : [],
  );
  return { picker, attachments };
}
