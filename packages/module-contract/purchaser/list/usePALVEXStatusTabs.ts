import { splitTabAndOtherStatuses } from '@pelloq/records/status-tabs';
import { useState } from 'react';
import type { PALVEXStatusOption } from '../records';
import { usePALVEXStatusList } from '../usePALVEXStatusList';

const tabNames = ['编制中', '审批中', '审批未通过', '审批不通过'];

/** Returns the statuses that have a tab, and those that can be selected only in the filter. */
export function usePALVEXStatusTabs() {
  const { loading, statusList, refetch } = usePALVEXStatusList();
  const [selectedTab, setSelectedTab] = useState<PALVEXStatusOption>();
  const { tabs, others: filterTabBars } = splitTabAndOtherStatuses(statusList ?? [], ({ statusName }) =>
    tabNames.includes(statusName),
  );
  const defaultTabBars = statusList?.length ? [{ statusName: '全部' }, ...tabs] : [];
  const isSelected = ({ statusValue }: PALVEXStatusOption) => statusValue === selectedTab?.statusValue;

  return {
    loading,
    /** Reloads the statuses if they failed to load. */
    reloadMissing: () => void (statusList ?? refetch()),
    defaultTabBars,
    filterTabBars,
    selectedTab,
    setSelectedTab,
    /** Index of the selected tab, or -1 if the selected status has no tab. */
    activeIndex: selectedTab ? defaultTabBars.findIndex(isSelected) : 0,
    filterText: selectedTab && filterTabBars.find(isSelected)?.statusName,
  };
}
