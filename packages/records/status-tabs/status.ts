/** Status of records, such as "待确认" (to be confirmed). `count` is the number of records with this status, if known. */
export type Status<Value = string> = { value: Value; label: string; count?: number };

/** Formats a status with its count, such as "待确认(3)". */
export const formatStatusWithCount = ({ label, count }: Status<unknown>) => (count ? `${label}(${count})` : label);

/** Splits the statuses into those with their own tab and the others. */
export const splitTabAndOtherStatuses = <Any>(statuses: Any[], hasTab: (status: Any) => boolean) => ({
  tabs: statuses.filter(hasTab),
  others: statuses.filter(status => !hasTab(status)),
});
