import { useEmitter } from '@pelloq/ui-kit/emitter';

const CONTRACT_DATA_REFRESH = 'CONTRACT_DATA_REFRESH';

type ContractRefreshOptions = {
  /** The screen's own contract: it tells of this one, and the changes of others don't concern it. */
  sysNo?: string | number;
  callBack?: () => void;
};

/** Tells all screens that a contract has changed, and hears of it. */
export function useContractRefresh({ sysNo, callBack }: ContractRefreshOptions = {}) {
  const { emit } = useEmitter(CONTRACT_DATA_REFRESH, (changed: string | number | undefined = sysNo) => {
    // Commands write their numbers as text.
    if (sysNo === undefined || String(changed) === String(sysNo)) callBack?.();
  });
  return { emitContractRefresh: () => emit(sysNo) };
}
