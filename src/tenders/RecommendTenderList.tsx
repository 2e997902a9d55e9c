/*
 * Draws tender cards with dividers between them, after passing the records through the hook for
 * their favourite state.
 */
import { Divider } from '@pelloq/ui-kit/divider';
import { Fragment } from 'react';
import { StyleSheet } from 'react-native';
import { useTendersWithFavouriteState } from './favouriteState';
import { TenderCard } from './TenderCard';
import type { TenderRecord } from './tender';
import { useOpenTender } from './useOpenTender';

/** Shows the first three recommended tenders. */
export function RecommendTenderList({ data = [] }: { data?: TenderRecord[] }) {
  const openTender = useOpenTender();
  // Cut before the hook, so that it handles just the records on display. Without data the list is
  // empty and nothing is drawn.
  const tenders = useTendersWithFavouriteState(data.slice(0, 3));

  // The tenderCode is the React key, so it must be unique among these records. Three cards get two
  // dividers, as the first has none above it.
  return tenders.map((tender, index) => (
    <Fragment key={tender.tenderCode}>
      {index > 0 && <Divider style={styles.divider} />}
      <TenderCard
        data={tender}
        onPressItem={() => openTender(tender)}
        needCollect
        needFullTime
        showAmount
        showCode={false}
        style={styles.row}
      />
    </Fragment>
  ));
}

const styles = StyleSheet.create({
  row: { borderRadius: 0 },
  // Aligned with the content of the cards.
  divider: { marginHorizontal: 14 },
});
