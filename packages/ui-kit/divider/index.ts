export { dashedDividerDarkTheme, dashedDividerLightTheme, dividerDarkTheme, dividerLightTheme } from '../theme';
export { ComplexDivider, Divider, VerticalDivider } from './Divider';
