import type { ReactNode } from 'react';
import { BackKey } from '../overlay/BackKey';
import { OverlayHost } from '../overlay/OverlayHost';
import { useHeldPresses } from '../presses';

export type WindowContentProps = {
  /** False while the window is on its way out: nothing new opens in it, and the back key does nothing more. */
  active?: boolean;
  onBackPress?: () => void;
  children?: ReactNode;
};

/** What every window holds: it lies above all that the app's root draws, so it shows toasts and dialogs itself. */
export function WindowContent({ active = true, onBackPress, children }: WindowContentProps) {
  useHeldPresses(active);

  return (
    <>
      <BackKey onPress={active ? onBackPress : undefined} />
      {children}
      {active && <OverlayHost inWindow />}
    </>
  );
}
