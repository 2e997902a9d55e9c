/*
 * Returns a `show` that does nothing and a `renderModal` that renders nothing.
 */
import type { ReactNode } from 'react';

type SheetOptions = { processInstanceId: string; taskId: string; isAgree: boolean; onComplete: () => void };

export function useAgreeSheet(_: SheetOptions) {
  return { show: () => {}, renderModal: (): ReactNode => null };
}
