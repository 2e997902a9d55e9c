import type { PickedDocument } from '@pelloq/platform/documents';
import { getMimeType } from '@pelloq/platform/files';
import { type AssetType, type GalleryFileType, galleryTypeFromFilename } from '../picked-file';

const officePrefix = 'application/vnd.openxmlformats-officedocument';

const documentTypes: Partial<Record<GalleryFileType, string[]>> = {
  doc: ['application/msword', `${officePrefix}.wordprocessingml.document`],
  ppt: ['application/vnd.ms-powerpoint', `${officePrefix}.presentationml.presentation`],
  xls: ['application/vnd.ms-excel', `${officePrefix}.spreadsheetml.sheet`],
  text: ['text/plain'],
  pdf: ['application/pdf'],
  zip: ['application/zip'],
};

const mediaTypes: Record<AssetType, string[]> = {
  photo: ['image/*'],
  video: ['video/*'],
  all: ['video/*', 'image/*'],
};

/** Returns the MIME types to pass to the system's document picker. Includes all document types without a filter. */
export function filterFileTypes2DocumentPickerType(filterFileTypes?: GalleryFileType[], assetType?: AssetType) {
  const wanted = Object.entries(documentTypes).filter(
    ([type]) => !filterFileTypes || filterFileTypes.includes(type as GalleryFileType),
  );
  return [...wanted.flatMap(([, mimeTypes]) => mimeTypes), ...(assetType ? mediaTypes[assetType] : [])];
}

const matchesMimeType = (offered: string, mimeType = '') =>
  offered.endsWith('/*') ? mimeType.startsWith(offered.slice(0, -1)) : mimeType === offered;

/** Checks the type of a selected document, because some phones let the user pick any file in spite of the filter. */
export function isAllowedDocument(
  { filename, mime }: PickedDocument,
  filterFileTypes?: GalleryFileType[],
  assetType?: AssetType,
) {
  if (!filterFileTypes || filterFileTypes.includes(galleryTypeFromFilename(filename))) return true;
  const offered = filterFileTypes2DocumentPickerType(filterFileTypes, assetType);
  return offered.some(mimeType => matchesMimeType(mimeType, mime) || matchesMimeType(mimeType, getMimeType(filename)));
}
