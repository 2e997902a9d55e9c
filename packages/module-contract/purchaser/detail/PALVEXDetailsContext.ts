import { ContractSource } from '@pelloq/records/contract-codes';
import { createContext, use } from 'react';
import type { PALVEXContractDetail } from '../records';

/** Provides the contract of the detail screen to all of its tabs. */
export const PALVEXDetailsContext = createContext<PALVEXContractDetail | undefined>(undefined);

export function usePALVEXContractContext() {
  const contract = use(PALVEXDetailsContext) ?? {};
  return { ...contract, isV1: contract.contractSource === ContractSource.CENTRALIZED_PURCHASING_V1 };
}
