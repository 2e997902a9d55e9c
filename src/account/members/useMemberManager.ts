import {
  dataOf,
  errorBySuccess,
  errorWithoutData,
  type PageData,
  type ResponseEnvelope,
  recordPages,
  useHttpClient,
  useQueryPaging,
  useRecordList,
} from '@pelloq/http';
import { Toast } from '@pelloq/ui-kit/toast';
import type { AxiosResponse } from 'axios';
import { useState } from 'react';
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

/** A refusal may come with the rows that are known nevertheless. */
const hasRows = (answer: AxiosResponse<ResponseEnvelope<Partial<PageData<unknown>>>>) =>
  Boolean(answer.data?.data?.records?.length);

/** The accounts of the user's own organisation. */
export function useMembers() {
  const { orgCode } = useUserInfo().user;
  return useRecordList<Member>({
    name: 'ucenter',
    url: `${user}/page`,
    paramOf: () => ({ currentOrgCode: orgCode }),
    translateRespError(answer) {
      const refusal = errorBySuccess(answer);
      // Without rows the list tells it.
      if (!hasRows(answer)) return refusal;
      Toast.fail(refusal?.message);
    },
  });
}

/** The user's invitation, and who has registered through it. */
export function useInvitation() {
  const request = useHttpClient<ResponseEnvelope<InvitedRegisterInfo>>({
    name: 'ucenter',
    url: `${user}/getInvitedRoleRegisterInfo`,
  });
  const [refusal, setRefusal] = useState<string>();
  const pager = useQueryPaging<InvitedMember>(
    { name: 'ucenter', url: `${user}/pageInvitedRolePage`, method: 'POST' },
    {
      ...recordPages<InvitedMember>(),
      translateRespError: answer => (hasRows(answer) ? undefined : errorWithoutData(answer)),
      onSuccess: ({ success, message }) => setRefusal(success === false ? message : undefined),
    },
  );

  return {
    getInfo: async () => dataOf((await request()).data),
    pager,
    /** What the service says to the rows that it gives all the same. */
    refusal,
  };
}
