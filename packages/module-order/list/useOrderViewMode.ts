import { useState } from 'react';

export type OrderViewMode = 'order_pelloq' | 'order_qintara';

export const naviTabs: { title: string; value: OrderViewMode }[] = [
  { title: 'Pelloq订单', value: 'order_pelloq' },
  { title: 'Qintara订单', value: 'order_qintara' },
];

/** Keeps the selected order source (Pelloq or Qintara) and the search text of the order list. */
export function useOrderViewMode() {
  const [view, setView] = useState({ mode: naviTabs[0].value, listKey: 0 });
  const [searchValue, setSearchValue] = useState('');
  const [keywords, setKeywords] = useState('');

  /** Selects an order source and clears the search. Selecting the current source again resets its list. */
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
