import { messageOf } from '@pelloq/http/core';
import { useOpening } from '@pelloq/records/opening';
import { Toast } from '@pelloq/ui-kit/toast';
import type { PickerFileItem } from '../picked-file';

/** Fetches a file from its address and gives its local path. */
export type DownloadFile = (url: string) => Promise<string>;

/** Shows a document with what the phone has for it, downloading it first when it isn't on the phone. */
export const useDocumentOpening = (downloadFile?: DownloadFile) =>
  useOpening(
    async ({ path, decodePath, url }: PickerFileItem) => decodePath || path || (url && (await downloadFile?.(url))),
    async (path, { filename }) => {
      try {
        const { open } = await import('@pelloq/file-viewer');
        await open({ path, title: filename });
      } catch (failure) {
        Toast.warning(messageOf(failure));
      }
    },
  );
