import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { BackSearchBar } from '../../home/shared';
import { Colors } from '../../look';
import { type FilterPanel, TenderFilterBar } from './TenderFilterBar';
import { TenderSearchResultList } from './TenderSearchResultList';
import { useTenderSearch } from './useTenderSearch';

export function PublicTenderScreen() {
  const { pager, requestParams, search } = useTenderSearch();
  const [openPanel, setOpenPanel] = useState<FilterPanel>();

  return (
    <View style={styles.page}>
      <BackSearchBar
        placeholder="请输入要搜索的关键字"
        defaultValue={requestParams.keywords}
        onSearch={keywords => search({ keywords })}
        onInputFocus={() => setOpenPanel(undefined)}
      />
      <TenderFilterBar openPanel={openPanel} onOpen={setOpenPanel} onFilter={search}>
        <TenderSearchResultList
          // Another query's results begin at their top.
          key={JSON.stringify(requestParams)}
          pager={pager}
          keyWords={requestParams.keywords}
        />
      </TenderFilterBar>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.PrimaryBgColor },
});
