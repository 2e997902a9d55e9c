/*
 * Derives a file's type from its extension alone, without reading the content.
 */
import type { GalleryFileType } from './enums';

const extensions: Partial<Record<GalleryFileType, string[]>> = {
  image: ['jpg', 'jpeg', 'png'],
  video: ['mp4', 'mov'],
  text: ['txt'],
  doc: ['doc', 'doc_', 'docx'],
  ppt: ['ppt', 'pptx'],
  xls: ['xls', 'xlsx'],
  pdf: ['pdf'],
  zip: ['zip', 'rar'],
};

/** Returns the file type for a filename or a bare extension such as "pdf". */
export function galleryTypeFromFilename(filename = ''): GalleryFileType {
  // Without a dot, `lastIndexOf` gives -1 and the slice starts at 0, so "pdf" stays whole;
  // "a.b.PDF" also gives "pdf".
  const extension = filename.slice(filename.lastIndexOf('.') + 1).toLowerCase();
  const found = Object.entries(extensions).find(([, known]) => known.includes(extension));
  return found ? (found[0] as GalleryFileType) : 'unknown';
}

/**
 * Includes "photo", which the extension lookup never returns: it gives "image" for pictures.
 */
export const isPictureOrVideo = (type?: string) => type === 'image' || type === 'photo' || type === 'video';
