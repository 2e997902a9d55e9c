/** Colours for all screens. Feature packages can use a primary colour of their own. */
export type AppColors = {
  PrimaryColor: string;
  PrimaryBgColor: string;
  PrimaryFontColor: string;
  SecondaryFontColor: string;
  PlaceholderTextColor: string;
  DivideBorderColor: string;
  ErrorColor: string;
  /** For successful, active or good states. */
  SuccessColor: string;
  /** For failed, expired or bad states. */
  DangerColor: string;
  /** For records that were returned for changes. */
  RejectedColor: string;
  /** For amounts, categories and pending states. */
  AccentColor: string;
  CautionColor: string;
  /** For neutral labels. */
  InfoColor: string;
  DisabledColor: string;
  PrimaryIconColor: string;
  InputBgColor: string;
  White: string;
};
