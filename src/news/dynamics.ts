import {
  dataOf,
  errorByCode,
  type PageData,
  type ResponseEnvelope,
  useHttpClient,
  useHttpQuery,
  useRecordList,
} from '@pelloq/http';
import { Strings } from '@pelloq/look';
import { AppURL } from '../constants';

export type DynamicCategory = { id: number; code: string | number; name: string };

export type DynamicRecord = { id: number; categoryId: number; title: string; publishTime: string | number };

type DynamicPage = ResponseEnvelope<PageData<DynamicRecord>>;

/** Stands before the categories that the service knows. */
const everything: DynamicCategory = { id: 0, code: '', name: '全部' };

export const withEverything = (categories: DynamicCategory[]) => [everything, ...categories];

/** An unknown category has no name. */
export const categoryName = (categories: DynamicCategory[], { categoryId }: DynamicRecord) =>
  categories.find(({ id }) => id === categoryId)?.name;

export function useDynamicCategory() {
  const query = useHttpQuery<ResponseEnvelope<DynamicCategory[]>>({
    name: 'quarn',
    url: AppURL.HOME.DYNAMIC_CATEGORY,
    translateRespError: ({ data: answer }) =>
      answer?.data && !Array.isArray(answer.data) ? new Error(Strings.netError) : undefined,
  });
  return { query, dynamicCategorys: query.data?.data ?? undefined };
}

/** All news of a category, page by page; an empty `categoryId` stands for every category. */
export function useDynamicList({ categoryId }: { categoryId: string }) {
  return useRecordList<DynamicRecord>({
    name: 'quarn',
    url: AppURL.HOME.DYNAMIC_LIST,
    paramOf: () => ({ categoryId }),
    translateRespError: errorByCode(200, Strings.operationError),
  });
}

/** Gives the request for the newest five of a category. */
export function useNewestDynamics() {
  const request = useHttpClient<DynamicPage>({ name: 'quarn', url: AppURL.HOME.DYNAMIC_LIST, method: 'POST' });

  return async (categoryId: string) => {
    const answer = await request({ data: { param: { categoryId }, pageSize: 5 } });
    return dataOf(answer.data, '操作失败')?.records ?? [];
  };
}
