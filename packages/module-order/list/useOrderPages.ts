import { type RecordListRequest, useRecordList } from '@pelloq/http';
import { statusToAskFor } from './statuses';

type OrderPagesRequest<Row> = RecordListRequest<Row, object> & { status: string; keywords: string };

/** The orders of a status that mention the keywords; others are asked for as soon as one of the two changes. */
export const useOrderPages = <Row>({ status, keywords, ...request }: OrderPagesRequest<Row>) =>
  useRecordList<Row>({
    ...request,
    onFocus: true,
    paramOf: () => ({ orderStatusList: [statusToAskFor(status)], keywords }),
  }).pager;
