import { getDataOrThrow } from '@pelloq/http';
import { useQueryOnMount } from '@pelloq/http/useQueryOnMount';
import { AppURL } from '../../paths';
import { useHttpClientWrap } from '../../requests';

type RemindUserResponse = {
  remindUserId: string;
  remindUserName: string;
  roleName?: string;
  organizationName?: string;
  position?: string;
  /** Milliseconds until this approver can be reminded again. */
  remainingTime?: number | string;
};

export type ApprovalRemindUser = Omit<RemindUserResponse, 'remainingTime'> & {
  /** Time at which this approver can be reminded again. Undefined if that is possible now. */
  restsUntil?: number;
};

/** Loads the approvers whose decision is pending. */
export function useRemindUsers(processInstanceId: string) {
  const request = useHttpClientWrap<RemindUserResponse[]>({ url: AppURL.INSTANCE.REMIND });
  return useQueryOnMount(async (): Promise<ApprovalRemindUser[]> => {
    const { data } = await request({ params: { processInstanceId } });
    const users = getDataOrThrow(data, '系统错误') ?? [];
    return users.map(({ remainingTime, ...user }) => {
      const rest = Number(remainingTime) || 0;
      return { ...user, restsUntil: rest > 0 ? Date.now() + rest : undefined };
    });
  }, {});
}
