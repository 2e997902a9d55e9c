import { useRecordList } from '@pelloq/http';
import { messageOf } from '@pelloq/http/core';
import { Toast } from '@pelloq/ui-kit/toast';
import { AppURL } from '../paths';
import type { ApprovalMember } from '../records';

type MemberFilter = { orgCode?: string; keyword: string; roleId?: string };

/** People of an organisation, or those of them who have a role. */
export const useApprovalMemberPaging = (roleId?: string) =>
  useRecordList<ApprovalMember, MemberFilter>({
    name: 'audit',
    url: roleId ? AppURL.ACCOUNT.USERS_OF_ROLE : AppURL.ACCOUNT.USERS_OF_ORGANIZATION,
    filter: { keyword: '', roleId },
    // The list itself looks as when nobody was found.
    onError: failure => Toast.fail(messageOf(failure)),
  });
