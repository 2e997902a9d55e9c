import { useLastDefinedValue } from '@pelloq/hooks';
import type { ApprovalListSearchType } from '../codes';
import { AppURL } from '../paths';
import { useParameterizedQuery } from '../requests';

export type AuditNodeOption = { auditNodeCode: string; auditNodeName: string };

/**
 * Loads the nodes by which the approval list can be filtered. They depend on the list's tab and are loaded only when
 * the filter panel is opened.
 */
export function useFindAuditNode(searchType: ApprovalListSearchType | undefined, visible: boolean) {
  const { data, ...query } = useParameterizedQuery<AuditNodeOption[]>(
    { url: AppURL.INSTANCE.FIND_AUDIT_NODE, method: 'POST' },
    visible && searchType ? { data: { searchType } } : undefined,
    { empty: [] },
  );
  // The query returns no data while the filter panel is closed. The last nodes are kept, so that they stay visible
  // during the closing animation.
  return { ...query, data: useLastDefinedValue(data) ?? [] };
}
