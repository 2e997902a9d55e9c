export { type DictItem, type Dictionary, useDictionary } from './useDictionary';
export { useResolveUrl } from './useResolveUrl';
export { RUNPLATFORM, useRunPlatform } from './useRunPlatform';
export { type CreditScoreUserInfo, initUserInfo, useUser } from './useUser';
