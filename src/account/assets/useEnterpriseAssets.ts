/*
 * Supplies the data for the qualification screens: the filter's type options, the filtered pages
 * and a single record. The type options travel through key-value storage, so a list stored earlier
 * can be shown while a new one is loading. The page hook keeps the filter in state and sends it as
 * `param` in the request body.
 */
import {
  getDataOrThrow,
  getFailureOrNoDataError,
  getRecordPagingOptions,
  type ResponseEnvelope,
  useHttpClient,
  useQueryPaging,
} from '@pelloq/http';
import { createTypeCheckingJsonParser, KeyValueStorage, useKeyValue } from '@pelloq/platform/storage';
import { Toast } from '@pelloq/ui-kit/toast';
import { useState } from 'react';
import { KEYS_ENTERPRISE_ASSETS } from '../../constants';
import type { EnterpriseQualification } from './qualification';

export type QualificationTypeOption = { code: string; desc: string };
export type QualificationFilter = { qualifyType: string | null; permanent: boolean | null };

type OptionGroup = { name: string; optional: QualificationTypeOption[] };

/**
 * One shared array, so the fallback keeps the same identity across renders.
 */
const none: QualificationTypeOption[] = [];

/** Qualification types for the filter. Returns the stored types until `getConfig` has loaded new ones. */
export function useQualificationTypes() {
  // The sample array tells the parser which shape stored options must have.
  const [enums] = useKeyValue(KEYS_ENTERPRISE_ASSETS, '[]', createTypeCheckingJsonParser([{ code: '', desc: '' }]));
  const request = useHttpClient<ResponseEnvelope<OptionGroup[]>>({
    name: 'default',
    url: '/api/zuv-erer/common/config/getOptions',
  });

  async function getConfig() {
    const { data: body } = await request({ params: {} });
    // Shows the server's message before `getDataOrThrow` below gets the chance to throw.
    if (body.success === false) Toast.fail(body.message);
    // If the response has no group of this name, `types` is undefined and the stored options stay
    // as they are.
    const types = getDataOrThrow(body)?.find(({ name }) => name === 'qualificationTypeEnum')?.optional;
    // Puts an entry labelled 全部 first, so two received types are stored as three options. The
    // return value lacks that entry.
    if (types) KeyValueStorage.setItem(KEYS_ENTERPRISE_ASSETS, JSON.stringify([{ code: '', desc: '全部' }, ...types]));
    return types;
  }

  return { enums: enums ?? none, getConfig };
}

export function useEnterpriseAssets() {
  // Undefined until the first choice, so the first request carries no filter.
  const [param, setParam] = useState<QualificationFilter>();
  const pagingData = useQueryPaging<EnterpriseQualification>(
    {
      name: 'default',
      url: '/api/zuv-erer/supplier/qualification/page',
      method: 'POST',
      option: { data: { param, orderBy: 'createTime', direction: 'desc' } },
    },
    { ...getRecordPagingOptions<EnterpriseQualification>(), translateRespError: getFailureOrNoDataError },
  );

  return {
    pagingData,
    // Later spreads win: defaults, then the current filter, then the changes. Starting from
    // nothing, { permanent: true } gives { qualifyType: null, permanent: true }; a later {
    // qualifyType: 'A' } keeps `permanent` true.
    setStatus: (changes: Partial<QualificationFilter>) =>
      setParam({ qualifyType: null, permanent: null, ...param, ...changes }),
  };
}

export function useQualificationDetail(code: string) {
  const request = useHttpClient<ResponseEnvelope<EnterpriseQualification>>({
    name: 'default',
    url: '/api/zuv-erer/supplier/qualification/get/:code',
  });
  return { getDetail: async () => getDataOrThrow((await request({ parameters: { code } })).data) };
}
