import { KeyValueStorage } from '@pelloq/platform/storage';
import { parseLegalPersonAgreement } from '../agreement/useAuthAgreement';
import { getStoredRemoteConfig } from '../config';
import { KEYS_AGREEMENT_AUTH_DATA, KEYS_LEGAL_PERSON_AUTH_VISIBLE } from '../constants';

/**
 * Returns a function to call on each forward navigation. It shows a notice as long as the company's legal person hasn't
 * accepted the new agreement. The setting that enables the notice is read only once, at startup.
 */
export function createLegalPersonNoticeTrigger() {
  const enabled = getStoredRemoteConfig()?.authAgreement === 1;

  return () => {
    if (enabled && awaitsLegalPerson()) KeyValueStorage.setItem(KEYS_LEGAL_PERSON_AUTH_VISIBLE, '1');
  };
}

function awaitsLegalPerson() {
  const record = parseLegalPersonAgreement(KeyValueStorage.getItem(KEYS_AGREEMENT_AUTH_DATA));
  return record !== undefined && !record.legalPersonAuth;
}
