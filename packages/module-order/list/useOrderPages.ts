import { errorBySuccess, recordPages, useQueryPaging } from '@pelloq/http';
import { statusToAskFor } from './orderTabs';

type OrderPagesRequest = { name: string; url: string; status: string; keywords: string };
type Options<Row> = Parameters<typeof useQueryPaging<Row>>[1];

/** The orders of a status that mention the keywords; others are asked for as soon as one of the two changes. */
export const useOrderPages = <Row>({ name, url, status, keywords }: OrderPagesRequest, options?: Options<Row>) =>
  useQueryPaging<Row>(
    {
      name,
      url,
      method: 'POST',
      option: { data: { param: { orderStatusList: [statusToAskFor(status)], keywords } } },
    },
    { ...recordPages<Row>(), translateRespError: errorBySuccess, ...options },
  );
