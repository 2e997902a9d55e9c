import type { PickerFileItem } from '@pelloq/media/picked-file';

/** Returns the file extension of a name or URL in lower case, without the dot. */
export const endingOf = (filename = '') => filename.slice(filename.lastIndexOf('.') + 1).toLowerCase();

const jpeg = ['jpg', 'jpeg'];

/**
 * Returns the name for uploading a picked file, with one of the accepted extensions. Undefined if the file type isn't
 * accepted. Images may have been converted to JPEG, so their extension can change.
 */
export function nameAs(formats: string[], { filename = '', originFileName = filename }: PickerFileItem) {
  const endings = formats.map(endingOf);
  const stem = originFileName.replace(/\.\w+$/, '');
  const sent = endingOf(filename);
  const names = (jpeg.includes(sent) ? jpeg : [sent]).map(ending => `${stem}.${ending}`);
  return [originFileName, ...names].find(name => endings.includes(endingOf(name)));
}
