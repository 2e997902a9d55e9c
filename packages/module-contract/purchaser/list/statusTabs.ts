import type { PALVEXStatusOption } from '../records';

const ownTabs = ['编制中', '审批中', '审批未通过', '审批不通过'];

/** The statuses with a tab of their own, and those that only the filter offers. */
export function splitStatuses(statuses: PALVEXStatusOption[] = []) {
  const hasTab = ({ statusName }: PALVEXStatusOption) => ownTabs.includes(statusName);
  return {
    defaultTabBars: statuses.length > 0 ? [{ statusName: '全部' }, ...statuses.filter(hasTab)] : [],
    filterTabBars: statuses.filter(status => !hasTab(status)),
  };
}
