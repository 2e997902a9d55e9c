import { readToken, watchSignIn } from '@pelloq/http/session';
import { useHttpClient } from '@pelloq/http/useHttpClient';
import { jsonLike, KeyValueStorage, useKeyValue } from '@pelloq/platform/storage';
import { KEYS_AGREEMENT_AUTH_DATA, KEYS_AUTH_VISIBLE, KEYS_LEGAL_PERSON_AUTH_VISIBLE } from '../constants';
import { useUserInfo } from '../session/userInfo';

/** Who has to authorise the company's agreement, and whether that has happened. */
export type AuthAgreementData = {
  legalPersonName?: string;
  legalPersonLoginName?: string;
  legalPersonPhone?: string;
  legalPersonAuth?: boolean | number;
};

export const readAgreement = jsonLike<AuthAgreementData>({
  legalPersonName: '',
  legalPersonLoginName: '',
  legalPersonPhone: '',
});

type Answer<Data> = { success?: boolean; data?: Data };

const shown = '1';
const hidden = '2';

export function useAuthAgreement() {
  const [checkAuthData = null] = useKeyValue(KEYS_AGREEMENT_AUTH_DATA, 'null', readAgreement);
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
    if (!readToken()) return undefined;
    const isSameSignIn = watchSignIn();
    const answer = await getAgreement({ params: { companyId } }).then(
      ({ data }) => data,
      () => undefined,
    );
    if (answer?.success !== true || !isSameSignIn()) return undefined;
    KeyValueStorage.setItem(KEYS_AGREEMENT_AUTH_DATA, JSON.stringify(answer.data ?? null));
    return answer.data;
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
