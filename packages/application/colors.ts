/** The colours that every screen of a package draws with; its own primary colour is the one that varies. */
export type AppColors = {
  PrimaryColor: string;
  PrimaryBgColor: string;
  PrimaryFontColor: string;
  SecondaryFontColor: string;
  PlaceholderTextColor: string;
  DivideBorderColor: string;
  ErrorColor: string;
  /** What succeeded, is in force or good. */
  SuccessColor: string;
  /** What was refused, has ended or is bad. */
  DangerColor: string;
  /** What was sent back. */
  RejectedColor: string;
  /** What is to be looked at: amounts, kinds, what waits. */
  AccentColor: string;
  CautionColor: string;
  /** What only tells something apart. */
  InfoColor: string;
  DisabledColor: string;
  PrimaryIconColor: string;
  InputBgColor: string;
  White: string;
};
