/*
 * Extends the shared app colours; entries after the spread replace any of the same name.
 */
import { createAppColors } from '@pelloq/look';

export { CommonStyles, Dimens, DivideBorderStyles, Strings } from '@pelloq/look';

export const Colors = {
  ...createAppColors('#1A72FF'),
  WarningColor: '#FF3030',
  LinkColor: '#166EFB',
  TextBlack: '#2C2B2A',
};
