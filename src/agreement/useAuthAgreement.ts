import { useHttpClient } from '@pelloq/http';
import { KeyValueStorage, useKeyValue } from '@pelloq/platform/storage';
import {
  KEYS_AGREEMENT_AUTH_DATA,
  KEYS_AUTH_VISIBLE,
  KEYS_LEGAL_PERSON_AUTH_VISIBLE,
  KEYS_USER_TOKEN,
} from '../constants';
import { useUserInfo } from '../session/userInfo';

/** Who has to authorise the company's agreement, and whether that has happened. */
export type AuthAgreementData = {
  legalPersonName?: string;
  legalPersonLoginName?: string;
  legalPersonPhone?: string;
  legalPersonAuth?: boolean | number;
};

type Answer<Data> = { success?: boolean; data?: Data };

const shown = '1';
const hidden = '2';

export function useAuthAgreement() {
  const [checkAuthData = null] = useKeyValue<AuthAgreementData | null>(KEYS_AGREEMENT_AUTH_DATA, 'null', JSON.parse);
  const [authVisible, storeAuthVisible] = useKeyValue(KEYS_AUTH_VISIBLE, '0');
  const [legalVisible, storeLegalVisible] = useKeyValue(KEYS_LEGAL_PERSON_AUTH_VISIBLE, '0');
  const { companyId } = useUserInfo().user;

  const getAgreement = useHttpClient<Answer<AuthAgreementData>>({
    name: 'ucenter',
    url: '/web/client/v1/user/principalMigrationGetAgreement',
    // Asked for while the dialog closes.
    option: { allowCancel: false },
  });
  const postConfirmation = useHttpClient<Answer<unknown>>({
    name: 'ucenter',
    url: '/web/client/v1/user/principalMigrationConfirmAgreement',
    method: 'POST',
    option: { allowCancel: false },
  });

  /** Renews the stored record; on any failure the old one stays. */
  async function checkAuth() {
    const token = KeyValueStorage.getItem(KEYS_USER_TOKEN);
    if (!token) return undefined;
    try {
      const { data: answer } = await getAgreement({ params: { companyId } });
      // Signing out has reset the record: it must not come back for whoever signs in next.
      if (answer.success !== true || KeyValueStorage.getItem(KEYS_USER_TOKEN) !== token) return undefined;
      KeyValueStorage.setItem(KEYS_AGREEMENT_AUTH_DATA, JSON.stringify(answer.data ?? null));
      return answer.data;
    } catch {
      return undefined;
    }
  }

  async function confirmAuth() {
    const { data: answer } = await postConfirmation();
    return answer.success === true ? answer.data : undefined;
  }

  return {
    checkAuthData,
    authModalVisible: authVisible === shown,
    /** The migration agreement has been dealt with, as opposed to never asked for. */
    authModalHidden: authVisible === hidden,
    setAuthModalVisible: (visible: boolean) => storeAuthVisible(visible ? shown : hidden),
    legalModalVisible: legalVisible === shown,
    setLegalModalVisible: (visible: boolean) => storeLegalVisible(visible ? shown : hidden),
    checkAuth,
    confirmAuth,
  };
}
