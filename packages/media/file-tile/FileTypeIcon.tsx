/*
 * Maps a file type to its icon; types without an entry in the table, including the default
 * 'unknown', get `ic_doc`.
 */
import { FileIcon, type FileIconName } from '@pelloq/look/file-kind';
import type { GalleryFileType } from '../picked-file';

const names: Partial<Record<GalleryFileType, FileIconName>> = {
  image: 'ic_jpg',
  photo: 'ic_jpg',
  pdf: 'ic_pdf',
  ppt: 'ic_ppt',
  xls: 'ic_xls',
  zip: 'ic_rar',
};

export function FileTypeIcon({ type = 'unknown', size }: { type?: GalleryFileType; size: number }) {
  return <FileIcon name={names[type] ?? 'ic_doc'} size={size} />;
}
