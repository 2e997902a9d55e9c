import { dataOf, errorBySuccess, type ResponseEnvelope, useHttpClient, useRecordList } from '@pelloq/http';
import { Toast } from '@pelloq/ui-kit/toast';
import { useUserInfo } from '../../session';

const user = '/ifs/ostrel/app/client/v1/user';

export type Member = {
  id: number | string;
  loginName?: string;
  name?: string;
  mobile?: string;
  /** 1 for who has proved to be the person of an ID card. */
  idIsVerified?: number;
  /** 1 for an account that can be used. */
  status?: number;
};

export type InvitedMember = {
  userId: number | string;
  loginName?: string;
  mobile?: string;
  createTime?: string | number;
};

export type InvitedRegisterInfo = { invitedLink?: string; userName?: string; orgName?: string };

/** The accounts of the user's own organisation. */
export function useMembers() {
  const { orgCode } = useUserInfo().user;
  return useRecordList<Member>({
    name: 'ucenter',
    url: `${user}/page`,
    paramOf: () => ({ currentOrgCode: orgCode }),
    // A refusal may come with the members that are known nevertheless.
    translateRespError: answer => (answer.data?.data?.records?.length ? undefined : errorBySuccess(answer)),
    onSuccess: ({ success, message }) => success || Toast.fail(message),
  });
}

/** The user's invitation, and who has registered through it. */
export function useInvitation() {
  const request = useHttpClient<ResponseEnvelope<InvitedRegisterInfo>>({
    name: 'ucenter',
    url: `${user}/getInvitedRoleRegisterInfo`,
  });
  const { pager } = useRecordList<InvitedMember>({ name: 'ucenter', url: `${user}/pageInvitedRolePage` });

  return { getInfo: async () => dataOf((await request()).data), pager };
}
