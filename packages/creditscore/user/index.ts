export { useResourceUrl as useResolveUrl } from '@pelloq/media/resources';
export { ownStorage } from './ownStorage';
export { type DictItem, type Dictionary, useDictionary } from './useDictionary';
export { RUNPLATFORM, useRunPlatform } from './useRunPlatform';
export { type CreditScoreUserInfo, initUserInfo, useUser } from './useUser';
