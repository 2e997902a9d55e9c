import { FilePreviewModal, type FilePreviewModalReference } from '@pelloq/file-viewer/preview';
import { isUrl } from '@pelloq/low-code-core';
import { ImageListPicker } from '@pelloq/media/image-list-picker';
import { galleryTypeFromFilename, type PickerFileItem } from '@pelloq/media/picked-file';
import { useRef } from 'react';
import { type ElementProps, toDisplayText, toObjectList } from '../element';
import { getFilenameExtension } from './formats';

/** `key` is a URL or the key of a file in the file-storage service. */
export type FileValueItem = { key: string; filename: string };

export type FileAttachmentProps = ElementProps & {
  dataSource?: FileValueItem[];
  /** URL prefix for files whose `key` isn't a URL. */
  baseUrl?: unknown;
};

export const toFileItems = (files: unknown): FileValueItem[] =>
  toObjectList<FileValueItem>(files).map(({ key, filename }) => ({
    key: toDisplayText(key),
    filename: toDisplayText(filename),
  }));

export function FileAttachment({ dataSource, baseUrl }: FileAttachmentProps) {
  const preview = useRef<FilePreviewModalReference>(null);
  const files = toFileItems(dataSource).map(
    ({ key, filename }): PickerFileItem => ({
      url: isUrl(key) ? key : toDisplayText(baseUrl) + key,
      filename,
      type: galleryTypeFromFilename(filename),
    }),
  );

  /** Opens a file in the preview. Returns false for images, which the file grid shows in its own gallery. */
  function open({ url = '', filename, type }: PickerFileItem) {
    if (type === 'image') return false;
    preview.current?.show({ uri: url, type: getFilenameExtension(filename) });
    return true;
  }

  return (
    <>
      <ImageListPicker model="check" dataSource={files} onListItemClick={open} />
      <FilePreviewModal ref={preview} />
    </>
  );
}
