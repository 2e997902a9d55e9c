/**
 * Hex colours keyed by role; `as const` makes each a readonly literal type.
 */
export const Colors = {
  PrimaryColor: '#027ECC',
  PrimaryBgColor: '#F5F6F7',
  PrimaryFontColor: '#36383B',
  PlaceholderTextColor: '#9CA0A7',
  DivideBorderColor: '#E9ECF1',
  ErrorColor: '#FF3030',
  PrimaryIconColor: '#027ECC',
  InputBgColor: '#F7F7F7',
  White: '#FFFFFF',
} as const;
