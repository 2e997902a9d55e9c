import { useEmitter } from '@pelloq/ui-kit/emitter';

const ORDER_DATA_REFRESH = 'ORDER_DATA_REFRESH';

/**
 * Emits an event after orders have changed. Other apps that use this package listen for it to reload their own screens.
 */
export function useOrderRefresh() {
  const { emit } = useEmitter(ORDER_DATA_REFRESH);
  return { emitOrderRefresh: () => emit() };
}
