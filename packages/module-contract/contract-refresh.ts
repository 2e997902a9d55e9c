import { useEmitter } from '@pelloq/ui-kit/emitter';

const CONTRACT_DATA_REFRESH = 'CONTRACT_DATA_REFRESH';

/** Emits an event that notifies the screens of other apps that contracts have changed. */
export function useContractRefresh() {
  const { emit } = useEmitter(CONTRACT_DATA_REFRESH);
  return { emitContractRefresh: () => emit() };
}
