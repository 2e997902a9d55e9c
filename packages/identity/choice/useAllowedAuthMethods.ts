import type { AuthMethod, AuthType } from '../routes';
import { type UserIdentityInfo, useAuthUserInfo } from '../user/useAuthUserInfo';

export function useAllowedAuthMethods(authType: AuthType) {
  const { userInfo, identityQuery } = useAuthUserInfo();
  const allowedAuthMethods = allowedMethods(authType, userInfo);
  return { allowedAuthMethods, methodsQuery: allowedAuthMethods.length === 0 ? identityQuery : {} };
}

/** A will is confirmed with what is on record already. */
function allowedMethods(authType: AuthType, { idCardType, idMobile, bankPhone }: UserIdentityInfo): AuthMethod[] {
  if (authType === 'realName') return ['face', 'phone'];
  if (authType !== 'will') return [];
  return [...(idCardType === 0 ? ['face' as const] : []), ...(idMobile || bankPhone ? ['phone' as const] : [])];
}
