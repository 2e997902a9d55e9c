// Other apps also import `Modal` as `OldModal`.
export { Modal, Modal as OldModal, ModalPosition, type ModalProps } from './Modal';
export { ModalWindow } from './ModalWindow';
export type { ModalWindowProps } from './modalWindowProps';
export { SheetWindow, type SheetWindowProps } from './SheetWindow';
