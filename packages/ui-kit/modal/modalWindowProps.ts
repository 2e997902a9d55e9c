import type { ModalProps } from 'react-native';
import type { WindowContentProps } from './WindowContent';

export type ModalWindowProps = Omit<ModalProps, 'visible' | 'onRequestClose' | 'children'> & WindowContentProps;
