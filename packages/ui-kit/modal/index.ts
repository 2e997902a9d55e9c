// Other apps know `Modal` as `OldModal` too.
export { Modal, Modal as OldModal, ModalPosition, type ModalProps } from './Modal';
export { ModalWindow } from './ModalWindow';
export type { ModalWindowProps } from './modalWindowProps';
export { SheetWindow, type SheetWindowProps } from './SheetWindow';
