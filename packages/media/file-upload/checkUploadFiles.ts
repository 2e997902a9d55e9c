import { UploadStatus } from '../picked-file';

/** Returns an error message if a form can't be submitted yet because an attachment is uploading or has failed. */
export function checkUploadFiles(files: { status?: UploadStatus }[]) {
  if (files.some(({ status }) => status === UploadStatus.uploading)) return '附件上传中，请稍后重试。';
  if (files.some(({ status }) => status !== UploadStatus.success)) return '附件上传失败，请确认附件。';
}
