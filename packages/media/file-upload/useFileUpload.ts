/*
 * Connects the upload list to the file server: each file goes to the URL resolved for its type,
 * and the JSON answer is turned into an UploadResult. useUploadList keeps the list and aborts
 * uploads.
 */
import { type UploadResult, uploadFile } from '@pelloq/transfer/upload';
import type { PickerFileItem } from '../picked-file';
import { useResourceUrl } from '../resources';
import { useUploadList } from './useUploadList';

/**
 * Uploads attachments to the platform's file server. Returns the props of a picker:
 * `<ImageListPicker {...useFileUpload()} />`.
 */
export function useFileUpload() {
  const { resolveUploadUrl } = useResourceUrl();
  const { picker } = useUploadList((file, transfer) =>
    uploadFile({
      ...transfer,
      file,
      url: resolveUploadUrl(file.type),
      readAnswer: ({ data }) => readStored(file, JSON.parse(data)),
    }),
  );
  return picker;
}

type StoredFile = { state?: string; url?: string; title?: string; message?: string };

/**
 * Any state other than 'SUCCESS', even a missing one, is a failure with the server's message. The
 * picked filename takes precedence over the server's title.
 */
function readStored({ size, filename }: PickerFileItem, { state, url, title, message }: StoredFile): UploadResult {
  if (state !== 'SUCCESS') return { success: false, message };
  return { success: true, size, url, filename: filename || title };
}
