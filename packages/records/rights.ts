import { getExplicitError, type ResponseEnvelope } from '@pelloq/http/envelope';
import { createSameSignInCheck } from '@pelloq/http/session';
import { useHttpClient } from '@pelloq/http/useHttpClient';
import { createTypeCheckingJsonParser, KeyValueStorage, useKeyValue } from '@pelloq/platform/storage';
import { useMasterDataCodes } from './settings';
import { createSharedDataHooks } from './shared-data';

export const KEYS_USSER_MENU = 'KEYS_USSER_MENU';
export const ORGANIZATION_MERRIDAN_CODE = 'ORGANIZATION_MERRIDAN_CODE';

export const menuRightsPath = '/ifs/ostrel/app/client/v1/resource/getUserReskeyList';
export const orgCodeRequestPath = '/api/quarn/v1/mobile/home/getMerridanOrgCode';

/** Provides the user's menu rights and organisation code from the storage, and functions that reload them. */
export function useUserMenus() {
  const [menus] = useKeyValue(KEYS_USSER_MENU, '[]', createTypeCheckingJsonParser(['']));
  const [orgCode] = useKeyValue(ORGANIZATION_MERRIDAN_CODE, '');
  const requestMenus = useHttpClient<ResponseEnvelope<string[]>>({
    name: 'ucenter',
    url: menuRightsPath,
    option: { params: { appKey: 'base_account_center_merridan' }, allowCancel: false },
  });
  const requestOrgCode = useHttpClient<ResponseEnvelope<string>>({
    name: 'ostrelAgw',
    url: orgCodeRequestPath,
    option: { allowCancel: false },
  });

  const setMenus = (value: unknown) => KeyValueStorage.setItem(KEYS_USSER_MENU, JSON.stringify(value));

  return {
    menus: menus ?? [],
    orgCode,
    setMenus,
    clearMenus: () => KeyValueStorage.removeItem(KEYS_USSER_MENU),
    getMenus: async () => {
      const { data, error } = await load(requestMenus, '获取权限失败');
      if (!data && error) throw new Error(error.message || '获取权限失败');
      setMenus(data ?? []);
      return '获取权限成功';
    },
    getOrgCode: async () => {
      const { data, error } = await load(requestOrgCode, '获取组织失败');
      // An error response isn't treated as a failure, because the service may return one for users without an
      // organisation.
      const previous = error && KeyValueStorage.getItem(ORGANIZATION_MERRIDAN_CODE);
      KeyValueStorage.setItem(ORGANIZATION_MERRIDAN_CODE, data ?? previous ?? '');
      return '获取组织成功';
    },
  };
}

export const userMenuRights = createSharedDataHooks<string[]>(() => {
  const [value] = useKeyValue(KEYS_USSER_MENU, undefined, createTypeCheckingJsonParser(['']));
  return { value, load: useUserMenus().getMenus };
}, []);

/** Code of the user's organisation, or an empty string for users without one. */
export const userOrgCode = createSharedDataHooks(() => {
  const [value] = useKeyValue(ORGANIZATION_MERRIDAN_CODE);
  return { value, load: useUserMenus().getOrgCode };
}, '');

/**
 * Returns the code of the organisation whose tenders are shown: the user's own organisation, or else that of the
 * company that runs the app.
 */
export function useUserOrgCodeOrDefault() {
  const { data: orgCode } = userOrgCode.useQuery();
  const { orgMerridanCode = '' } = useMasterDataCodes();
  return orgCode || orgMerridanCode;
}

async function load<Data>(request: () => Promise<{ data: ResponseEnvelope<Data> }>, errorMessage: string) {
  const isSameSignIn = createSameSignInCheck();
  const { data: body } = await request();
  if (!body || !isSameSignIn()) throw new Error(errorMessage);
  return { data: body.data, error: getExplicitError({ data: body }) };
}
