import type { ReactNode } from 'react';

/** Does nothing. Other apps still import it, but `ImageListPicker2` shows its own action sheet. */
export const ImageListPicker2ModalProvider = ({ children }: { children?: ReactNode }) => children;

export const useImageListPicker2ModalContext = () => ({});
