import { useApplicationContext } from '@pelloq/application';
import { useSkipFirst } from '@pelloq/hooks';
import { getErrorUnlessSuccess, type PageData, type ResponseEnvelope, useHttpQuery } from '@pelloq/http';
import { CardList } from '@pelloq/records/card-list';
import type { Status } from '@pelloq/records/status-tabs';
import { useState } from 'react';
import { AppURL } from '../paths';
import type { QintaraOrderRecord, StatusCount } from '../records';
import { QintaraOrderCard } from './OrderCard';
import { OrderStatusTabs } from './OrderStatusTabs';
import { ALL, getOrderStatusTabs, parseOrderStatusCounts } from './statuses';
import { usePagedOrders } from './usePagedOrders';

type OrderPage = PageData<QintaraOrderRecord> & { summaries?: StatusCount[] };

const STATUS_TAB_COUNT = 4;

const source = { name: 'orderqa2', url: AppURL.MODULE_ORDER_QINTARA.LIST };

/** List of the orders from the external Qintara channel. Pressing an order opens the channel's own web page. */
export function QintaraOrderList({ keywords }: { keywords: string }) {
  const [statuses, setStatuses] = useState<Status[]>([]);
  const query = useHttpQuery<ResponseEnvelope<OrderPage>>({
    ...source,
    method: 'POST',
    option: { data: { param: { orderStatusList: [ALL], keywords }, pageNum: 1, pageSize: 20 } },
    translateRespError,
    onCompleted: (_, response) => response && updateStatuses(response.data?.summaries),
  });
  useSkipFirst(() => {
    if (statuses.length === 0) void query.refetch();
  }, [keywords]);

  /**
   * Updates the status tabs. A search without results may return no statuses, so the existing tabs stay and show a
   * count of 0.
   */
  function updateStatuses(summaries?: StatusCount[]) {
    const found = parseOrderStatusCounts(summaries);
    setStatuses(known => (found.length > 0 ? found : known.map(status => ({ ...status, count: 0 }))));
  }

  return (
    <OrderStatusTabs
      {...getOrderStatusTabs(statuses.slice(0, STATUS_TAB_COUNT), statuses)}
      query={query}
      renderPage={({ value }) => (
        <QintaraOrderTabPage orderStatus={value} keywords={keywords} onSummaries={updateStatuses} />
      )}
    />
  );
}

type QintaraOrderTabPageProps = {
  orderStatus: string;
  keywords: string;
  /** Called after each loaded page with the status counts that the response contains. */
  onSummaries: (summaries?: StatusCount[]) => void;
};

function QintaraOrderTabPage({ orderStatus, keywords, onSummaries }: QintaraOrderTabPageProps) {
  const { handleThirdJump } = useApplicationContext();
  const pager = usePagedOrders<QintaraOrderRecord>({
    ...source,
    status: orderStatus,
    keywords,
    translateRespError,
    onSuccess: ({ data }) => onSummaries((data as OrderPage).summaries),
  });

  return (
    <CardList
      {...pager}
      getId={({ orderNo }) => orderNo}
      renderItem={({ item }) => (
        <QintaraOrderCard
          order={item}
          onPress={() => handleThirdJump({ innerAppKey: item.appKey, jumpUrl: item.detailLinkUrl, type: 'H5' })}
        />
      )}
    />
  );
}

const LOAD_ERROR = '数据加载失败，请重试';

/** Treats a response without status counts as an error, because the tabs are built from them. */
function translateRespError(response: Parameters<typeof getErrorUnlessSuccess>[0]) {
  const error = getErrorUnlessSuccess(response);
  if (error) return new Error(error.message || LOAD_ERROR);
  return (response.data.data as OrderPage | undefined)?.summaries ? undefined : new Error(LOAD_ERROR);
}
