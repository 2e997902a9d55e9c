import type { ReactNode } from 'react';
import { BackKeyHandler } from '../overlay/BackKeyHandler';
import { OverlayHost } from '../overlay/OverlayHost';

export type ModalContentProps = {
  /** False while the modal is closing. It then opens no new overlays and ignores the back key. */
  active?: boolean;
  onBackPress?: () => void;
  children?: ReactNode;
};

/**
 * Content of every modal. A modal is above everything that the app's root renders, so it has to show toasts and dialogs
 * itself.
 */
export function ModalContent({ active = true, onBackPress, children }: ModalContentProps) {
  return (
    <>
      <BackKeyHandler onPress={active ? onBackPress : undefined} />
      {children}
      {active && <OverlayHost inWindow />}
    </>
  );
}
