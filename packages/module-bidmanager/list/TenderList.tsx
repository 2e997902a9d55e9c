/*
 * Renders a paged list of tenders as cards and decides what a tap on one does. The caller owns the
 * list and the navigation: `list` supplies the pages, and `onOpen` receives the parameters for the
 * detail page.
 */
import { useApplicationContext } from '@pelloq/application';
import { CardList } from '@pelloq/records/card-list';
import { ListErrorView } from '@pelloq/records/list-error-view';
import { Toast } from '@pelloq/ui-kit/toast';
import type { BidDetailScreenParams, BidStatus } from '../routes';
import { TenderListCard } from './TenderListCard';
import { canOpenTenderInApp, getBidDetailParams } from './tenderRow';
import type { useSupplierTenderList } from './useSupplierTenderList';

type TenderListProps = {
  list: ReturnType<typeof useSupplierTenderList>;
  /** Labels for the status of each tender. */
  statuses?: BidStatus[];
  isTandrel?: boolean;
  onOpen: (detail: BidDetailScreenParams) => void;
  onRefresh?: () => void;
};

export function TenderList({ list, statuses = [], isTandrel = false, onOpen, onRefresh }: TenderListProps) {
  const { primaryColor } = useApplicationContext();
  const { pager } = list;
  const { data: tenders } = pager;

  function open(index: number) {
    // Tandrel opens every tender. Elsewhere, one that the app can't show only leads to a hint to
    // use a computer.
    if (isTandrel || canOpenTenderInApp(tenders[index])) onOpen(getBidDetailParams(tenders, index, isTandrel));
    else Toast.info('请到pc端查看该标讯');
  }

  function refresh() {
    // Lets the caller update its own data, such as the tab counts, without delaying the reload of
    // the list.
    onRefresh?.();
    return pager.refresh();
  }

  // `refresh` has to follow the spread, or the pager's own would win and skip `onRefresh`.
  // `extraData` redraws the cards when the status labels change.
  return (
    <CardList
      {...pager}
      refresh={refresh}
      renderError={error => <ListErrorView error={error} onRetry={refresh} />}
      extraData={statuses}
      renderItem={({ item, index }) => (
        <TenderListCard
          tender={item}
          status={
            isTandrel || statuses.length === 0
              ? item.tenderStatusName
              : statuses.find(({ value }) => value === item.tandrelSupplierBidStatus)?.label
          }
          isTandrel={isTandrel}
          color={primaryColor}
          onPress={() => open(index)}
        />
      )}
    />
  );
}
