import { CONTRACT_DATA_REFRESH } from '@pelloq/application/events';
import { useEmitter } from '@pelloq/ui-kit/emitter';

/** Tells all screens that contracts have changed, and hears of it. */
export function useContractRefresh({ callBack }: { callBack?: () => void } = {}) {
  const { emit } = useEmitter(CONTRACT_DATA_REFRESH, callBack && (() => callBack()));
  return { emitContractRefresh: emit };
}
