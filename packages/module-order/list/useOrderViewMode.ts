import { useState } from 'react';

export type OrderViewMode = 'order_pelloq' | 'order_qintara';

export const naviTabs: { title: string; value: OrderViewMode }[] = [
  { title: 'Pelloq订单', value: 'order_pelloq' },
  { title: 'Qintara订单', value: 'order_qintara' },
];

/** Stores which orders the order list shows (from Pelloq or from Qintara) and the search text. */
export function useOrderViewMode() {
  const [view, setView] = useState({ mode: naviTabs[0].value, listKey: 0 });
  const [searchValue, setSearchValue] = useState('');
  const [keywords, setKeywords] = useState('');

  /**
   * Switches between Pelloq and Qintara orders and clears the search. Selecting the current tab again resets its list.
   */
  function setPreViewMode(mode: OrderViewMode) {
    setView({ mode, listKey: view.listKey + 1 });
    setSearchValue('');
    setKeywords('');
  }

  return {
    preViewMode: view.mode,
    listKey: view.listKey,
    setPreViewMode,
    /** Current text of the search field. */
    searchValue,
    setSearchValue,
    /** Text of the last submitted search. */
    keywords,
    setKeywords,
  };
}
