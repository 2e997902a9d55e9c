/*
 * Exposes two stored consents as booleans. Only the exact text `true` counts as given, and
 * `firstInstall` stays true until the privacy terms are accepted.
 */
import { KEY_PRIVACY_AGREE } from '@pelloq/http/session';
import { useKeyValue } from '@pelloq/platform/storage';

const isTrue = (text: string) => text === 'true';

export function useFirstInstall() {
  const [privacyAgree, setPrivacyAgree] = useKeyValue(KEY_PRIVACY_AGREE, 'false', isTrue);
  const [guideRead, setGuideRead] = useKeyValue('KEY_GUIDE_READ', 'false', isTrue);

  return { firstInstall: !privacyAgree, privacyAgree, guideRead, setPrivacyAgree, setGuideRead };
}
