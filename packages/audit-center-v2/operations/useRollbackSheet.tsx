/*
 * Accepts the options of a rollback but uses none: `show` does nothing and `renderModal` returns
 * null.
 */
import type { ReactNode } from 'react';

type SheetOptions = {
  processInstanceId: string;
  taskId: string;
  rollbackModifyEnable?: boolean;
  /** Place of the node in progress. */
  currentLevel?: number;
  source?: number;
  onComplete: () => void;
};

export function useRollbackSheet(_: SheetOptions) {
  return { show: () => {}, renderModal: (): ReactNode => null };
}
