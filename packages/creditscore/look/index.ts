import { colorsWith } from '@pelloq/business/look';

export { CommonStyles, Dimens, DivideBorderStyles, Strings } from '@pelloq/business/look';

export const Colors = {
  ...colorsWith('#1A72FF'),
  WarningColor: '#FF3030',
  LinkColor: '#166EFB',
  LightOrange: '#BB862D',
  Subordinate: '#9CA0A7',
  TextBlack: '#2C2B2A',
  /** What is in force, and whatever belongs to credit rather than performance. */
  Green: '#25A771',
  Orange: '#FF7700',
  /** What was refused or has ended, and scores. */
  Red: '#F33808',
};
