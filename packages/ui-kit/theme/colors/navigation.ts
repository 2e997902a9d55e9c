/*
 * Defines the light and dark colors of navigation bars, tabs, steps, drop-downs and share sheets.
 */
import { Ribs, Text, Theme } from '../palette';

export const NavBarLightThem = { primaryColor: Text.Primary };
/**
 * Written out instead of spread from the light theme, so a key added there has to be added here
 * too.
 */
export const NavBarDarkThem = { primaryColor: Text.Blue };

/**
 * `TabItem` reads its text, indicator and active background colors by these names, so a renamed
 * key has to change there as well.
 */
export const TabsLightTheme = {
  defaultTextColor: Text.Tip,
  activeTextColor: Text.Link,
  indicatorColor: Text.Link,
  defaultVerticalTabsBackgroundColor: Ribs.Background,
  defaultVerticalTabsActiveBackgroundColor: Theme.White,
  tabsHorizontalContainerBorderBottomColor: Theme.LightGray,
  tabsVerticalContainerBackgroundColor: Ribs.Background,
};
export const TabsDarkTheme = TabsLightTheme;

export const StepsLightTheme = { primaryColor: Theme.Primary, inactiveColor: Text.Tip };
export const StepsDarkTheme = StepsLightTheme;

export const dropDownLightTheme = { itemBgColor: 'white' };
export const dropDownDarkTheme = dropDownLightTheme;

export const ShareSheetLightTheme = { color: '#606266', backgroundColor: 'white' };
export const ShareSheetDarkTheme = ShareSheetLightTheme;
