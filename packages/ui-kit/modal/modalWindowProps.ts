import type { ModalProps } from 'react-native';
import type { ModalContentProps } from './ModalContent';

/** Default accessibility label of a modal. */
export const defaultModalLabel = '弹窗';

export type ModalWindowProps = Omit<ModalProps, 'visible' | 'onRequestClose' | 'children'> & ModalContentProps;
