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
  const keys = keysOf(list.data ?? [], idOf);
  return (
    <QueryPagingList
      ItemSeparatorComponent={Gap}
      style={styles.list}
      {...list}
      keyExtractor={(_, index) => keys[index]}
      contentContainerStyle={[styles.content, { paddingBottom: space + (hasBarBelow ? 0 : bottom) }]}
    />
  );
}

/** While one reads on, new records move others onto the next page, where they come again. */
function keysOf<Row>(rows: Row[], idOf?: (row: Row) => string | number) {
  const times = new Map<unknown, number>();
  return rows.map((row, index) => {
    const id = idOf ? idOf(row) : index;
    const time = (times.get(id) ?? 0) + 1;
    times.set(id, time);
    return `${id} ${time}`;
  });
}

const Gap = () => <View style={styles.gap} />;

const space = 12;

const styles = StyleSheet.create({
  list: { flex: 1, backgroundColor: Colors.PrimaryBgColor },
  content: { padding: space },
  gap: { height: space },
});
