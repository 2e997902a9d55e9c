import type { UploadRequest, UploadResult } from '@pelloq/transfer/upload';
import { useEffect, useRef, useState } from 'react';
import type { CustomUpload } from '../image-list-picker';
import { getFileKey, type PickerFileItem } from '../picked-file';

/** Uploads one file. Pass `transfer` on to `uploadFile`, so that the upload can be aborted and reports its progress. */
export type UploadOneFile = (
  file: PickerFileItem,
  transfer: Pick<UploadRequest<UploadResult>, 'signal' | 'onProgress'>,
) => Promise<UploadResult>;

/**
 * Keeps the files of an `ImageListPicker` and uploads them with `send`. Spread the returned `picker` into its props.
 * Deleting a file or leaving the screen aborts the upload.
 */
export function useUploadList(send: UploadOneFile) {
  const [dataSource, setDataSource] = useState<PickerFileItem[]>([]);
  const running = useRef(new Map<string, AbortController>());

  useEffect(() => {
    const keys = new Set(dataSource.map(getFileKey));
    for (const [key, upload] of running.current) if (!keys.has(key)) upload.abort();
  }, [dataSource]);

  useEffect(() => {
    const uploads = running.current;
    return () => {
      for (const upload of uploads.values()) upload.abort();
    };
  }, []);

  const customUpload: CustomUpload = (file, onProgress) => {
    const upload = new AbortController();
    running.current.set(getFileKey(file), upload);
    return send(file, { signal: upload.signal, onProgress }).finally(() => running.current.delete(getFileKey(file)));
  };

  return {
    setDataSource,
    picker: {
      dataSource,
      customUpload,
      onAdd: (file: PickerFileItem) => setDataSource(files => [...files, file]),
      onDelete: (deleted: PickerFileItem) =>
        setDataSource(files => files.filter(file => getFileKey(file) !== getFileKey(deleted))),
      onUpload: (changed: PickerFileItem) =>
        setDataSource(files => files.map(file => (getFileKey(file) === getFileKey(changed) ? changed : file))),
    },
  };
}
