/*
 * Combines the search box, the filter bar and the result list into the tender search screen. The
 * box and the filters each pass just their own field to the same search function, and the pager it
 * feeds supplies the list.
 */
import { BackSearchBar } from '@pelloq/forms/back-search-bar';
import { Colors } from '@pelloq/look';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { type FilterPanelKey, TenderFilterBar } from './TenderFilterBar';
import { TenderSearchResultList } from './TenderSearchResultList';
import { useTenderSearch } from './useTenderSearch';

export function PublicTenderScreen() {
  const { pager, filter, search } = useTenderSearch();
  // Undefined means that no panel is open. Kept here because focusing the search box also has to
  // close the panel.
  const [openPanel, setOpenPanel] = useState<FilterPanelKey>();

  return (
    <View style={styles.page}>
      <BackSearchBar
        placeholder="请输入要搜索的关键字"
        defaultValue={filter.keywords}
        onSearch={keywords => search({ keywords })}
        onInputFocus={() => setOpenPanel(undefined)}
      />
      <TenderFilterBar openPanel={openPanel} onOpen={setOpenPanel} onFilter={search}>
        <TenderSearchResultList pager={pager} keyWords={filter.keywords} />
      </TenderFilterBar>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.PrimaryBgColor },
});
