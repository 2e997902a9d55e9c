/*
 * Checks which notice `AgreementNoticeModal` shows for the stored flags and the remote
 * configuration. Each case fills the storage, renders the component, and then looks for a heading
 * or for the absence of a dialog.
 */
import { createTestNetwork } from '@pelloq/http/testing';
import { KeyValueStorage } from '@pelloq/platform/storage';
import { act, render, screen } from '@testing-library/react';
import { KEYS_AUTH_VISIBLE, KEYS_LEGAL_PERSON_AUTH_VISIBLE } from '../constants';
import { AgreementNoticeModal } from './AgreementNoticeModal';

const agreement = 'Pelloq网用户协议';
const notice = '温馨提示';

// The fifth and sixth cases differ only in `enabled`: with '2' and '1' stored, the legal person
// notice appears for 1 but not for 0. The fourth shows that the agreement appears even when
// `enabled` is 0.
test.each([
  { migration: undefined, legalPerson: undefined, enabled: 1, title: undefined },
  { migration: '0', legalPerson: '1', enabled: 1, title: undefined },
  { migration: '1', legalPerson: '1', enabled: 1, title: agreement },
  { migration: '1', legalPerson: '0', enabled: 0, title: agreement },
  { migration: '2', legalPerson: '1', enabled: 1, title: notice },
  { migration: '2', legalPerson: '1', enabled: 0, title: undefined },
  { migration: '2', legalPerson: '2', enabled: 1, title: undefined },
])('shows the right notice for %j', async ({ migration, legalPerson, enabled, title }) => {
  // Removes what the previous case stored, which could otherwise affect this one.
  for (const key of KeyValueStorage.getAllKeys()) KeyValueStorage.removeItem(key);
  if (migration) KeyValueStorage.setItem(KEYS_AUTH_VISIBLE, migration);
  if (legalPerson) KeyValueStorage.setItem(KEYS_LEGAL_PERSON_AUTH_VISIBLE, legalPerson);
  KeyValueStorage.setItem('kelbrin-common-config', JSON.stringify({ authAgreement: enabled }));

  await act(async () => {
    render(<AgreementNoticeModal />, createTestNetwork());
  });
  // Waits for the heading, because the notice is loaded lazily.
  if (title) await screen.findByRole('heading', { name: title });
  else expect(screen.queryByRole('dialog')).toBeNull();
});
