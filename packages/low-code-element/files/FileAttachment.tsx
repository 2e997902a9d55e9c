import { FilePreviewModal, type FilePreviewModalReference } from '@pelloq/file-viewer/preview';
import { isUrl } from '@pelloq/low-code-core';
import { ImageListPicker } from '@pelloq/media/image-list-picker';
import { galleryTypeFromFilename, type PickerFileItem } from '@pelloq/media/picked-file';
import { useRef } from 'react';
import type { ElementProps } from '../element';

export type FileAttachmentProps = ElementProps & {
  dataSource?: { key: string; filename: string }[];
  /** Stands before every key that is no address itself. */
  baseUrl?: string;
};

export const endingOf = (filename = '') => filename.slice(filename.lastIndexOf('.') + 1).toLowerCase();

export function FileAttachment({ dataSource, baseUrl = '' }: FileAttachmentProps) {
  const preview = useRef<FilePreviewModalReference>(null);
  const files = (Array.isArray(dataSource) ? dataSource : []).map(
    ({ key, filename }): PickerFileItem => ({
      url: isUrl(key) ? key : baseUrl + key,
      filename,
      type: galleryTypeFromFilename(filename),
    }),
  );

  /** Pictures open in the grid's own gallery. */
  function open({ url = '', filename, type }: PickerFileItem) {
    if (type === 'image') return false;
    preview.current?.show({ uri: url, type: endingOf(filename) });
    return true;
  }

  return (
    <>
      <ImageListPicker model="check" dataSource={files} onListItemClick={open} />
      <FilePreviewModal ref={preview} />
    </>
  );
}
