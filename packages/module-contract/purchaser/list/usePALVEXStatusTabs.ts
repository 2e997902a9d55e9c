import { useState } from 'react';
import type { PALVEXStatusOption } from '../records';
import { usePALVEXStatusList } from '../usePALVEXStatusList';
import { splitStatuses } from './statusTabs';

export function usePALVEXStatusTabs() {
  const { loading, statusList } = usePALVEXStatusList();
  const [selectedTab, setSelectedTab] = useState<PALVEXStatusOption>();
  const { defaultTabBars, filterTabBars } = splitStatuses(statusList);
  const isSelected = ({ statusValue }: PALVEXStatusOption) => statusValue === selectedTab?.statusValue;

  return {
    loading,
    defaultTabBars,
    filterTabBars,
    selectedTab,
    setSelectedTab,
    /** -1, which no tab has, for a status of the filter. */
    activeIndex: selectedTab ? defaultTabBars.findIndex(isSelected) : 0,
    filterText: selectedTab && filterTabBars.find(isSelected)?.statusName,
  };
}
