/** Media types that a camera, album or picker accepts. Also the type of a file from the camera or album. */
export const AssetType = { photo: 'photo', video: 'video', all: 'all' } as const;
export type AssetType = keyof typeof AssetType;

export const GalleryFileType = {
  other: 'other',
  image: 'image',
  photo: 'photo',
  video: 'video',
  audio: 'audio',
  text: 'text',
  doc: 'doc',
  pdf: 'pdf',
  ppt: 'ppt',
  xls: 'xls',
  zip: 'zip',
  unknown: 'unknown',
} as const;
export type GalleryFileType = keyof typeof GalleryFileType;

export const UploadStatus = { start: 'start', uploading: 'uploading', success: 'success', error: 'error' } as const;
export type UploadStatus = keyof typeof UploadStatus;

/** With "check", a picker is read-only. With "add", the user can add files. */
export const ImagePickerModel = { check: 'check', add: 'add' } as const;
export type ImagePickerModel = keyof typeof ImagePickerModel;

/** Event that is sent when a camera or album closes. All pickers on the screen then close their modals. */
export const IMAGE_PICKER_HIDDEN_MODAL = 'IMAGE_PICKER_HIDDEN_MODAL';
