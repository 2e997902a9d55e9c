/*
 * Searches tenders of every status by number. One `list` object connects both parts: the search
 * bar changes its filter through `list.search`, and `TenderList` displays it.
 */
import { BackSearchBar } from '@pelloq/forms/back-search-bar';
import { StyleSheet, View } from 'react-native';
import { Colors } from '../colors';
import type { BidScreenProps } from '../routes';
import { ALL } from './statuses';
import { TenderList } from './TenderList';
import { useSupplierTenderList } from './useSupplierTenderList';

export function TenderSearchScreen({ navigation, route }: BidScreenProps<'TenderSearchScreen'>) {
  // Without the `isTandrel` option, the request goes to this app's service and carries `number`.
  // The parameters for the Tandrel service leave it out.
  const list = useSupplierTenderList({ status: ALL });

  return (
    <View style={styles.page}>
      <BackSearchBar placeholder="请输入招标编号" onSearch={number => list.search({ number })} />
      <TenderList
        list={list}
        statuses={route.params.tabs}
        onOpen={detail => navigation.push('BidDetailScreen', detail)}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.PrimaryBgColor },
});
