import type { GalleryFileType } from './enums';

const endings: Partial<Record<GalleryFileType, string[]>> = {
  image: ['jpg', 'jpeg', 'png'],
  video: ['mp4', 'mov'],
  text: ['txt'],
  doc: ['doc', 'doc_', 'docx'],
  ppt: ['ppt', 'pptx'],
  xls: ['xls', 'xlsx'],
  pdf: ['pdf'],
  zip: ['zip', 'rar'],
};

/** The kind that a file's name tells by its ending; a name without a dot counts as an ending. */
export function galleryTypeFromFilename(filename = ''): GalleryFileType {
  const ending = filename.slice(filename.lastIndexOf('.') + 1).toLowerCase();
  const found = Object.entries(endings).find(([, known]) => known.includes(ending));
  return found ? (found[0] as GalleryFileType) : 'unknown';
}

export const isPictureOrVideo = (type?: string) => type === 'image' || type === 'photo' || type === 'video';
