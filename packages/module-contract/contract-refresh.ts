import { useEmitter } from '@pelloq/ui-kit/emitter';

const CONTRACT_DATA_REFRESH = 'CONTRACT_DATA_REFRESH';

/** Tells all screens that contracts have changed, and hears of it. */
export function useContractRefresh({ callBack }: { callBack?: () => void } = {}) {
  const { emit } = useEmitter(CONTRACT_DATA_REFRESH, callBack && (() => callBack()));
  return { emitContractRefresh: emit };
}
