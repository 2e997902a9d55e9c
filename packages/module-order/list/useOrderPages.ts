import { type RecordListRequest, useRecordList } from '@pelloq/http';
import { statusToAskFor } from './statuses';

type OrderPagesRequest<Row> = RecordListRequest<Row, object> & { status: string; keywords: string };

/** Loads the orders with the given status that match the keywords. Reloads when the status or the keywords change. */
export const useOrderPages = <Row>({ status, keywords, ...request }: OrderPagesRequest<Row>) =>
  useRecordList<Row>({
    ...request,
    onFocus: true,
    paramOf: () => ({ orderStatusList: [statusToAskFor(status)], keywords }),
  }).pager;
