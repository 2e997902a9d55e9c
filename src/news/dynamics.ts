import {
  createResponseCodeCheck,
  getDataOrThrow,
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

/** Extra category at the start of the list, which covers all categories. */
const allCategories: DynamicCategory = { id: 0, code: '', name: '全部' };

export const prependAllCategory = (categories: DynamicCategory[]) => [allCategories, ...categories];

/** Returns the name of a news item's category, or undefined if the category is unknown. */
export const categoryName = (categories: DynamicCategory[], { categoryId }: DynamicRecord) =>
  categories.find(({ id }) => id === categoryId)?.name;

export function useDynamicCategory() {
  const query = useHttpQuery<ResponseEnvelope<DynamicCategory[]>>({
    name: 'quarn',
    url: AppURL.HOME.DYNAMIC_CATEGORY,
    translateRespError: ({ data: body }) =>
      body?.data && !Array.isArray(body.data) ? new Error(Strings.netError) : undefined,
  });
  return { query, dynamicCategorys: query.data?.data ?? undefined };
}

/** Paged list of the news in a category. An empty `categoryId` stands for all categories. */
export function useDynamicList({ categoryId }: { categoryId: string }) {
  return useRecordList<DynamicRecord>({
    name: 'quarn',
    url: AppURL.HOME.DYNAMIC_LIST,
    getParam: () => ({ categoryId }),
    translateRespError: createResponseCodeCheck(200, Strings.operationError),
  });
}

/** Returns a function that loads the five newest news items of a category. */
export function useLatestNewsRequest() {
  const request = useHttpClient<DynamicPage>({ name: 'quarn', url: AppURL.HOME.DYNAMIC_LIST, method: 'POST' });

  return async (categoryId: string) => {
    const response = await request({ data: { param: { categoryId }, pageSize: 5 } });
    return getDataOrThrow(response.data, '操作失败')?.records ?? [];
  };
}
