import type { ReactNode } from 'react';

/** A place for a screen's own action sheet; the grid shows its own as long as none is given. */
export const ImageListPicker2ModalProvider = ({ children }: { children?: ReactNode }) => children;

export const useImageListPicker2ModalContext = () => ({});
