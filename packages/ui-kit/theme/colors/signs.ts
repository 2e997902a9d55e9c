/*
 * Holds the default colors of several small components, as one record per component and mode. Most
 * dark records are the same object as the light one, so a change to the light record also reaches
 * dark mode. The badge is the exception, as its dark record is a copy.
 */
import { Ribs, Text, Theme } from '../palette';

export const BadgeLightTheme = {
  badgeColor: Theme.Primary,
  badgeBorderColor: Theme.Transparent,
  badgeTextColor: Theme.White,
};
/**
 * The gray comes after the spread and so replaces the primary color, while border and text stay
 * those of the light badge.
 */
export const BadgeDarkTheme = { ...BadgeLightTheme, badgeColor: Theme.Gray };

export const LightTagLightTheme = { color: Theme.Primary };
export const LightTagDarkTheme = LightTagLightTheme;
export const NormalTagLightTheme = { color: Theme.Primary };
export const NormalTagDarkTheme = NormalTagLightTheme;
export const OuterTagLightTheme = { color: Theme.Primary };
export const OuterTagDarkTheme = OuterTagLightTheme;
export const IconTagLightTheme = { color: Theme.Primary };
export const IconTagDarkTheme = IconTagLightTheme;

export const noticeBarLightTheme = { backgroundColor: '#FFF3DA', textColor: '#FF8820' };
export const noticeBarDarkTheme = noticeBarLightTheme;

export const ProgressLightTheme = {
  innerText: '#fff',
  strokeColor: '#1A71FF',
  outerText: Text.Primary,
  trailColor: Ribs.Background,
};
export const ProgressDarkTheme = ProgressLightTheme;
