/*
 * Has the selector's shape, but `show` ignores its callbacks and nothing renders.
 */
import type { ReactNode } from 'react';

type Callbacks = { onSelect: (userIds: string[]) => void };

export function useRemindSelector(_processInstanceId: string) {
  return { show: (_: Callbacks) => {}, renderModal: (): ReactNode => null };
}
