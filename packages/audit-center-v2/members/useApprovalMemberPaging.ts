import { getExplicitError, useRecordList } from '@pelloq/http';
import { AppURL } from '../paths';
import type { ApprovalMember } from '../records';

type MemberFilter = { orgCode?: string; keyword: string; roleId?: string };

/** Loads the users of an organization, or only those with the given role. */
export const useApprovalMemberPaging = (roleId?: string) =>
  useRecordList<ApprovalMember, MemberFilter>({
    name: 'audit',
    url: roleId ? AppURL.ACCOUNT.USERS_OF_ROLE : AppURL.ACCOUNT.USERS_OF_ORGANIZATION,
    filter: { keyword: '', roleId },
    translateRespError: getExplicitError,
  });
