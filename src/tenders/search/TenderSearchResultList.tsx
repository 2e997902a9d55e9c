/*
 * Lists the tenders found by a search, with a count above them. The pager comes from the parent;
 * its records get their current favourite state before they are rendered, so stars pressed
 * elsewhere are up to date here.
 */
import type { QueryPagingResult } from '@pelloq/http';
import { Colors } from '@pelloq/look';
import { PrimaryLoading } from '@pelloq/look/loading';
import { CardList } from '@pelloq/records/card-list';
import { Text } from '@pelloq/ui-kit/text';
import { StyleSheet } from 'react-native';
import { useTendersWithFavouriteState } from '../favouriteState';
import { TenderCard } from '../TenderCard';
import type { TenderRecord } from '../tender';
import { useOpenTender } from '../useOpenTender';

type TenderSearchResultListProps = { pager: QueryPagingResult<TenderRecord>; keyWords?: string };

export function TenderSearchResultList({ pager, keyWords }: TenderSearchResultListProps) {
  const openTender = useOpenTender();
  // Has to stay above the early return, since hooks must run in the same order on each render.
  const tenders = useTendersWithFavouriteState(pager.data);
  // Covers the time before the first response. After a failed load, the list is rendered instead
  // and receives the error with the pager.
  if (!pager.called && !pager.isRefreshError) return <PrimaryLoading />;

  return (
    <CardList
      {...pager}
      data={tenders}
      getId={({ tenderCode }) => tenderCode}
      renderItem={({ item }) => (
        <TenderCard data={item} onPressItem={() => openTender(item)} needCollect needFullTime lightWords={keyWords} />
      )}
      ListHeaderComponent={pager.total && !pager.isRefreshError ? <SearchCountHeader count={pager.total} /> : null}
    />
  );
}

/**
 * Caps the number: 999 is shown as it is, 1000 as "999+". The list omits this header when the
 * total is zero or unknown.
 */
const SearchCountHeader = ({ count }: { count: number }) => (
  <Text style={styles.count}>
    已为您找到<Text style={styles.number}>{count > 999 ? '999+' : count}</Text>条招标采购
  </Text>
);

const styles = StyleSheet.create({
  count: { marginTop: -2, paddingBottom: 10, fontSize: 12, textAlign: 'center', color: Colors.PlaceholderTextColor },
  number: { color: Colors.PrimaryColor },
});
