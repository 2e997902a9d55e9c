/*
 * `show` has no effect here, and `renderModal` returns null.
 */
import type { ReactNode } from 'react';

type SheetOptions = { processInstanceId: string; onComplete: () => void };

export function useCarbonCopySheet(_: SheetOptions) {
  return { show: () => {}, renderModal: (): ReactNode => null };
}
