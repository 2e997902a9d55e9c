import { useEmitter } from '@pelloq/ui-kit/emitter';

const CONTRACT_DATA_REFRESH = 'CONTRACT_DATA_REFRESH';

/**
 * Emits an event after contracts have changed. Other apps that use this package listen for it to reload their own
 * screens.
 */
export function useContractRefresh() {
  const { emit } = useEmitter(CONTRACT_DATA_REFRESH);
  return { emitContractRefresh: () => emit() };
}
