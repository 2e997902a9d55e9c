import { messageOf } from '@pelloq/http/core';
import { UploadErrorCode, type UploadResult } from '@pelloq/transfer/upload';
import { Toast } from '@pelloq/ui-kit/toast';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { keyOf, type PickerFileItem } from '../picked-file';

/** Stores one file. `onProgress` may be told the sent share, from 0 to 1. */
export type CustomUpload = (file: PickerFileItem, onProgress: (share: number) => void) => Promise<UploadResult>;

type AutoUpload = {
  dataSource: PickerFileItem[];
  customUpload?: CustomUpload;
  /** Takes a changed file and its place in the list. */
  onUpload?: (file: PickerFileItem, index: number) => void;
};

/** Uploads every new file of a list, and tells how far each one is by its key. */
export function useAutoUpload({ dataSource, customUpload, onUpload }: AutoUpload) {
  const [shares, setShares] = useState<Record<string, number>>({});
  const running = useRef(new Set<string>());
  const isShown = useRef(false);

  /** Looks the file up again: others may have come or gone meanwhile. */
  const finish = useEffectEvent((key: string, answer: UploadResult) => {
    const index = dataSource.findIndex(file => keyOf(file) === key);
    if (index < 0) return;
    const file = dataSource[index];
    if (answer.success) {
      const { url, ossKey, filename } = answer;
      onUpload?.({ ...file, url, ossKey, filename: filename ?? file.filename, status: 'success' }, index);
      return;
    }
    if (isShown.current) Toast.warning(answer.message);
    if (answer.errorCode !== UploadErrorCode.cancel) onUpload?.({ ...file, status: 'error' }, index);
  });

  const upload = useEffectEvent(async (file: PickerFileItem, index: number) => {
    const key = keyOf(file);
    if (running.current.has(key)) return;
    running.current.add(key);
    const uploading: PickerFileItem = { ...file, status: 'uploading' };
    onUpload?.(uploading, index);
    if (customUpload) {
      const report = (share: number) => setShares(last => ({ ...last, [key]: share }));
      finish(key, await settle(() => customUpload(uploading, report)));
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
    isShown.current = true;
    return () => {
      isShown.current = false;
    };
  }, []);

  return shares;
}

async function settle(upload: () => Promise<UploadResult>): Promise<UploadResult> {
  try {
    return await upload();
  } catch (failure) {
    return { success: false, message: messageOf(failure) };
  }
}
