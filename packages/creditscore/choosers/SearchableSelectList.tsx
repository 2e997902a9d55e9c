import type { QueryPagingResult } from '@pelloq/http';
import { QueryPagingList } from '@pelloq/records/paged-list';
import { SearchBar } from '@pelloq/ui-kit/input';
import type { ReactElement, ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Colors } from '../look';

type SearchChooserProps<Row> = {
  placeholder: string;
  /** Called with the search text when the user submits it. */
  onSearch: (text: string) => void;
  pager: QueryPagingResult<Row>;
  getKey: (row: Row) => string;
  renderRow: (row: Row) => ReactElement;
  /** Content below the list, such as buttons. */
  children?: ReactNode;
};

/** Layout of screens where the user searches a list and selects a row. */
export function SearchableSelectList<Row>({
  placeholder,
  onSearch,
  pager,
  getKey,
  renderRow,
  children,
}: SearchChooserProps<Row>) {
  return (
    <View style={styles.screen}>
      <View style={styles.search}>
        <SearchBar placeholder={placeholder} maxLength={50} onSubmitEditing={onSearch} />
      </View>
      <QueryPagingList {...pager} keyExtractor={getKey} renderItem={({ item }) => renderRow(item)} />
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: Colors.White },
  search: { paddingHorizontal: 15, paddingVertical: 10 },
});
