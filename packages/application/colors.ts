/** Colours for all screens. Feature packages can use a primary colour of their own. */
export type AppColors = {
  PrimaryColor: string;
  PrimaryBgColor: string;
  PrimaryFontColor: string;
  SecondaryFontColor: string;
  PlaceholderTextColor: string;
  DivideBorderColor: string;
  ErrorColor: string;
  /** Colour of successful, active or good states. */
  SuccessColor: string;
  /** Colour of failed, expired or bad states. */
  DangerColor: string;
  /** Colour of records that were returned for changes. */
  RejectedColor: string;
  /** Colour of amounts, categories and pending states. */
  AccentColor: string;
  CautionColor: string;
  /** Colour of neutral labels. */
  InfoColor: string;
  DisabledColor: string;
  PrimaryIconColor: string;
  InputBgColor: string;
  White: string;
};
