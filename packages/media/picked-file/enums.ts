/** Which media a camera, an album or a picker takes; also the kind of a shot or album file. */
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

/** Whether a picker only shows its files or takes new ones as well. */
export const ImagePickerModel = { check: 'check', add: 'add' } as const;
export type ImagePickerModel = keyof typeof ImagePickerModel;

/** Sent when a camera or album closes: every picker on the screen hides what it has open. */
export const IMAGE_PICKER_HIDDEN_MODAL = 'IMAGE_PICKER_HIDDEN_MODAL';
