import { useEmitter } from '@pelloq/ui-kit/emitter';

const ORDER_DATA_REFRESH = 'ORDER_DATA_REFRESH';

/** Emits an event that notifies the screens of other apps that orders have changed. */
export function useOrderRefresh() {
  const { emit } = useEmitter(ORDER_DATA_REFRESH);
  return { emitOrderRefresh: () => emit() };
}
