/*
 * Defines the light and dark colors of search bars, price inputs, input areas, switches and
 * steppers, partly from the shared palette.
 */
import { Ribs, Text, Theme } from '../palette';

export const searchBarLight = {
  placeholderTextColor: '#C8CCD3',
  backgroundColor: Ribs.Background,
  textInputColor: '#36383B',
  textInputDisableColor: Text.Subordinate,
  searchLabelIconColor: Text.Tip,
};
/**
 * The same object as the light theme, not a copy, so a change to the light colors also applies in
 * the dark.
 */
export const searchBarDark = searchBarLight;

export const priceInputLightTheme = { color: '#36383B', backgroundColor: '#F5F6F7' };
export const priceInputDarkTheme = priceInputLightTheme;

export const inputAreaLightTheme = { textColor: Text.Subordinate, wordSizeColor: Text.Subordinate };
export const inputAreaDarkTheme = inputAreaLightTheme;

export const SwitchLightTheme = { primaryColor: Theme.Primary, inactiveColor: Ribs.Disable };
/**
 * A copy with one replaced color. `primaryColor` still follows the light theme.
 */
export const SwitchDarkTheme = { ...SwitchLightTheme, inactiveColor: Text.Tip };

export const StepperLightTheme = {
  textInputColor: Text.Primary,
  textInputDisableColor: '#999',
  textInputBgColor: '#f7f7f7',
  textInputDisableBgColor: '#F5F6F7',
  iconColor: Text.Primary,
  iconDisableColor: '#E8EBF0',
};
export const StepperDarkTheme = StepperLightTheme;
