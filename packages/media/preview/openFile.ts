import { messageOf } from '@pelloq/http/core';
import { Toast } from '@pelloq/ui-kit/toast';
import type { PickerFileItem } from '../picked-file';

/** Fetches a file from its address and gives its local path. */
export type DownloadFile = (url: string) => Promise<string>;

/** Shows a document with what the phone has for it, downloading it first when it isn't on the phone. */
export async function openFile({ path, decodePath, url, filename }: PickerFileItem, downloadFile?: DownloadFile) {
  try {
    const local = decodePath || path || (url && (await downloadFile?.(url)));
    if (!local) return Toast.fail('文件地址错误');
    const { open } = await import('@pelloq/file-viewer');
    await open({ path: local, title: filename });
  } catch (failure) {
    Toast.warning(messageOf(failure));
  }
}
