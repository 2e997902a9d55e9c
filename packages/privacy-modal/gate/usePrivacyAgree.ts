import { useKeyValue } from '@pelloq/platform/storage';

/** Whether the user has agreed: only the stored text "true" says so. */
export function usePrivacyAgree(storageKey: string) {
  const [agreed, setPrivacyAgree] = useKeyValue(storageKey, 'false');
  return { privacyAgree: agreed === 'true', setPrivacyAgree };
}
