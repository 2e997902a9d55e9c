import type { AppColors } from '@pelloq/application';

/** Creates the color palette of the app, or of a feature with a different primary color. */
export const createAppColors = (PrimaryColor: string): AppColors => ({
  PrimaryColor,
  PrimaryBgColor: '#F5F6F7',
  PrimaryFontColor: '#36383B',
  SecondaryFontColor: '#65686F',
  PlaceholderTextColor: '#9CA0A7',
  DivideBorderColor: '#E9ECF1',
  ErrorColor: '#FF3030',
  SuccessColor: '#25A771',
  DangerColor: '#F33808',
  RejectedColor: '#FC6C4C',
  AccentColor: '#FF7700',
  CautionColor: '#FFBB10',
  InfoColor: '#1A72FF',
  DisabledColor: '#DCDEE1',
  PrimaryIconColor: PrimaryColor,
  InputBgColor: '#F7F7F7',
  White: '#FFFFFF',
});

export const Colors = createAppColors('#027ECC');

/** Light background colors for tiles, tips and selected rows. */
export const LightBackgroundColors = {
  blue: '#E8F7FF',
  orange: '#FFF7EC',
  red: '#FDF3F0',
  green: '#E7FFEF',
  yellow: '#FFFBE6',
};
