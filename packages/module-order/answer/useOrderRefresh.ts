import { useEmitter } from '@pelloq/ui-kit/emitter';

const ORDER_DATA_REFRESH = 'ORDER_DATA_REFRESH';

/** Whatever shows orders loads them anew when one of them has changed. */
export function useOrderRefresh({ callBack }: { callBack?: () => void } = {}) {
  const { emit } = useEmitter(ORDER_DATA_REFRESH, callBack);
  return { emitOrderRefresh: () => emit() };
}
