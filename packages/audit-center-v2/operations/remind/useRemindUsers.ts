import { dataOf } from '@pelloq/http';
import { useSelfRunningQuery } from '@pelloq/http/useSelfRunningQuery';
import { AppURL } from '../../paths';
import { useHttpClientWrap } from '../../requests';

type Answer = {
  remindUserId: string;
  remindUserName: string;
  roleName?: string;
  organizationName?: string;
  position?: string;
  /** Milliseconds until this approver can be urged again. */
  remainingTime?: number | string;
};

export type ApprovalRemindUser = Omit<Answer, 'remainingTime'> & {
  /** When this approver can be urged again; missing for those who can be now. */
  restsUntil?: number;
};

/** The approvers that an instance waits for. */
export function useRemindUsers(processInstanceId: string) {
  const read = useHttpClientWrap<Answer[]>({ url: AppURL.INSTANCE.REMIND });
  return useSelfRunningQuery(async (): Promise<ApprovalRemindUser[]> => {
    const { data } = await read({ params: { processInstanceId } });
    const users = dataOf(data, '系统错误') ?? [];
    return users.map(({ remainingTime, ...user }) => {
      const rest = Number(remainingTime) || 0;
      return { ...user, restsUntil: rest > 0 ? Date.now() + rest : undefined };
    });
  }, {});
}
