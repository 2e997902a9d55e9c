import type { PickerFileItem } from '@pelloq/media/picked-file';

/** The ending of a name or an address, without its dot. */
export const endingOf = (filename = '') => filename.slice(filename.lastIndexOf('.') + 1).toLowerCase();

const jpeg = ['jpg', 'jpeg'];

/** The name of a picked file in one of the formats, such as ".jpg". Pictures of other formats are sent as JPEGs. */
export function nameAs(formats: string[], { filename = '', originFileName = filename }: PickerFileItem) {
  const endings = formats.map(endingOf);
  const stem = originFileName.replace(/\.\w+$/, '');
  const sent = endingOf(filename);
  const names = (jpeg.includes(sent) ? jpeg : [sent]).map(ending => `${stem}.${ending}`);
  return [originFileName, ...names].find(name => endings.includes(endingOf(name)));
}
