import type { PickedDocument } from '@pelloq/platform/documents';
import { mimeTypeOf } from '@pelloq/platform/files';
import { type AssetType, type GalleryFileType, galleryTypeFromFilename } from '../picked-file';

const office = 'application/vnd.openxmlformats-officedocument';

const documentTypes: Partial<Record<GalleryFileType, string[]>> = {
  doc: ['application/msword', `${office}.wordprocessingml.document`],
  ppt: ['application/vnd.ms-powerpoint', `${office}.presentationml.presentation`],
  xls: ['application/vnd.ms-excel', `${office}.spreadsheetml.sheet`],
  text: ['text/plain'],
  pdf: ['application/pdf'],
  zip: ['application/zip'],
};

const mediaTypes: Record<AssetType, string[]> = {
  photo: ['image/*'],
  video: ['video/*'],
  all: ['video/*', 'image/*'],
};

/** The MIME types that the document picker offers; all kinds of documents without a filter. */
export function filterFileTypes2DocumentPickerType(filterFileTypes?: GalleryFileType[], assetType?: AssetType) {
  const wanted = Object.entries(documentTypes).filter(
    ([type]) => !filterFileTypes || filterFileTypes.includes(type as GalleryFileType),
  );
  return [...wanted.flatMap(([, mimeTypes]) => mimeTypes), ...(assetType ? mediaTypes[assetType] : [])];
}

const isLike = (offered: string, mimeType = '') =>
  offered.endsWith('/*') ? mimeType.startsWith(offered.slice(0, -1)) : mimeType === offered;

/** Whether a document is of a kind that was offered: where the picker shows all files, others can be chosen as well. */
export function isOffered(
  { filename, mime }: PickedDocument,
  filterFileTypes?: GalleryFileType[],
  assetType?: AssetType,
) {
  if (!filterFileTypes || filterFileTypes.includes(galleryTypeFromFilename(filename))) return true;
  const offered = filterFileTypes2DocumentPickerType(filterFileTypes, assetType);
  return offered.some(mimeType => isLike(mimeType, mime) || isLike(mimeType, mimeTypeOf(filename)));
}
