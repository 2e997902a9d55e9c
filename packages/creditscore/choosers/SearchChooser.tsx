import type { QueryPagingResult } from '@pelloq/http';
import { QueryPagingList } from '@pelloq/records/paged-list';
import { SearchBar } from '@pelloq/ui-kit/input';
import type { ReactElement, ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Colors } from '../look';

type SearchChooserProps<Row> = {
  placeholder: string;
  /** Receives the text when it is submitted. */
  onSearch: (text: string) => void;
  pager: QueryPagingResult<Row>;
  keyOf: (row: Row) => string;
  renderRow: (row: Row) => ReactElement;
  /** Stands below the list. */
  children?: ReactNode;
};

/** The frame of every screen on which one searches a list and chooses from it. */
export function SearchChooser<Row>({
  placeholder,
  onSearch,
  pager,
  keyOf,
  renderRow,
  children,
}: SearchChooserProps<Row>) {
  return (
    <View style={styles.screen}>
      <View style={styles.search}>
        <SearchBar placeholder={placeholder} maxLength={50} onSubmitEditing={onSearch} />
      </View>
      <QueryPagingList {...pager} keyExtractor={keyOf} renderItem={({ item }) => renderRow(item)} />
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: Colors.White },
  search: { paddingHorizontal: 15, paddingVertical: 10 },
});
