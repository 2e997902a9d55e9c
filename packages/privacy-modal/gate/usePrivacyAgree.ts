import { useKeyValue } from '@pelloq/platform/storage';

/**
 * Reads and stores whether the user has agreed to the privacy policy. Only the stored string "true" counts as consent.
 */
export function usePrivacyAgree(storageKey: string) {
  const [agreed, setPrivacyAgree] = useKeyValue(storageKey, 'false');
  return { privacyAgree: agreed === 'true', setPrivacyAgree };
}
