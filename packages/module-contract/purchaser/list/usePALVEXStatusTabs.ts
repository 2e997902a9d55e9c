import { splitStatuses } from '@pelloq/records/status-tabs';
import { useState } from 'react';
import type { PALVEXStatusOption } from '../records';
import { usePALVEXStatusList } from '../usePALVEXStatusList';

const ownTabs = ['编制中', '审批中', '审批未通过', '审批不通过'];

/** The statuses with a tab of their own, and those that only the filter offers. */
export function usePALVEXStatusTabs() {
  const { loading, statusList, refetch } = usePALVEXStatusList();
  const [selectedTab, setSelectedTab] = useState<PALVEXStatusOption>();
  const { tabs, others: filterTabBars } = splitStatuses(statusList ?? [], ({ statusName }) =>
    ownTabs.includes(statusName),
  );
  const defaultTabBars = statusList?.length ? [{ statusName: '全部' }, ...tabs] : [];
  const isSelected = ({ statusValue }: PALVEXStatusOption) => statusValue === selectedTab?.statusValue;

  return {
    loading,
    /** For tabs that failed to load. */
    reloadMissing: () => void (statusList ?? refetch()),
    defaultTabBars,
    filterTabBars,
    selectedTab,
    setSelectedTab,
    /** -1, which no tab has, for a status of the filter. */
    activeIndex: selectedTab ? defaultTabBars.findIndex(isSelected) : 0,
    filterText: selectedTab && filterTabBars.find(isSelected)?.statusName,
  };
}
