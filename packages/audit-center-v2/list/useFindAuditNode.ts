import { useLastKnown } from '@pelloq/hooks';
import type { ApprovalListSearchType } from '../codes';
import { AppURL } from '../paths';
import { useAnswerTo } from '../requests';

export type AuditNodeOption = { auditNodeCode: string; auditNodeName: string };

/** The approval nodes that a tab's instances can be filtered by; asked for once they are to be seen. */
export function useFindAuditNode(searchType: ApprovalListSearchType | undefined, visible: boolean) {
  const { data, ...query } = useAnswerTo<AuditNodeOption[]>(
    { url: AppURL.INSTANCE.FIND_AUDIT_NODE, method: 'POST' },
    visible && searchType ? { data: { searchType } } : undefined,
    { empty: [] },
  );
  // They stay until the panel has gone.
  return { ...query, data: useLastKnown(data) ?? [] };
}
