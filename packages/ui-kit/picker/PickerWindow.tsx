import { Modal, type ModalProps } from '../modal';

type PickerWindowProps = Pick<ModalProps, 'visible' | 'onRequestClose' | 'children'> & { title?: string };

/** Most pickers stand without a title, but a screen reader needs something to call the window. */
export const PickerWindow = ({ title, ...modal }: PickerWindowProps) => (
  <Modal aria-label={title || '请选择'} {...modal} />
);
