/** A status of records, with how many of them have it where that is known. */
export type Status<Value = string> = { value: Value; label: string; count?: number };

export const statusText = ({ label, count }: Status<unknown>) => (count ? `${label}(${count})` : label);

/** The statuses with a tab of their own, and all others. */
export const splitStatuses = <Any>(statuses: Any[], hasTab: (status: Any) => boolean) => ({
  tabs: statuses.filter(hasTab),
  others: statuses.filter(status => !hasTab(status)),
});
