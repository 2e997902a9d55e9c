import { ORDER_DATA_REFRESH } from '@pelloq/application/events';
import { useEmitter } from '@pelloq/ui-kit/emitter';

/** Whatever shows orders loads them anew when one of them has changed. */
export function useOrderRefresh({ callBack }: { callBack?: () => void } = {}) {
  const { emit } = useEmitter(ORDER_DATA_REFRESH, callBack);
  return { emitOrderRefresh: () => emit() };
}
