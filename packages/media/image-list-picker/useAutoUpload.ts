import { getUserFacingErrorMessage } from '@pelloq/http/core';
import { UploadErrorCode, type UploadResult } from '@pelloq/transfer/upload';
import { Toast } from '@pelloq/ui-kit/toast';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { getFileKey, type PickerFileItem } from '../picked-file';

/** Uploads one file. Call `onProgress` with the progress from 0 to 1. */
export type CustomUpload = (file: PickerFileItem, onProgress: (progress: number) => void) => Promise<UploadResult>;

type AutoUpload = {
  dataSource: PickerFileItem[];
  customUpload?: CustomUpload;
  /** Called when the upload status of a file changes, with the updated file and its index in the list. */
  onUpload?: (file: PickerFileItem, index: number) => void;
};

/** Uploads every file that is added to a list. Returns the progress of each upload, from 0 to 1, by the file's key. */
export function useAutoUpload({ dataSource, customUpload, onUpload }: AutoUpload) {
  const [progressByKey, setProgressByKey] = useState<Record<string, number>>({});
  const running = useRef(new Set<string>());
  const isMounted = useRef(false);

  /** Finds the file by its key, because the list may have changed during the upload. */
  const finish = useEffectEvent((key: string, result: UploadResult) => {
    const index = dataSource.findIndex(file => getFileKey(file) === key);
    if (index < 0) return;
    const file = dataSource[index];
    if (result.success) {
      const { url, ossKey, filename } = result;
      onUpload?.({ ...file, url, ossKey, filename: filename ?? file.filename, status: 'success' }, index);
      return;
    }
    if (isMounted.current) Toast.warning(result.message);
    if (result.errorCode !== UploadErrorCode.cancel) onUpload?.({ ...file, status: 'error' }, index);
  });

  const upload = useEffectEvent(async (file: PickerFileItem, index: number) => {
    const key = getFileKey(file);
    if (running.current.has(key)) return;
    running.current.add(key);
    const uploading: PickerFileItem = { ...file, status: 'uploading' };
    onUpload?.(uploading, index);
    if (customUpload) {
      const report = (progress: number) => setProgressByKey(last => ({ ...last, [key]: progress }));
      finish(key, await toUploadResult(() => customUpload(uploading, report)));
    }
    running.current.delete(key);
  });

  const isUploading = onUpload !== undefined;
  useEffect(() => {
    if (!isUploading) return;
    dataSource.forEach((file, index) => {
      if (file.path && file.status === 'start') upload(file, index);
    });
  }, [dataSource, isUploading]);

  useEffect(() => {
    isMounted.current = true;
    return () => {
      isMounted.current = false;
    };
  }, []);

  return progressByKey;
}

async function toUploadResult(upload: () => Promise<UploadResult>): Promise<UploadResult> {
  try {
    return await upload();
  } catch (failure) {
    return { success: false, message: getUserFacingErrorMessage(failure) };
  }
}
