export { ShareSheetEN, ShareSheetZH } from '../../locale';
export { ShareSheetDarkTheme, ShareSheetLightTheme } from '../../theme';
export { type ShareChoice, ShareSheet, type ShareSheetProps } from './ShareSheet';
