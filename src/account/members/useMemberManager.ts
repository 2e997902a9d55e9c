import {
  getDataOrThrow,
  getErrorUnlessSuccess,
  getFailureOrNoDataError,
  getRecordPagingOptions,
  type PageData,
  type ResponseEnvelope,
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
  /** 1 if the member's identity has been verified by ID card. */
  idIsVerified?: number;
  /** 1 if the account is enabled. */
  status?: number;
};

export type InvitedMember = {
  userId: number | string;
  loginName?: string;
  mobile?: string;
  createTime?: string | number;
};

export type InvitedRegisterInfo = { invitedLink?: string; userName?: string; orgName?: string };

/** Some error responses still contain rows. */
const hasRows = (response: AxiosResponse<ResponseEnvelope<Partial<PageData<unknown>>>>) =>
  Boolean(response.data?.data?.records?.length);

/** Paged list of the user accounts in the user's own organisation. */
export function useOrganizationMembers() {
  const { orgCode } = useUserInfo().user;
  return useRecordList<Member>({
    name: 'ucenter',
    url: `${user}/page`,
    getParam: () => ({ currentOrgCode: orgCode }),
    translateRespError(response) {
      const error = getErrorUnlessSuccess(response);
      // Without rows, the list itself shows the error. Otherwise a toast shows it and the rows stay.
      if (!hasRows(response)) return error;
      Toast.fail(error?.message);
    },
  });
}

/** The user's invitation link, and a paged list of the people who have registered through it. */
export function useInvitedMembersAndLink() {
  const request = useHttpClient<ResponseEnvelope<InvitedRegisterInfo>>({
    name: 'ucenter',
    url: `${user}/getInvitedRoleRegisterInfo`,
  });
  const [serviceMessage, setServiceMessage] = useState<string>();
  const pager = useQueryPaging<InvitedMember>(
    { name: 'ucenter', url: `${user}/pageInvitedRolePage`, method: 'POST' },
    {
      ...getRecordPagingOptions<InvitedMember>(),
      translateRespError: response => (hasRows(response) ? undefined : getFailureOrNoDataError(response)),
      onSuccess: ({ success, message }) => setServiceMessage(success === false ? message : undefined),
    },
  );

  return {
    getInfo: async () => getDataOrThrow((await request()).data),
    pager,
    /** Error message that the service has sent along with the rows. Shown above the list. */
    serviceMessage,
  };
}
