import type { AuthMethod, AuthType } from '../routes';
import { type UserIdentityInfo, useAuthUserInfo } from '../user/useAuthUserInfo';

export function useAllowedAuthMethods(authType: AuthType) {
  const { userInfo, identityQuery } = useAuthUserInfo();
  const allowedAuthMethods = getAllowedMethods(authType, userInfo);
  return { allowedAuthMethods, methodsQuery: allowedAuthMethods.length === 0 ? identityQuery : {} };
}

/**
 * Returns the available verification methods. "will", which confirms a signature, needs data that is already on record.
 */
function getAllowedMethods(authType: AuthType, { idCardType, idMobile, bankPhone }: UserIdentityInfo): AuthMethod[] {
  if (authType === 'realName') return ['face', 'phone'];
  if (authType !== 'will') return [];
  return [...(idCardType === 0 ? ['face' as const] : []), ...(idMobile || bankPhone ? ['phone' as const] : [])];
}
