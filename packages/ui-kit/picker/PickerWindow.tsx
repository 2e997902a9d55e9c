import { Modal, type ModalProps } from '../modal';

type PickerWindowProps = Pick<ModalProps, 'visible' | 'onRequestClose' | 'children'> & { title?: string };

/** Modal with an accessibility label, even for pickers without a title. */
export const PickerWindow = ({ title, ...modal }: PickerWindowProps) => (
  <Modal aria-label={title || '请选择'} {...modal} />
);
