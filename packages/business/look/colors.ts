import type { AppColors } from '@pelloq/application';

/** The colour table of the app or of a feature package with a primary colour of its own. */
export const colorsWith = (PrimaryColor: string): AppColors => ({
  PrimaryColor,
  PrimaryBgColor: '#F5F6F7',
  PrimaryFontColor: '#36383B',
  PlaceholderTextColor: '#9CA0A7',
  DivideBorderColor: '#E9ECF1',
  ErrorColor: '#FF3030',
  PrimaryIconColor: PrimaryColor,
  InputBgColor: '#F7F7F7',
  White: '#FFFFFF',
});

export const Colors = colorsWith('#027ECC');
