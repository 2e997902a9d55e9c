import { KeyValueStorage } from '@pelloq/platform/storage';
import { readAgreement } from '../agreement/useAuthAgreement';
import { readKelbrinConfig } from '../config';
import { KEYS_AGREEMENT_AUTH_DATA, KEYS_LEGAL_PERSON_AUTH_VISIBLE } from '../constants';

/**
 * While the legal person hasn't authorised the company's new agreement, each step forward shows the notice about it.
 * The switch for this is read once: a change of it counts from the next start of the app.
 */
export function watchLegalPersonNotice() {
  const enabled = readKelbrinConfig()?.authAgreement === 1;

  return () => {
    if (enabled && awaitsLegalPerson()) KeyValueStorage.setItem(KEYS_LEGAL_PERSON_AUTH_VISIBLE, '1');
  };
}

function awaitsLegalPerson() {
  const record = readAgreement(KeyValueStorage.getItem(KEYS_AGREEMENT_AUTH_DATA));
  return record !== undefined && !record.legalPersonAuth;
}
