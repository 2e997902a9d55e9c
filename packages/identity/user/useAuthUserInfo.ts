import { type UserInfo, useApplicationContext } from '@pelloq/application';
import { errorBySuccess, type ResponseEnvelope, useHttpQuery } from '@pelloq/http';
import { AppURL } from '../paths';

/** What the identity service knows of the user. */
export type UserIdentityInfo = {
  /** 0 for the identity card, the only one that a face can be compared with. */
  idCardType?: number;
  idMobile?: string;
  /** The number that the user's bank card is registered with. */
  bankPhone?: string;
};

/** The signed-in user, with the identity record once it has come. A failure leaves the user as known. */
export function useAuthUserInfo() {
  const { userInfo } = useApplicationContext();
  const identityQuery = useHttpQuery<ResponseEnvelope<UserIdentityInfo>>({
    name: 'agw',
    url: AppURL.AUTH.AUTHINFO,
    translateRespError: errorBySuccess,
  });

  return { userInfo: { ...userInfo, ...identityQuery.data?.data } as UserInfo & UserIdentityInfo, identityQuery };
}
