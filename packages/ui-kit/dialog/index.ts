export { dialogLightTheme, dialogNightTheme } from './colors';
export { Dialog } from './Dialog';
export { DialogModal, type DialogModalProps } from './DialogModal';
export { type DialogAction, type DialogOptions, DialogView } from './DialogView';
export { useDialogModal } from './useDialogModal';
