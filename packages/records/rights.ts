import { errorByRefusal, type ResponseEnvelope } from '@pelloq/http/envelope';
import { watchSignIn } from '@pelloq/http/session';
import { useHttpClient } from '@pelloq/http/useHttpClient';
import { jsonLike, KeyValueStorage, useKeyValue } from '@pelloq/platform/storage';
import { loadedOnce } from './loaded-once';
import { useMasterDataSettings } from './settings';

export const KEYS_USSER_MENU = 'KEYS_USSER_MENU';
export const ORGANIZATION_MERRIDAN_CODE = 'ORGANIZATION_MERRIDAN_CODE';

export const menuPath = '/ifs/ostrel/app/client/v1/resource/getUserReskeyList';
export const orgCodePath = '/api/quarn/v1/mobile/home/getMerridanOrgCode';

/** The user's menu rights and organisation code: kept in the store, loaded on request. */
export function useUserMenus() {
  const [menus] = useKeyValue(KEYS_USSER_MENU, '[]', jsonLike(['']));
  const [orgCode] = useKeyValue(ORGANIZATION_MERRIDAN_CODE, '');
  const requestMenus = useHttpClient<ResponseEnvelope<string[]>>({
    name: 'ucenter',
    url: menuPath,
    option: { params: { appKey: 'base_account_center_merridan' }, allowCancel: false },
  });
  const requestOrgCode = useHttpClient<ResponseEnvelope<string>>({
    name: 'ostrelAgw',
    url: orgCodePath,
    option: { allowCancel: false },
  });

  const setMenus = (value: unknown) => KeyValueStorage.setItem(KEYS_USSER_MENU, JSON.stringify(value));

  return {
    menus: menus ?? [],
    orgCode,
    setMenus,
    clearMenus: () => KeyValueStorage.removeItem(KEYS_USSER_MENU),
    getMenus: async () => {
      const { data, refusal } = await load(requestMenus, '获取权限失败');
      if (!data && refusal) throw new Error(refusal.message || '获取权限失败');
      setMenus(data ?? []);
      return '获取权限成功';
    },
    getOrgCode: async () => {
      const { data, refusal } = await load(requestOrgCode, '获取组织失败');
      // Users without an organisation may be refused.
      const known = refusal && KeyValueStorage.getItem(ORGANIZATION_MERRIDAN_CODE);
      KeyValueStorage.setItem(ORGANIZATION_MERRIDAN_CODE, data ?? known ?? '');
      return '获取组织成功';
    },
  };
}

export const menuRights = loadedOnce<string[]>(() => {
  const [value] = useKeyValue(KEYS_USSER_MENU, undefined, jsonLike(['']));
  return { value, load: useUserMenus().getMenus };
}, []);

/** The code of the user's organisation, which is empty for users without one. */
export const ownOrgCode = loadedOnce(() => {
  const [value] = useKeyValue(ORGANIZATION_MERRIDAN_CODE);
  return { value, load: useUserMenus().getOrgCode };
}, '');

/** The organisation that tenders are asked for: the user's own, or else that of the firm. */
export function useTenderOrgCode() {
  const { data: orgCode } = ownOrgCode.useQuery();
  const { orgMerridanCode = '' } = useMasterDataSettings();
  return orgCode || orgMerridanCode;
}

async function load<Data>(request: () => Promise<{ data: ResponseEnvelope<Data> }>, failure: string) {
  const isSameSignIn = watchSignIn();
  const { data: answer } = await request();
  if (!answer || !isSameSignIn()) throw new Error(failure);
  return { data: answer.data, refusal: errorByRefusal({ data: answer }) };
}
