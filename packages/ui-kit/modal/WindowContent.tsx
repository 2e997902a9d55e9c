import type { ReactNode } from 'react';
import { BackKey } from '../overlay/BackKey';
import { OverlayHost } from '../overlay/OverlayHost';

export type WindowContentProps = {
  /** False while the modal is closing. It then opens no new overlays and ignores the back key. */
  active?: boolean;
  onBackPress?: () => void;
  children?: ReactNode;
};

/**
 * Content of every modal. A modal is above everything that the app's root renders, so it has to show toasts and dialogs
 * itself.
 */
export function WindowContent({ active = true, onBackPress, children }: WindowContentProps) {
  return (
    <>
      <BackKey onPress={active ? onBackPress : undefined} />
      {children}
      {active && <OverlayHost inWindow />}
    </>
  );
}
