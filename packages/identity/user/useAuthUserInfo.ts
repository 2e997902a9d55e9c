import { type UserInfo, useApplicationContext } from '@pelloq/application';
import { getErrorUnlessSuccess, type ResponseEnvelope, useHttpQuery } from '@pelloq/http';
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
 * Returns the signed-in user with their data from the identity service. The identity data is missing while it is
 * loading, and if loading it fails.
 */
export function useAuthUserInfo() {
  const { userInfo } = useApplicationContext();
  const identityQuery = useHttpQuery<ResponseEnvelope<UserIdentityInfo>>({
    name: 'agw',
    url: AppURL.AUTH.AUTHINFO,
    translateRespError: getErrorUnlessSuccess,
  });

  return { userInfo: { ...userInfo, ...identityQuery.data?.data } as UserInfo & UserIdentityInfo, identityQuery };
}
