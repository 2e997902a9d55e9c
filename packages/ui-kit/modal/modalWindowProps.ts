import type { ModalProps } from 'react-native';
import type { WindowContentProps } from './WindowContent';

/** Default accessibility label of a modal. */
export const namelessWindow = '弹窗';

export type ModalWindowProps = Omit<ModalProps, 'visible' | 'onRequestClose' | 'children'> & WindowContentProps;
