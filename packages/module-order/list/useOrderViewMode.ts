import { useState } from 'react';

export type OrderViewMode = 'order_pelloq' | 'order_qintara';

export const naviTabs: { title: string; value: OrderViewMode }[] = [
  { title: 'Pelloq订单', value: 'order_pelloq' },
  { title: 'Qintara订单', value: 'order_qintara' },
];

/** Where the orders shown come from, and what is searched for among them. */
export function useOrderViewMode() {
  const [view, setView] = useState({ mode: naviTabs[0].value, visit: 0 });
  const [searchValue, setSearchValue] = useState('');
  const [keywords, setKeywords] = useState('');

  /** Each visit starts afresh, also one to the source that is shown already. */
  function setPreViewMode(mode: OrderViewMode) {
    setView({ mode, visit: view.visit + 1 });
    setSearchValue('');
    setKeywords('');
  }

  return {
    preViewMode: view.mode,
    visit: view.visit,
    setPreViewMode,
    /** The text in the search field. */
    searchValue,
    setSearchValue,
    /** The text that was submitted. */
    keywords,
    setKeywords,
  };
}
