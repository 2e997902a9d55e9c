import type { ModalProps } from 'react-native';
import type { WindowContentProps } from './WindowContent';

/** What a screen reader calls a window whose owner gives it no name. */
export const namelessWindow = '弹窗';

export type ModalWindowProps = Omit<ModalProps, 'visible' | 'onRequestClose' | 'children'> & WindowContentProps;
