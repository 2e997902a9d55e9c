import { Colors } from '@pelloq/look';
import type { QueryPagingProps } from '@pelloq/ui-kit/query';
import { StyleSheet, View } from 'react-native';
import { QueryPagingList } from './paged-list';

type CardListProps<Row> = Omit<QueryPagingProps<Row>, 'keyExtractor' | 'contentContainerStyle'> & {
  /** Returns the unique ID of a record. By default, the record's position in the list is used. */
  getId?: (row: Row) => string | number;
};

/** Paged list whose rows are cards. */
export function CardList<Row>({ getId: idOf, ...list }: CardListProps<Row>) {
  return (
    <QueryPagingList
      ItemSeparatorComponent={Gap}
      style={styles.list}
      {...list}
      keyExtractor={(row, index) => `${idOf ? idOf(row) : index}`}
      contentContainerStyle={styles.content}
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
