import type { PickerFileItem } from '@pelloq/media/picked-file';

/** Returns the file extension of a name or URL in lower case, without the dot. */
export const getFilenameExtension = (filename = '') => filename.slice(filename.lastIndexOf('.') + 1).toLowerCase();

const jpeg = ['jpg', 'jpeg'];

/**
 * Returns the filename for uploading a picked file, with one of the accepted extensions. The picker may have converted
 * an image to JPEG, so the extension can differ from the original one. Returns undefined if the file type isn't
 * accepted.
 */
export function getUploadFileName(formats: string[], { filename = '', originFileName = filename }: PickerFileItem) {
  const endings = formats.map(getFilenameExtension);
  const stem = originFileName.replace(/\.\w+$/, '');
  const sent = getFilenameExtension(filename);
  const names = (jpeg.includes(sent) ? jpeg : [sent]).map(ending => `${stem}.${ending}`);
  return [originFileName, ...names].find(name => endings.includes(getFilenameExtension(name)));
}
