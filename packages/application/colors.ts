/** The colours that every screen of a package draws with; its own primary colour is the one that varies. */
export type AppColors = {
  PrimaryColor: string;
  PrimaryBgColor: string;
  PrimaryFontColor: string;
  PlaceholderTextColor: string;
  DivideBorderColor: string;
  ErrorColor: string;
  PrimaryIconColor: string;
  InputBgColor: string;
  White: string;
};
