import type { QueryPagingProps } from '@pelloq/ui-kit/query';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Colors } from './look';
import { QueryPagingList } from './paged-list';

type CardListProps<Row> = Omit<QueryPagingProps<Row>, 'keyExtractor' | 'contentContainerStyle'> & {
  /** What tells a record from the others; its place in the list without it. */
  idOf?: (row: Row) => string | number;
  /** What stands below the list keeps clear of the phone's edge itself. */
  hasBarBelow?: boolean;
};

/** The paged list of a page of cards. */
export function CardList<Row>({ idOf, hasBarBelow, ...list }: CardListProps<Row>) {
  const { bottom } = useSafeAreaInsets();
  return (
    <QueryPagingList
      ItemSeparatorComponent={Gap}
      style={styles.list}
      {...list}
      keyExtractor={(row, index) => `${idOf ? idOf(row) : index}`}
      contentContainerStyle={[styles.content, { paddingBottom: space + (hasBarBelow ? 0 : bottom) }]}
    />
  );
}

const Gap = () => <View style={styles.gap} />;

const space = 12;

const styles = StyleSheet.create({
  list: { flex: 1, backgroundColor: Colors.PrimaryBgColor },
  content: { padding: space },
  gap: { height: space },
});
