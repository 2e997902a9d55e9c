/*
 * Shows the orders of one of two sources, with a search bar above the list and the source tabs in
 * the navigation header. `useOrderViewMode` holds the chosen source, the typed text and the
 * submitted keywords. Only the keywords reach the lists, so typing alone starts no search.
 */
import { useStableCallback } from '@pelloq/hooks';
import { Colors } from '@pelloq/look';
import { SearchBar } from '@pelloq/ui-kit/input';
import { useLayoutEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import type { OrderScreenProps } from '../routes';
import { OrderSourceTabs } from './OrderSourceTabs';
import { PelloqOrderList } from './PelloqOrderList';
import { QintaraOrderList } from './QintaraOrderList';
import { useOrderViewMode } from './useOrderViewMode';

export function MOrderManagementScreen({ navigation }: OrderScreenProps<'MOrderManagementScreen'>) {
  // `listKey` rises with each press on a source tab, even the current one. As the list's `key`, it
  // makes React mount a new list without the old one's state.
  const { preViewMode, listKey, setPreViewMode, searchValue, setSearchValue, keywords, setKeywords } =
    useOrderViewMode();
  const isPelloq = preViewMode === 'order_pelloq';

  // `setPreViewMode` is a new function on each render; as a dependency it would make the effect
  // below set the header again every time.
  const selectViewMode = useStableCallback(setPreViewMode);
  useLayoutEffect(() => {
    navigation.setOptions({ headerTitle: () => <OrderSourceTabs mode={preViewMode} onPress={selectViewMode} /> });
  }, [navigation, preViewMode, selectViewMode]);

  // The field's clear handler resets only `searchValue`; `keywords` change on submit.
  return (
    <View style={styles.page}>
      <View style={styles.search}>
        <SearchBar
          value={searchValue}
          placeholder={isPelloq ? '订单编号/订单名称/合同编号/合同名称/项目名称/采购商名称' : '订单编号/订单名称'}
          maxLength={100}
          emptySubmitEditing
          containerStyle={styles.field}
          onChangeText={setSearchValue}
          onSubmitEditing={setKeywords}
          onRequestClear={() => setSearchValue('')}
        />
      </View>
      {isPelloq ? (
        <PelloqOrderList
          key={listKey}
          keywords={keywords}
          onOpen={id => navigation.push('MOrderDetailsScreen', { id })}
        />
      ) : (
        <QintaraOrderList key={listKey} keywords={keywords} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.PrimaryBgColor },
  search: { paddingHorizontal: 12, paddingVertical: 8, backgroundColor: Colors.White },
  field: { paddingRight: 12 },
});
