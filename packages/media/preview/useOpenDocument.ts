import { getUserFacingErrorMessage } from '@pelloq/http/core';
import { useOpenAfterRequest } from '@pelloq/records/open-after-request';
import { Toast } from '@pelloq/ui-kit/toast';
import type { PickerFileItem } from '../picked-file';

/** Downloads a file and resolves with its local path. */
export type DownloadFile = (url: string) => Promise<string>;

/** Returns a function that opens a document in the phone's viewer. Downloads the document first if necessary. */
export const useOpenDocument = (downloadFile?: DownloadFile) =>
  useOpenAfterRequest(
    async ({ path, decodePath, url }: PickerFileItem) => decodePath || path || (url && (await downloadFile?.(url))),
    async (path, { filename }) => {
      try {
        const { open } = await import('@pelloq/file-viewer');
        await open({ path, title: filename });
      } catch (failure) {
        Toast.warning(getUserFacingErrorMessage(failure));
      }
    },
  );
