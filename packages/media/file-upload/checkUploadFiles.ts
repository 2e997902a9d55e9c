import { UploadStatus } from '../picked-file';

/** Why attachments keep a form from being sent, if they do. */
export function checkUploadFiles(files: { status?: UploadStatus }[]) {
  if (files.some(({ status }) => status === UploadStatus.uploading)) return '附件上传中，请稍后重试。';
  if (files.some(({ status }) => status !== UploadStatus.success)) return '附件上传失败，请确认附件。';
}
