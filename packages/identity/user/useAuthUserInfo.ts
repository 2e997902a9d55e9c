import { type UserInfo, useApplicationContext } from '@pelloq/application';
import { errorBySuccess, type ResponseEnvelope, useHttpQuery } from '@pelloq/http';
import { AppURL } from '../paths';

/** Data about the user from the identity service. */
export type UserIdentityInfo = {
  /** Type of the user's ID document. 0 is the national ID card, the only type that allows a face check. */
  idCardType?: number;
  idMobile?: string;
  /** Phone number registered with the user's bank card. */
  bankPhone?: string;
};

/**
 * Returns the signed-in user, including the identity data after it has loaded. If that fails, returns only the user.
 */
export function useAuthUserInfo() {
  const { userInfo } = useApplicationContext();
  const identityQuery = useHttpQuery<ResponseEnvelope<UserIdentityInfo>>({
    name: 'agw',
    url: AppURL.AUTH.AUTHINFO,
    translateRespError: errorBySuccess,
  });

  return { userInfo: { ...userInfo, ...identityQuery.data?.data } as UserInfo & UserIdentityInfo, identityQuery };
}
