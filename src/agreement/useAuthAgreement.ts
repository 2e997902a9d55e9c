import { createSameSignInCheck, readToken } from '@pelloq/http/session';
import { useHttpClient } from '@pelloq/http/useHttpClient';
import { createTypeCheckingJsonParser, KeyValueStorage, useKeyValue } from '@pelloq/platform/storage';
import { KEYS_AGREEMENT_AUTH_DATA, KEYS_AUTH_VISIBLE, KEYS_LEGAL_PERSON_AUTH_VISIBLE } from '../constants';
import { useUserInfo } from '../session/userInfo';

/** The company's legal person, who has to accept the agreement, and whether they have done so. */
export type AuthAgreementData = {
  legalPersonName?: string;
  legalPersonLoginName?: string;
  legalPersonPhone?: string;
  legalPersonAuth?: boolean | number;
};

export const parseLegalPersonAgreement = createTypeCheckingJsonParser<AuthAgreementData>({
  legalPersonName: '',
  legalPersonLoginName: '',
  legalPersonPhone: '',
});

type ResponseBody<Data> = { success?: boolean; data?: Data };

const shown = '1';
const hidden = '2';

export function useAuthAgreement() {
  const [checkAuthData = null] = useKeyValue(KEYS_AGREEMENT_AUTH_DATA, 'null', parseLegalPersonAgreement);
  const [authVisible, storeAuthVisible] = useKeyValue(KEYS_AUTH_VISIBLE, '0');
  const [legalVisible, storeLegalVisible] = useKeyValue(KEYS_LEGAL_PERSON_AUTH_VISIBLE, '0');
  const { companyId } = useUserInfo().user;

  const getAgreement = useHttpClient<ResponseBody<AuthAgreementData>>({
    name: 'ucenter',
    url: '/web/client/v1/user/principalMigrationGetAgreement',
    // Completes the request even if the dialog that has sent it closes.
    option: { allowCancel: false },
  });
  const postConfirmation = useHttpClient<ResponseBody<unknown>>({
    name: 'ucenter',
    url: '/web/client/v1/user/principalMigrationConfirmAgreement',
    method: 'POST',
    option: { allowCancel: false },
  });

  /** Reloads the stored agreement data. Keeps the old data if the request fails. */
  async function checkAuth() {
    if (!readToken()) return undefined;
    const isSameSignIn = createSameSignInCheck();
    const body = await getAgreement({ params: { companyId } }).then(
      ({ data }) => data,
      () => undefined,
    );
    if (body?.success !== true || !isSameSignIn()) return undefined;
    KeyValueStorage.setItem(KEYS_AGREEMENT_AUTH_DATA, JSON.stringify(body.data ?? null));
    return body.data;
  }

  async function confirmAuth() {
    const { data: body } = await postConfirmation();
    return body.success === true ? body.data : undefined;
  }

  return {
    checkAuthData,
    authModalVisible: authVisible === shown,
    /** Whether the dialog with the new user agreement has been shown and closed. False if it was never shown. */
    authModalHidden: authVisible === hidden,
    setAuthModalVisible: (visible: boolean) => storeAuthVisible(visible ? shown : hidden),
    legalModalVisible: legalVisible === shown,
    setLegalModalVisible: (visible: boolean) => storeLegalVisible(visible ? shown : hidden),
    checkAuth,
    confirmAuth,
  };
}
