/*
 * Defines the light and dark colors of components for choosing values, such as pickers, calendars
 * and checkboxes. Some dark themes share the light object, some copy it with replacements, and
 * others are written out in full.
 */
import { Text, Theme } from '../palette';

/**
 * `labelContainerBgColor` is the blue of `rightIconColor` at an alpha of 0.1: "1A", "72" and "FF"
 * are 26, 114 and 255.
 */
export const multiSelectLightTheme = {
  backgroundColor: '#fff',
  labelColor: '#65686F',
  labelTagColor: '#166EFB',
  labelContainerBgColor: 'rgba(26, 114, 255, 0.1)',
  dividerPathColor: '#F5F6F7',
  dividerSegmentColor: '#C8CCD3',
  textContainerBgColor: '#fff',
  rightIconColor: '#1A72FF',
};
export const multiSelectDarkTheme = multiSelectLightTheme;

export const PickerLightThem = { cancleText: Text.Subordinate, confirmText: Text.Blue, titleTxt: Text.Primary };
export const PickerDarkThem = PickerLightThem;

export const CalendarLightTheme = { color: Theme.Primary, btnTextColor: Text.White, containerBgColor: Theme.White };
/**
 * The button text stays white, as in the light theme.
 */
export const CalendarDarkTheme = { ...CalendarLightTheme, color: Theme.Gray, containerBgColor: Theme.LightGray };

export const CascaderLightTheme = { labelColor: Text.Primary, activeColor: Theme.Primary };
/**
 * Takes nothing from the light theme, so both objects need the same keys whenever one is added.
 */
export const CascaderDarkTheme = { labelColor: Text.White, activeColor: Theme.LightGray };

export const CheckboxLightTheme = {
  iconUnCheckedColor: Theme.LightGray,
  iconCheckedColor: Theme.Primary,
  iconDisableColor: Theme.LightGray,
  labelColor: Text.Primary,
};
export const CheckboxDarkTheme = CheckboxLightTheme;

export const CheckBoxGroupLightTheme = { containerBgColor: Theme.White };
export const CheckBoxGroupDarkTheme = { containerBgColor: Theme.LightGray };

export const ListCheckBoxLightTheme = {
  containerBackgroundColor: Theme.White,
  itemTextColor: Text.Normal,
  itemTextDisableColor: Text.Subordinate,
};
/**
 * Only the background and the normal text change. Disabled items keep the light theme's text
 * color.
 */
export const ListCheckBoxDarkTheme = {
  ...ListCheckBoxLightTheme,
  containerBackgroundColor: Theme.LightGray,
  itemTextColor: Theme.White,
};

export const treeSelectLightTheme = {
  activeColor: Text.Link,
  activeBgColor: Theme.White,
  activeBadgeColor: Text.Error,
};
export const treeSelectDarkTheme = treeSelectLightTheme;
