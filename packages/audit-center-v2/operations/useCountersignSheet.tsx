/*
 * Ignores its options: `show` does nothing and `renderModal` returns null.
 */
import type { ReactNode } from 'react';

type SheetOptions = { processInstanceId: string; taskId: string; orSign: boolean; onComplete: () => void };

export function useCountersignSheet(_: SheetOptions) {
  return { show: () => {}, renderModal: (): ReactNode => null };
}
