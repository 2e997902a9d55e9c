/*
 * Connects a photo picker to the upload of ID card photos and reports the resulting attachment ID
 * to the form. Adding a photo first registers its file for cleanup and then hands it to the
 * picker; deleting one clears the ID. The registered files are removed when the component
 * unmounts.
 */
import { useApplicationContext } from '@pelloq/application';
import { useUploadList } from '@pelloq/media/file-upload';
import type { PickerFileItem } from '@pelloq/media/picked-file';
import { cacheDirectory, deleteFile } from '@pelloq/platform/files';
import type { UploadResult } from '@pelloq/transfer/upload';
import { useEffect, useRef } from 'react';
import { AppURL } from '../paths';

type StoredPhoto = { attachmentId: number | string; absolutePath?: string; fileName?: string };

/** Returns the state of a picker that uploads one photo of an ID card. */
export function useIDCardUploader(onAttachmentIdChanged: (attachmentId: string) => void) {
  const { config, uploadFile } = useApplicationContext();
  const deleteOnUnmount = usePhotoCleanup();

  const { picker } = useUploadList((file, transfer) =>
    uploadFile({
      ...transfer,
      file,
      url: config.common.agwUrl + AppURL.REAL_NAME.UPLOAD,
      extraBody: { name: 'data', data: JSON.stringify({ bizType: 1 }) },
      onResultHandle({ data: body }): UploadResult {
        const { success, data } = JSON.parse(body) as { success?: boolean; data?: StoredPhoto };
        // A missing, empty or zero ID counts as a failed upload even if `success` is true, since
        // the form treats an empty ID as no photo.
        if (!success || !data?.attachmentId) return { success: false, message: '图片上传失败,请重试' };
        // The server may send a number or a string. The form keeps strings, so 42 becomes '42'.
        onAttachmentIdChanged(String(data.attachmentId));
        return { success: true, size: file.size, url: data.absolutePath, filename: data.fileName };
      },
    }),
  );

  return {
    isUploading: picker.dataSource.some(({ status }) => status === 'uploading'),
    uploader: {
      ...picker,
      onAdd(photo: PickerFileItem) {
        deleteOnUnmount(photo);
        picker.onAdd(photo);
      },
      onDelete(photo: PickerFileItem) {
        onAttachmentIdChanged('');
        picker.onDelete(photo);
      },
    },
  };
}

/**
 * Deletes the app's copies of ID card photos from the phone when the form closes. The photos in the user's album stay.
 */
function usePhotoCleanup() {
  const copies = useRef(new Set<string>());

  useEffect(() => {
    // The set is created once and changed in place, so the cleanup also sees paths added after
    // this effect ran.
    const paths = copies.current;
    return () => {
      for (const path of paths) deleteFile(path).catch(() => {});
    };
  }, []);

  return ({ path, fromCamera }: PickerFileItem) => {
    // Files from the camera or in the app's cache directory are registered. A path added twice is
    // deleted once.
    if (path && (fromCamera || path.startsWith(cacheDirectory()))) copies.current.add(path);
  };
}
