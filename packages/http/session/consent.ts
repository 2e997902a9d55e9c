/*
 * Only the stored text 'true' counts as agreement, a missing entry doesn't.
 */
import { KeyValueStorage } from '@pelloq/platform/storage';

export const KEY_PRIVACY_AGREE = 'KEY_PRIVACY_AGREE';

export function isPrivacyAgreed() {
  return KeyValueStorage.getItem(KEY_PRIVACY_AGREE) === 'true';
}
