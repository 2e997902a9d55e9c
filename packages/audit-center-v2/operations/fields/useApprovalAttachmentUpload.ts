/*
 * Connects the generic upload list to the approval server by supplying the URL, the token headers
 * and the reading of the answer.
 */
import { useUploadList } from '@pelloq/media/file-upload';
import { type UploadResult, uploadFile } from '@pelloq/transfer/upload';
import { useAuditTokenHeaders } from '../../session';
import { useApprovalFileUrls } from '../useApprovalFileUrls';

/**
 * Uploads the attachments of a comment. `picker` contains the props for an `ImageListPicker`, including the files in
 * `dataSource`.
 */
export function useApprovalAttachmentUpload() {
  const { resolveUploadUrl } = useApprovalFileUrls();
  const { tokenHeaders } = useAuditTokenHeaders();

  const { picker, setDataSource } = useUploadList((file, transfer) =>
    uploadFile({
      ...transfer,
      file,
      url: resolveUploadUrl(),
      headers: tokenHeaders(),
      // The answer is JSON text whose own `data` field is the file's URL. Size and name are taken
      // from the local file. A failure passes on the server's message without a URL.
      readAnswer({ data }): UploadResult {
        const { success, data: url, message } = JSON.parse(data);
        return success ? { success, url, size: file.size, filename: file.filename } : { success: false, message };
      },
    }),
  );

  return { picker, clear: () => setDataSource([]) };
}

export type ApprovalAttachments = ReturnType<typeof useApprovalAttachmentUpload>;
