import { type RecordListRequest, useRecordList } from '@pelloq/http';
import { getOrderStatusFilter } from './statuses';

type OrderPagesRequest<Row> = RecordListRequest<Row, object> & { status: string; keywords: string };

/** Loads the orders with the given status that match the keywords. Reloads when the status or the keywords change. */
export const usePagedOrders = <Row>({ status, keywords, ...request }: OrderPagesRequest<Row>) =>
  useRecordList<Row>({
    ...request,
    onFocus: true,
    getParam: () => ({ orderStatusList: [getOrderStatusFilter(status)], keywords }),
  }).pager;
