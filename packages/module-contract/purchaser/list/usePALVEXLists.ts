/*
 * Provides the pagers of the purchaser's two contract lists, which differ in their URL and in that
 * only the full list can be filtered.
 */
import { getExplicitError, useRecordList } from '@pelloq/http';
import { AppURL } from '../../paths';
import type { PALVEXContractListItem } from '../records';

/**
 * Search fields of the full list. An undefined field means that it doesn't restrict the result.
 */
type ContractFilter = { purchaserStatus?: string; contractNameOrNo?: string };

export function usePALVEXContractPager() {
  const { pager, search } = useRecordList<PALVEXContractListItem, ContractFilter>({
    name: 'contract',
    url: AppURL.PURCHASER.LIST,
    onFocus: true,
    translateRespError: getExplicitError,
  });
  // The setters hide the service's field names from the views. They are new functions on every
  // render, so they don't suit effect dependencies.
  return {
    pager,
    setStatus: (purchaserStatus?: string) => search({ purchaserStatus }),
    // "  A-12 " searches for "A-12", while a blank text becomes undefined and clears the keyword.
    setKeyword: (text: string) => search({ contractNameOrNo: text.trim() || undefined }),
  };
}

/** Loads the contracts for which the user still has to confirm the briefing on the terms ("disclosure"). */
export const usePALVEXPresentationPager = () =>
  useRecordList<PALVEXContractListItem>({
    name: 'contract',
    url: AppURL.PURCHASER.TODO_LIST,
    onFocus: true,
    translateRespError: getExplicitError,
  });
