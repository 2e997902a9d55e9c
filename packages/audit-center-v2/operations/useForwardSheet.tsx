/*
 * Neither opens nor renders anything: `show` is empty, `renderModal` returns null.
 */
import type { ReactNode } from 'react';

type SheetOptions = { processInstanceId: string; taskId: string; onComplete: () => void };

export function useForwardSheet(_: SheetOptions) {
  return { show: () => {}, renderModal: (): ReactNode => null };
}
