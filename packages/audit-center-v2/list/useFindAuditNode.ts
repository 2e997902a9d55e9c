import { useLastKnown } from '@pelloq/hooks';
import type { ApprovalListSearchType } from '../codes';
import { AppURL } from '../paths';
import { useAnswerTo } from '../requests';

export type AuditNodeOption = { auditNodeCode: string; auditNodeName: string };

/** Loads the approval nodes by which a tab's list can be filtered. Loads them only after the filter has been opened. */
export function useFindAuditNode(searchType: ApprovalListSearchType | undefined, visible: boolean) {
  const { data, ...query } = useAnswerTo<AuditNodeOption[]>(
    { url: AppURL.INSTANCE.FIND_AUDIT_NODE, method: 'POST' },
    visible && searchType ? { data: { searchType } } : undefined,
    { empty: [] },
  );
  // Keeps the nodes while the filter panel is closing.
  return { ...query, data: useLastKnown(data) ?? [] };
}
