export { ActionSheet } from './ActionSheet';
export { ActionSheetModal, type ActionSheetModalProps } from './ActionSheetModal';
export { type ActionSheetAction, type ActionSheetOptions, ActionSheetView } from './ActionSheetView';
export { actionSheetDarkTheme, actionSheetLightTheme } from './colors';
export { useActionSheetModal } from './useActionSheetModal';
