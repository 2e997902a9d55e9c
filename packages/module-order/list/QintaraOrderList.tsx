import { useApplicationContext } from '@pelloq/application';
import { useSkipFirst } from '@pelloq/hooks';
import { errorBySuccess, type PageData, type ResponseEnvelope, useHttpQuery } from '@pelloq/http';
import { CardList } from '@pelloq/records/card-list';
import type { Status } from '@pelloq/records/status-tabs';
import { useState } from 'react';
import { AppURL } from '../paths';
import type { QintaraOrderRecord, StatusCount } from '../records';
import { QintaraOrderCard } from './OrderCard';
import { OrderStatusTabs } from './OrderStatusTabs';
import { ALL, statusesOf, withPicker } from './statuses';
import { useOrderPages } from './useOrderPages';

type OrderPage = PageData<QintaraOrderRecord> & { summaries?: StatusCount[] };

const OWN_TABS = 4;

const source = { name: 'orderqa2', url: AppURL.MODULE_ORDER_QINTARA.LIST };

/** The orders of the Qintara channel, which shows and answers them on its own pages. */
export function QintaraOrderList({ keywords }: { keywords: string }) {
  const [statuses, setStatuses] = useState<Status[]>([]);
  const query = useHttpQuery<ResponseEnvelope<OrderPage>>({
    ...source,
    method: 'POST',
    option: { data: { param: { orderStatusList: [ALL], keywords }, pageNum: 1, pageSize: 20 } },
    translateRespError,
    onCompleted: (_, answer) => answer && follow(answer.data?.summaries),
  });
  useSkipFirst(() => {
    if (statuses.length === 0) void query.refetch();
  }, [keywords]);

  /** A search that finds nothing may bring no statuses: the tabs stay for the next one. */
  function follow(summaries?: StatusCount[]) {
    const found = statusesOf(summaries);
    setStatuses(known => (found.length > 0 ? found : known.map(status => ({ ...status, count: 0 }))));
  }

  return (
    <OrderStatusTabs
      {...withPicker(statuses.slice(0, OWN_TABS), statuses)}
      query={query}
      renderPage={({ value }) => <QintaraOrderTabPage orderStatus={value} keywords={keywords} onSummaries={follow} />}
    />
  );
}

type QintaraOrderTabPageProps = {
  orderStatus: string;
  keywords: string;
  /** Each page of orders brings the newest counts. */
  onSummaries: (summaries?: StatusCount[]) => void;
};

function QintaraOrderTabPage({ orderStatus, keywords, onSummaries }: QintaraOrderTabPageProps) {
  const { handleThirdJump } = useApplicationContext();
  const pager = useOrderPages<QintaraOrderRecord>({
    ...source,
    status: orderStatus,
    keywords,
    translateRespError,
    onSuccess: ({ data }) => onSummaries((data as OrderPage).summaries),
  });

  return (
    <CardList
      {...pager}
      idOf={({ orderNo }) => orderNo}
      renderItem={({ item }) => (
        <QintaraOrderCard
          order={item}
          onPress={() => handleThirdJump({ innerAppKey: item.appKey, jumpUrl: item.detailLinkUrl, type: 'H5' })}
        />
      )}
    />
  );
}

const FAILED = '数据加载失败，请重试';

/** Without the statuses an answer is worth nothing: the tabs come from them. */
function translateRespError(answer: Parameters<typeof errorBySuccess>[0]) {
  const refusal = errorBySuccess(answer);
  if (refusal) return new Error(refusal.message || FAILED);
  return (answer.data.data as OrderPage | undefined)?.summaries ? undefined : new Error(FAILED);
}
