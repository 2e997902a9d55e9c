import type { AssetType, GalleryFileType } from '../picked-file';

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
